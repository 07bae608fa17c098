import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const ReadingChallenge = ownFile(async () => (await import("@/ui/screens/challenge/area")).ReadingChallenge);
const RatedBooks = ownFile(async () => (await import("@/ui/screens/bookshelf/area")).RatedBooks);
const AddonsDetail = ownFile(async () => (await import("@/ui/screens/browse/area")).AddonsDetail);

const screens: StackScreens = {
  challenge: {
    component: ReadingChallenge,
    title: "Reading Challenge",
    params: { darkMode: true, showMenu: true },
  },
  ratedBooks: { component: RatedBooks, title: "Your rated books" },
  myRating: { component: RatedBooks, title: "Your rated books" },
  badgeDetails: { title: "Badge" },
  badgeDetails2025: { title: "Badge" },
  booksNotRead: { title: "Books you haven't read" },
  booksNotRead2025: { title: "Books you haven't read" },
  pastVictories: { title: "Your past victories" },
  addonsDetail: { component: AddonsDetail },
};

export const BookshelfStack = () => <ScreenStack navigator="BookshelfStack" screens={screens} />;
