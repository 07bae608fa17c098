import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  challenge: { title: "Reading Challenge", params: { darkMode: true, showMenu: true } },
  ratedBooks: { title: "Your rated books" },
  myRating: { title: "Your rated books" },
  booksNotRead: { title: "Books you haven't read" },
  booksNotRead2025: { title: "Books you haven't read" },
  pastVictories: { title: "Your past victories" },
};

export const BookshelfStack = () => <ScreenStack navigator="BookshelfStack" screens={screens} />;
