import { useContext } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useCategory, useCategoryLoader } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import type { Category } from "@/types";

const routeOf = (url: string) => (url.includes("yrvn-finalists") ? "yrvnFinalists" : "addonsDetail");

/** The categories that the server lists under a name. One that cannot be read is left out. */
export const useCategoryLinks = (menu: string, chosen = (names: string[]) => names) => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  const load = useCategoryLoader();
  const names = (useCategory(menu, categoryFilter).data?.children ?? []).map(String);
  const links = chosen(names).flatMap((name) => {
    const { pending, data } = load(name, categoryFilter);
    return pending || data ? [{ key: name, category: data }] : [];
  });
  /** Calls `report` with the route, to log the event before the page opens. */
  const open = ({ url }: Category, report: (route: string) => void) => {
    const route = routeOf(url);
    report(route);
    navigate(route, { groupId: url, groupType: "genre" });
  };
  return { links, open };
};
