/*
 * Builds the "Containers" section of the catalogue, which holds one demo. The rows of controls
 * supply the two CTA texts, the size and the background colour, and `Live` spreads those values
 * onto the block around a carousel. The section is plain data, put together once when the module
 * loads.
 */
import { CollapsibleBlock } from "@/ui/components/containers/CollapsibleBlock";
import { CategoryCarousel } from "@/ui/components/product/CategoryCarousel";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { choice, demo, type Section, text } from "../demo";

/**
 * `Object.keys` is typed as `string[]`, so the cast is needed to keep the palette's own names as
 * the type of the choice.
 */
const colorNames = Object.keys(ColorPalette) as (keyof typeof ColorPalette)[];

const CollapsibleBlockGlyphery = demo({
  value: "collapsibleBlocks",
  label: "Collapsible Block",
  name: "CollapsibleBlock",
  path: "components/containers",
  about: "Shows a group of items, and hides it.",
  rows: [
    {
      ctaClosed: text("CTA for closed", "Choose a member fave", {
        floats: true,
        keepsLabel: true,
        placeholder: "Enter  CTA for closed",
      }),
      ctaExpanded: text("CTA for expanded", "Hide member faves", {
        floats: true,
        keepsLabel: true,
        placeholder: "Enter  CTA for expanded",
      }),
    },
    {
      size: choice("Size", ["p1", "p2", "p3", "p4"], "p1"),
      backgroundColor: choice("BgColor", colorNames, "gray1"),
    },
  ],
  Live: (block) => (
    <CollapsibleBlock {...block}>
      <CategoryCarousel category="spotlight-titles" size="medium" showGenre showBadges />
    </CollapsibleBlock>
  ),
});

export const containers: Section = { title: "Containers", demos: [CollapsibleBlockGlyphery] };
