/*
 * Serves the book browsing pages as one stack, built from a table that pairs each route name with
 * its component, title and params. Five components go through `ownFile`, which gets a function
 * that imports the page's area when called; `BestNewBooks` is imported together with the stack.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { BestNewBooks } from "@/ui/screens/selections/BestNewBooks";

const Addons = ownFile(async () => (await import("@/ui/screens/browse/area")).Addons);
const AddonsDetail = ownFile(async () => (await import("@/ui/screens/browse/area")).AddonsDetail);
const AllMonths = ownFile(async () => (await import("@/ui/screens/browse/area")).AllMonths);
const SearchBrowse = ownFile(async () => (await import("@/ui/screens/browse/area")).SearchBrowse);
const YrvnFinalists = ownFile(async () => (await import("@/ui/screens/award/area")).YrvnFinalists);

/**
 * `bnb` names `addons` as its `backPath`. That is a key of this same table, so renaming the route
 * means changing both places.
 */
const screens: StackScreens<"AddonsStack"> = {
  addons: { component: Addons, title: "All books", params: { darkMode: true, showMenu: true } },
  addonsDetail: { component: AddonsDetail, params: { showTitleOnScroll: true } },
  yrvnFinalists: { component: YrvnFinalists, title: "YRVN Finalists" },
  allMonths: { component: AllMonths, title: "All months" },
  searchBrowse: { component: SearchBrowse, title: "Search or browse" },
  bnb: {
    component: BestNewBooks,
    params: { darkMode: true, showLogo: false, showTitleOnScroll: true, hideBox: false, backPath: "addons" },
  },
};

export const AddonsStack = () => <ScreenStack navigator="AddonsStack" screens={screens} />;
