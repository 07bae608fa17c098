/*
 * Builds the "ListItems" section from two kinds of row and a demo that shows either of them inside
 * itself. On their own the two block demos have the border "none". `ListItemGlyphery` looks one up
 * in `blocks`, puts the chosen border into its `fixed` values and renders it in a nested
 * `DemoView`, so the block brings its own controls with it.
 */
import type { ComponentProps } from "react";
import { CommunityIcon } from "@/ui/elements/icons/CommunityIcon";
import { HeartIcon } from "@/ui/elements/icons/HeartIcon";
import { PodcastIcon } from "@/ui/elements/icons/PodcastIcon";
import { RafIcon } from "@/ui/elements/icons/RafIcon";
import { IconTextLink } from "@/ui/elements/listItems/IconTextLink";
import { ListItem } from "@/ui/elements/listItems/ListItem";
import { TextArrow } from "@/ui/elements/listItems/TextArrow";
import { DemoView } from "../DemoView";
import { choice, type Demo, demo, type Section, text } from "../demo";

type BorderStyle = ComponentProps<typeof ListItem>["boderStyle"];
/**
 * Casting `fixed` to this type makes `borderStyle` any border that `ListItem` accepts, not just
 * the "none" written there, since `ListItemGlyphery` puts in another.
 */
type Bordered = { borderStyle: BorderStyle };

const path = "elements/listItems";

/**
 * The keys serve both as the options of the control and to look up the chosen element, so a new
 * icon needs only an entry here.
 */
const icons = {
  HeartIcon: <HeartIcon size={24} />,
  RafIcon: <RafIcon size={24} />,
  PodcastIcon: <PodcastIcon size={24} />,
  CommunityIcon: <CommunityIcon size={24} />,
};
type IconName = keyof typeof icons;

const row = { accessibilityLabel: "ListWrapperItem", onPress: () => {} };

const TextArrowBlock = demo({
  value: "textArrowBlock",
  label: "TextArrowBlock",
  name: "TextArrow",
  path,
  inset: 20,
  controlsTitle: "TextArrowBlock Props",
  hasBoxedControls: true,
  rows: [{ headerText: text("Header Text", "Header text", { placeholder: "Header text" }) }],
  fixed: { borderStyle: "none" } as Bordered,
  Live: ({ headerText, borderStyle }) => (
    <ListItem {...row} boderStyle={borderStyle}>
      <TextArrow text={headerText} />
    </ListItem>
  ),
});

const IconTextLinkBlock = demo({
  value: "iconTextLink",
  label: "IconTextLinkBlock",
  name: "IconTextLink",
  path,
  inset: 20,
  controlsTitle: "IconTextLinkBlock Props",
  hasBoxedControls: true,
  rows: [
    { hed: text("Header text", "Header text") },
    { dek: text("Dek text", "Dek text") },
    { cta: text("Cta text", "Cta text") },
    { icon: choice("Image Component", Object.keys(icons) as IconName[], "HeartIcon") },
  ],
  fixed: { borderStyle: "none" } as Bordered,
  Live: ({ icon, borderStyle, ...item }) => (
    <ListItem {...row} boderStyle={borderStyle}>
      <IconTextLink {...item} iconComponent={icons[icon]} ctaPath={() => {}} />
    </ListItem>
  ),
});

/**
 * The keys must match the options of `block` below, which the type `Record<string, Demo>` does not
 * check. A block's whole `fixed` object is replaced there, so anything in it besides `borderStyle`
 * would be lost. With "both" chosen, `{ borderStyle: "none" }` becomes `{ borderStyle: "both" }`.
 */
const blocks: Record<string, Demo> = { TextArrowBlock, IconTextLinkBlock };

const ListItemGlyphery = demo({
  value: "listItem",
  label: "ListItem",
  name: "ListItem",
  path,
  about: "A row of a list that leads somewhere, on phones and on desktops.",
  controlsTitle: "ListItem Props",
  rows: [
    { block: choice("List Item Type", ["TextArrowBlock", "IconTextLinkBlock"], "TextArrowBlock") },
    { borderStyle: choice("borderStyle", ["top", "bottom", "both", "none"], "both") },
  ],
  // The border isn't part of the `key`: changing it must not clear the text typed into the block.
  Live: ({ block, borderStyle }) => (
    <DemoView key={block} demo={{ ...blocks[block]!, fixed: { borderStyle } }} />
  ),
});

export const listItems: Section = {
  title: "ListItems",
  demos: [ListItemGlyphery, TextArrowBlock, IconTextLinkBlock],
};
