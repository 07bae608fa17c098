import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { BestNewBooks } from "@/ui/screens/selections/BestNewBooks";

const screens: StackScreens = {
  addons: { title: "All books", params: { darkMode: true, showMenu: true } },
  addonsDetail: { title: "Category", params: { showTitleOnScroll: true } },
  yrvnFinalists: { title: "YRVN Finalists" },
  allMonths: { title: "All months" },
  searchBrowse: { title: "Search or browse" },
  bnb: { component: BestNewBooks },
};

export const AddonsStack = () => <ScreenStack navigator="AddonsStack" screens={screens} />;
