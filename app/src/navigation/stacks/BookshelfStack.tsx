/*
 * Serves the reading challenge pages, together with the pages for ratings, badges and past
 * victories, as one stack. The table hands each route its component, and every component arrives
 * through `ownFile` from an area module.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const ReadingChallenge = ownFile(async () => (await import("@/ui/screens/challenge/area")).ReadingChallenge);
const RatedBooks = ownFile(async () => (await import("@/ui/screens/challenge/area")).RatedBooks);
const BadgeDetails = ownFile(async () => (await import("@/ui/screens/challenge/area")).BadgeDetails);
const BadgeDetails2025 = ownFile(async () => (await import("@/ui/screens/challenge/area")).BadgeDetails2025);
const BooksNotRead = ownFile(async () => (await import("@/ui/screens/challenge/area")).BooksNotRead);
const BooksNotRead2025 = ownFile(async () => (await import("@/ui/screens/challenge/area")).BooksNotRead2025);
const PastVictories = ownFile(async () => (await import("@/ui/screens/challenge/area")).PastVictories);
/**
 * Comes from the browse area, unlike the rest. `AddonsStack` has an `addonsDetail` route for the
 * same component, but passes it `showTitleOnScroll`, which this table leaves out.
 */
const AddonsDetail = ownFile(async () => (await import("@/ui/screens/browse/area")).AddonsDetail);

/**
 * `ratedBooks` and `myRating` open the same component under the same title, so a change to
 * `RatedBooks` shows on both routes. The 2025 routes have components of their own.
 */
const screens: StackScreens<"BookshelfStack"> = {
  challenge: {
    component: ReadingChallenge,
    title: "Reading Challenge",
    params: { darkMode: true, showMenu: true },
  },
  ratedBooks: { component: RatedBooks, title: "Your rated books" },
  myRating: { component: RatedBooks, title: "Your rated books" },
  badgeDetails: { component: BadgeDetails },
  badgeDetails2025: { component: BadgeDetails2025 },
  booksNotRead: { component: BooksNotRead, title: "Books you haven't read" },
  booksNotRead2025: { component: BooksNotRead2025, title: "Books you haven't read" },
  pastVictories: { component: PastVictories, title: "Your past victories" },
  addonsDetail: { component: AddonsDetail },
};

export const BookshelfStack = () => <ScreenStack navigator="BookshelfStack" screens={screens} />;
