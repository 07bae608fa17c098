/*
 * Provides the layout that the catalogue's pages and demos are put into. Both page wrappers go
 * through `Page`, which sets the header and the title above the children; one adds a select over
 * the demos, the other a dividing line. The smaller wrappers arrange a demo's heading, its
 * component and its controls. They hold no state: the chosen demo comes in as a property, and a
 * new choice goes back to the caller.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { DynamicSelect, type SelectEntry } from "@/ui/elements/form/DynamicSelect";
import { Divider } from "@/ui/elements/shared/Divider";
import { H4, H6, P2Alt } from "@/ui/elements/text";
import { PageHeader } from "@/ui/elements/text/Headers";

type WithChildren = { children?: ReactNode };
type Wrapper = WithChildren & { custom?: StyleProp<ViewStyle> };

type PageProps = WithChildren & { pageTitle: string; headerTitle?: string };

/**
 * Without a `headerTitle`, "Colors" gives the header "Glyphery - Colors". The default also applies
 * when undefined is passed on, as `SectionPage` does for a section that has none.
 */
const Page = ({ pageTitle, headerTitle = `Glyphery - ${pageTitle}`, children }: PageProps) => (
  <DynamicSubHeaderScrollView pageTitle={headerTitle} showRightOption={false}>
    <PageHeader>{pageTitle}</PageHeader>
    {children}
  </DynamicSubHeaderScrollView>
);

/**
 * Both the shown value and the reported one may be a number, because the select can report either
 * type.
 */
type SectionPageProps = PageProps & {
  data: SelectEntry[];
  showingComponent: string | number;
  handleChangeSection: (value: string | number) => void;
};

/** A page that shows one demo of a section, with a select over all of them. */
export const ScreenWrapperWithSubNav = ({
  data,
  showingComponent,
  handleChangeSection,
  children,
  ...titles
}: SectionPageProps) => (
  <Page {...titles}>
    <View style={styles.select}>
      <DynamicSelect
        data={data}
        selectedValue={showingComponent}
        handleChangeSelection={handleChangeSection}
      />
    </View>
    {children}
  </Page>
);

/**
 * Takes no `headerTitle`, so the header is built from the page's title.
 */
export const ScreenWrapper = ({ pageTitle, children }: WithChildren & { pageTitle: string }) => (
  <Page pageTitle={pageTitle}>
    <Divider left={0} right={0} top={0} bottom={0} />
    {children}
  </Page>
);

/** Tells what the component is for. */
export const GlypheryFeatureWrapper = ({ description, children }: WithChildren & { description: string }) => (
  <>
    <P2Alt left={20} right={20}>
      {description}
    </P2Alt>
    <Divider bottom={0} />
    {children}
  </>
);

export const ComponentHeader = ({ title, path }: { title: string; path: string }) => (
  <View style={styles.heading}>
    <H4 headingLevel={2}>{title}</H4>
    <H6>{path}</H6>
  </View>
);

/**
 * `custom` comes last in the array and therefore wins: a `paddingVertical` of 0 in it replaces the
 * 20.
 */
export const ComponentWrapper = ({ children, custom }: Wrapper) => (
  <View style={[styles.component, custom]}>{children}</View>
);

/** A row whose fields and selects share its width. */
export const SelectsWrapper = ({ children, custom }: Wrapper) => (
  <View style={[styles.selects, custom]}>{children}</View>
);

/**
 * Boxes keep their own width and wrap onto further lines, whereas `SelectsWrapper` stays on one
 * line and relies on its children to share it.
 */
export const CheckboxesWrapper = ({ children }: WithChildren) => (
  <View style={styles.checkboxes}>{children}</View>
);

/**
 * `component` has no side padding, unlike the other blocks, so a component can reach both edges
 * unless `custom` insets it.
 */
const styles = StyleSheet.create({
  select: { marginHorizontal: 20, marginBottom: 24 },
  heading: { width: "100%", paddingHorizontal: 20 },
  component: { flexDirection: "row", alignItems: "center", paddingVertical: 20 },
  selects: { width: "100%", flexDirection: "row", gap: 12, marginBottom: 16, paddingHorizontal: 20 },
  checkboxes: { flexDirection: "row", flexWrap: "wrap", gap: 16, marginBottom: 16, paddingHorizontal: 20 },
});
