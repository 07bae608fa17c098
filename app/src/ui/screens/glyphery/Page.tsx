/*
 * Looks the route's name up among the lists first, then compares it with "colors", then tries the
 * sections, and draws nothing when none of them matches.
 */
import { useRoute } from "@react-navigation/native";
import { ListPage } from "./ListPage";
import { lists } from "./lists";
import { Palette } from "./Palette";
import { SectionPage } from "./SectionPage";
import { sections } from "./sections/sections";

/** The catalogue's page for the current route. */
export const Page = () => {
  const { name } = useRoute();
  const list = lists[name];
  if (list) return <ListPage {...list} />;
  if (name === "colors") return <Palette />;
  const section = sections[name];
  return section ? <SectionPage {...section} /> : null;
};
