/*
 * Shows the text styles of the app, one sample line for each. Most demos come from styleDemo,
 * which takes a list of captions with their text components and fixes it as the prop of
 * TextSamples. Links and the header with its subhead have their own Live functions, because they
 * are told apart by props and not by component. All the demos are bare and go without a name or a
 * path.
 */
import type { ComponentType, ReactNode } from "react";
import { View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import * as texts from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { choice, demo, type Section, text } from "../demo";

const Samples = ({ children }: { children: ReactNode }) => (
  <View style={{ gap: 16, marginHorizontal: 20 }}>{children}</View>
);

type TextStyle = { label: string; Text: ComponentType<{ children: ReactNode }> };

/**
 * The label is both the React key and part of the sample text, so it must be unique within its
 * list: "H1" is drawn in its own style as "Sample H1".
 */
const TextSamples = ({ styles }: { styles: TextStyle[] }) => (
  <Samples>
    {styles.map(({ label, Text }) => (
      <Text key={label}>{`Sample ${label}`}</Text>
    ))}
  </Samples>
);

/**
 * Since styles is fixed, these demos have no controls. To add a style, add a pair to one of the
 * lists below.
 */
const styleDemo = (value: string, label: string, about: string, styles: TextStyle[]) =>
  demo({ value, label, about, bare: true, fixed: { styles }, Live: TextSamples });

const Inputs = styleDemo(
  "inputs",
  "Inputs",
  "The fonts inside text fields, search bars and drop-downs, on all devices.",
  [
    { label: "Input", Text: texts.Input },
    { label: "Form Label", Text: texts.FormLabel },
  ],
);

const Labels = styleDemo("labels", "Labels", "Labels, on all devices.", [
  { label: "Label 1", Text: texts.Label1 },
  { label: "Label 2", Text: texts.Label2 },
  { label: "Label 3", Text: texts.Label3 },
  { label: "Label 4", Text: texts.Label4 },
]);

const Headings = styleDemo(
  "headings",
  "Headings",
  "The titles of pages and sections. All of them suit brand and product pages; some are used more than others, depending on the page.",
  [
    { label: "H1Hero", Text: texts.H1Hero },
    { label: "H1", Text: texts.H1 },
    { label: "H2", Text: texts.H2 },
    { label: "H2 Alt", Text: texts.H2Alt },
    { label: "H3", Text: texts.H3 },
    { label: "H4", Text: texts.H4 },
    { label: "H4 Alt", Text: texts.H4Alt },
    { label: "H4 Alt Em", Text: texts.H4AltEm },
    { label: "H5", Text: texts.H5 },
    { label: "H5 Alt", Text: texts.H5Alt },
    { label: "H5 Alt Em", Text: texts.H5AltEm },
    { label: "H6", Text: texts.H6 },
    { label: "H6 Alt", Text: texts.H6Alt },
    { label: "BookHeader", Text: texts.BookHeaders },
  ],
);

const Body = styleDemo(
  "body",
  "Body",
  "The commonest styles of site and app: long copy after a header, and the content, fields, selectors, summaries and receipts of flows and forms.",
  [
    { label: "P1", Text: texts.P1 },
    { label: "P1 Alt", Text: texts.P1Alt },
    { label: "P1 Alt Em", Text: texts.P1AltEm },
    { label: "P2", Text: texts.P2 },
    { label: "P2 Alt", Text: texts.P2Alt },
    { label: "P2 Alt Em", Text: texts.P2AltEm },
    { label: "P3", Text: texts.P3 },
    { label: "P3 Em", Text: texts.P3Em },
    { label: "P4", Text: texts.P4 },
    { label: "P5", Text: texts.P5 },
  ],
);

/**
 * Labels are the keys, as mod alone repeats: "p1" appears plain and with knockout. Because of as
 * const, each mod keeps its literal type, and knockout exists only on the entries that state it.
 */
const links = [
  { label: "Link P1", mod: "p1" },
  { label: "Link P1 Alt", mod: "p1Alt" },
  { label: "Link P1 Underline", mod: "p1", knockout: true },
  { label: "Link P2", mod: "p2" },
  { label: "Link P2 Alt", mod: "p2Alt" },
  { label: "Link P2 Underline", mod: "p2", knockout: true },
  { label: "Link P3", mod: "p3" },
  { label: "Link P3 Underline", mod: "p3", knockout: true },
  { label: "Link P4", mod: "p4" },
  { label: "Link P5", mod: "p5" },
] as const;

const TextLinks = demo({
  value: "textLinks",
  label: "Text links",
  about: "The styles of text that can be pressed.",
  bare: true,
  // The label is split off for the key and the text, and the rest, mod and perhaps knockout,
  // becomes the props of Link. Entries with knockout get a coloured background behind the link.
  // For the others the style is false, which React Native ignores. The test looks for the key and
  // not its value, so knockout: false would be coloured too.
  Live: () => (
    <Samples>
      {links.map(({ label, ...link }) => (
        <View key={label} style={"knockout" in link && { backgroundColor: ColorPalette.primary5 }}>
          <Link {...link}>{`Sample ${label}`}</Link>
        </View>
      ))}
    </Samples>
  ),
});

/**
 * The keys are what the size control offers and the values are what the component receives, so the
 * starting choice below is "h4" and not "H4".
 */
const sizes = { Hero: "hero", H1: "h1", H2: "h2", H3: "h3", H4: "h4", H5: "h5", H6: "h6" } as const;

const HeaderAndSubheads = demo({
  value: "headersAndSubheader",
  label: "Headers and Subheads",
  about: "Every header with a subhead: a header and an optional subhead, centred or aligned left.",
  bare: true,
  rows: [
    { hed: text("hed", "Header text goes here. Max of 2 lines.") },
    {
      dek: text("dek", "Subheader goes here. Max of 3 lines if center align. 5 lines if left align.", {
        lines: true,
      }),
    },
    { size: choice("size", sizes, "h4") },
    { align: choice("align", { Center: "center", Left: "left", Right: "right" }, "center") },
  ],
  // Control names double as prop names here: hed, dek, size and align go straight to
  // HeaderAndSubheader, so renaming a control would cut it off from its prop.
  Live: (props) => (
    <View style={{ padding: 8 }}>
      <HeaderAndSubheader {...props} />
    </View>
  ),
});

export const typography: Section = {
  title: "Typography",
  demos: [Inputs, Labels, Headings, Body, TextLinks, HeaderAndSubheads],
};
