/*
 * Stacks the ways into the catalogue: the categories come first, then readicons, tags and genres,
 * these three under headings of their own. `BrowseSections` is the bare stack, and `BrowseBlocks`
 * adds the scrolling around it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CategoriesList } from "./CategoriesList";
import { GenreList } from "./GenreList";
import { ReadiconesList } from "./ReadiconesList";
import { Tags } from "./Tags";

/**
 * The heading doesn't depend on the children: it stays while a list inside renders null, as
 * `GenreList` does without links.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <H5 headingLevel={2} left={20} right={20}>
      {title}
    </H5>
    {children}
  </View>
);

/** Links into the catalogue, besides the search. The page around them has to scroll. */
export const BrowseSections = () => (
  <View style={styles.sections}>
    <CategoriesList />
    <Section title="Readicons">
      <ReadiconesList />
    </Section>
    <Section title="Tags">
      <Tags />
    </Section>
    <Section title="Genres">
      <GenreList />
    </Section>
  </View>
);

/**
 * For a place that doesn't scroll by itself, such as `SearchForm`. A page that does takes
 * `BrowseSections`.
 */
export const BrowseBlocks = () => (
  <KeyboardScrollView>
    <BrowseSections />
  </KeyboardScrollView>
);

const styles = StyleSheet.create({
  sections: { gap: 24, paddingTop: 8, paddingBottom: 80 },
  section: {
    gap: 16,
    marginHorizontal: 0,
    paddingTop: 24,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
});
