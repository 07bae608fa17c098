/*
 * Turns genre names into a menu of links, looking up each name with the current format filter.
 * Names without data are dropped, and if no link remains, the header disappears too.
 */
import { useContext } from "react";
import { useCategoryLoader } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { MenuNav } from "@/ui/elements/navigation/MenuNav";

type GenreResultProps = { names: string[]; closeAction?: () => void };

/** Links to the genres that a search has found. */
export const GenreResult = ({ names, closeAction }: GenreResultProps) => {
  // A hook can't be called once per name, as the number of names changes between renders. The
  // function it returns can.
  const load = useCategoryLoader();
  const { categoryFilter } = useContext(MerchExp118Context);
  const links = names.flatMap((name) => {
    const genre = load(name, categoryFilter).data;
    if (!genre) return [];
    const params = { groupId: genre.url, groupType: "genre" } as const;
    return [{ label: genre.name, routeName: "addonsDetail" as const, params }];
  });
  return links.length > 0 ? (
    <MenuNav header="Genres" data={[{ data: links }]} closeAction={closeAction} />
  ) : null;
};
