/*
 * Draws a page with a heading, an introduction and a row for each name, whose link opens the route
 * of that name. The raw name serves as key, as route and in the accessibility label, whereas
 * `headingOf` affects only the visible text.
 */
import { StyleSheet, View } from "react-native";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { Link } from "@/ui/elements/navigation/Link";
import { H5 } from "@/ui/elements/text";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export interface PageList {
  /** The header's title. */
  title: string;
  /** The heading on the page, if it differs from `title`. */
  heading?: string;
  intro: string;
  /**
   * Each name has to be unique, as it is the row's React key, and must equal its route's name
   * exactly for the link to work.
   */
  names: readonly string[];
  /**
   * Without it the name itself is shown. The row's style capitalises the words on the screen and
   * leaves the string alone.
   */
  headingOf?: (name: string) => string;
}

/** Leads to the sections of the catalogue. */
export const ListPage = ({ title, heading = title, intro, names, headingOf = (name) => name }: PageList) => {
  const { navigation, navigate } = useAppNavigation();
  // Some names have no page yet.
  const open = (name: string) => {
    // `routeNames` holds the routes of the navigator that this page belongs to. The test has to
    // precede the cast, which checks nothing at run time. A press on a name without a route has no
    // effect.
    if (navigation.getState().routeNames.includes(name)) navigate(name as RouteName);
  };
  return (
    <DynamicSubHeaderScrollView pageTitle={title} showRightOption={false}>
      <PageHeader>{heading}</PageHeader>
      <PageDek>{intro}</PageDek>
      {names.map((name) => (
        <View key={name} style={styles.row}>
          <H5 custom={styles.name}>{headingOf(name)}</H5>
          <Link type="inline" size={14} accessibilityLabel={`View ${name}`} onPress={() => open(name)}>
            View
          </Link>
        </View>
      ))}
    </DynamicSubHeaderScrollView>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  name: { textTransform: "capitalize" },
});
