/*
 * Shows shared elements that belong to no single feature: a tooltip, a status card, blocks with a
 * picture above text, and a picture with text over it. Control values and fixed props are merged
 * into the props of Live. Some demos pass their component directly, while others first convert a
 * value, such as a typed width or the choice between a typed picture and a sample jacket. Three
 * further demos come from the box demos and are only listed here.
 */
import { useWindowDimensions, View, type ViewStyle } from "react-native";
import { logger } from "@/services/logger";
import { ImageTextOverlay } from "@/ui/components/product/ImageTextOverlay";
import { ActionFocusedStatusCard } from "@/ui/components/shared/ActionFocusedStatusCard";
import { VerticalCheckmarksIcon } from "@/ui/components/shared/VerticalCheckmarksIcon";
import { VerticalTextIcon } from "@/ui/components/shared/VerticalTextIcon";
import { InfoIcon } from "@/ui/elements/icons/InfoIcon";
import { Tooltip } from "@/ui/elements/shared/Tooltip";
import { choice, demo, flag, type Section, text } from "../demo";
import { NoticeCardGlyphery, PlanSubtotalGlyphery, ShippingDetailsGlyphery } from "./boxDemos";

/**
 * Keys are the values of the position control below, so a new position needs an entry in both
 * places. React Native lays children out in a column by default, so alignItems moves the icon
 * sideways and justifyContent moves it up or down: "top-right" is flex-end across and flex-start
 * down. With satisfies, each entry is checked as a ViewStyle while the exact keys stay known to
 * the type checker.
 */
const places = {
  "top-left": { alignItems: "flex-start", justifyContent: "flex-start" },
  "top-right": { alignItems: "flex-end", justifyContent: "flex-start" },
  center: { alignItems: "center", justifyContent: "center" },
  "bottom-left": { alignItems: "flex-start", justifyContent: "flex-end" },
  "bottom-right": { alignItems: "flex-end", justifyContent: "flex-end" },
} satisfies Record<string, ViewStyle>;

const tooltipText =
  "Tooltip content is intended to be succinct, supplemental information that provides support or context.";

const Tooltips = demo({
  value: "tooltips",
  label: "Tooltip",
  name: "Tooltip",
  path: "elements/shared",
  about:
    "A small text that floats over the page and tells more about a feature or a part of the interface. Nothing in it can be pressed.",
  inset: 20,
  rows: [
    {
      position: choice(
        "Position",
        {
          "Top Left": "top-left",
          "Top Right": "top-right",
          Center: "center",
          "Bottom Left": "bottom-left",
          "Bottom Right": "bottom-right",
        },
        "top-left",
      ),
    },
    { popoverText: text("Message", tooltipText, { lines: true, placeholder: tooltipText }) },
    {
      width: text("Tooltip Width, defaults to 240", "240", {
        keys: "number-pad",
        placeholder: "Tooltip width",
        // Keeps digits only, since pasted text or a hardware keyboard can bring in other
        // characters whatever keypad is shown: "2a4px" becomes "24". Number() in Live therefore
        // never gives NaN.
        change: (typed) => typed.replace(/\D/g, ""),
      }),
    },
  ],
  // The area is half as high as the window is wide, 195 for a width of 390, which leaves room to
  // see the vertical placement. An emptied width field gives undefined rather than 0, leaving the
  // width to Tooltip. As a hook is called here, Live has to be rendered as a component and not
  // called as a plain function.
  Live: ({ position, popoverText, width }) => (
    <View style={[{ height: useWindowDimensions().width / 2 }, places[position]]}>
      <View>
        <Tooltip popoverText={popoverText} width={width ? Number(width) : undefined}>
          <InfoIcon />
        </Tooltip>
      </View>
    </View>
  ),
});

/**
 * Serves both buttons of the card, so the log shows that a press arrived but not which button it
 * came from.
 */
const logAction = () => logger.info("action");

const ActionFocusedStatusCards = demo({
  value: "action-focused-status-cards",
  label: "Action Focused Status Cards",
  name: "ActionFocusedStatusCard",
  path: "components/shared",
  about:
    "The status of a member or a product that asks for one clear step. My plan shows it to members who aren’t active.",
  inset: 20,
  rows: [
    {
      hed: text("Header Text", "Header text", { placeholder: "Header text" }),
      dek: text("Subheader Text", "Subhead text", { placeholder: "Dek text" }),
    },
    {
      primaryCTA: text("Primary CTA Text", "Primary Action", { placeholder: "Primary CTA text" }),
      secondaryCTA: text("Secondary CTA Text", "", { placeholder: "Secondary CTA text" }),
    },
  ],
  fixed: { primaryAction: logAction, secondaryAction: logAction },
  Live: ActionFocusedStatusCard,
});

/** Shown in place of the typed picture while "Should show Book Jacket" is ticked. */
const sampleJacket = "HouseThatCounted_200x300";
/**
 * This control and the next are shared by the two demos with a vertical block, so a change to a
 * label or a starting value shows in both.
 */
const isBookJacket = flag("Should show Book Jacket");
const imgPath = text("imgPath", "covers/list/Litmag_Issue2_200x300.jpg");

const VerticalTextIconGlyphery = demo({
  value: "vertical-text-icon",
  label: "Vertical Text Icon",
  name: "VerticalTextIcon",
  path: "ui/components/shared",
  about: "A picture or an icon above a header and a text.",
  inset: 16,
  rows: [
    { isBookJacket },
    { imgPath },
    { hed: text("hed", "Header text goes here. Max of 2 lines.") },
    { dek: text("dek", "Subheader goes here. Max of 3 lines center aligned.") },
    { imgSize: choice("Image size", ["small", "large"], "small") },
    { size: choice("Size", ["hero", "h1", "h2", "h3", "h4", "h5", "h6"], "h4") },
  ],
  // The order matters: imgPath comes after the spread and so replaces the typed path while the
  // jacket flag is ticked. The typed text itself isn't touched and is used again once the flag is
  // cleared.
  Live: (block) => (
    <VerticalTextIcon {...block} imgPath={block.isBookJacket ? sampleJacket : block.imgPath} />
  ),
});

const rule = "Descriptive text four lines max";

/**
 * The first line of the list is the sample sentence twice over, which shows a longer text beside
 * two short ones. Only imgSize is marked const: it must stay the literal "large", while the list
 * remains an ordinary array of strings.
 */
const VerticalCheckmarksIconGlyphery = demo({
  value: "vertical-checkmarks-icon",
  label: "Vertical Checkmarks Icon",
  name: "VerticalCheckmarksIcon",
  path: "ui/components/shared",
  about: "An icon or a book’s jacket above a list of lines with check marks.",
  inset: 16,
  rows: [{ imgPath }, { isBookJacket }],
  fixed: { imgSize: "large" as const, list: [`${rule}. ${rule}`, rule, rule] },
  Live: (block) => (
    <VerticalCheckmarksIcon {...block} imgPath={block.isBookJacket ? sampleJacket : block.imgPath} />
  ),
});

const ImageTextOverlayGlyphery = demo({
  value: "image-text-overlay",
  label: "Image Text Overlay",
  name: "ImageTextOverlay",
  path: "ui/components/shared",
  about: "A header, a text and a button over a darkened picture.",
  rows: [
    { imgPath: text("imgPath", "Lit_Mag/Litmag_Harbour.png") },
    { hed: text("hed", "Header text goes here. Max of 2 lines.") },
    { dek: text("dek", "Subheader goes here. Max of 3 lines center aligned.") },
    { cta: text("cta", "Learn more") },
  ],
  fixed: { headerSize: "h3", action: () => {} } as const,
  Live: ImageTextOverlay,
});

export const sharedElements: Section = {
  title: "SharedElemenets",
  demos: [
    Tooltips,
    ActionFocusedStatusCards,
    VerticalTextIconGlyphery,
    VerticalCheckmarksIconGlyphery,
    ImageTextOverlayGlyphery,
    ShippingDetailsGlyphery,
    NoticeCardGlyphery,
    PlanSubtotalGlyphery,
  ],
};
