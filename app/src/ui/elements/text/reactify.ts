/*
 * Replaces the rich-text trees in server records with styled runs that a text component can take
 * as children. The converters send the fields they know through `convert` and write the results
 * onto the same objects, so whoever holds a record sees its fields change. A mark on what was
 * converted lets a repeated call return early.
 */
import type { StyleProp, TextStyle } from "react-native";
import type { HtmlNode } from "@/types";
import { styles } from "@/ui/theme/textStyles";
import { extractFields, parseHtmlTree, type StyledRun } from "./richText";

// Converted records hold styled runs in place of the server's HTML trees. Converting a record twice would clear its
// texts, so the converters skip records with `isReactified`.
type Reactified = { isReactified?: boolean };

/**
 * Fields that a record lacks are not added to it. `judge.role` lands in a new top-level
 * `judgeRole`, and `judge` itself stays as it was.
 */
const productFields = [
  "judgeBlurb",
  "abstract",
  "description",
  "synopsis",
  "previewSubhead",
  "previewHeadline",
  "previewTeaser",
  "preview",
  "judge.role",
  "featuredImgTxt",
];

const deliveryMessageFields = ["memberMessage", "nonMemberMessage", "postOrderMessage"];

const textImageCardFields = [
  "webCaption",
  "header",
  "copy",
  "imagePath",
  "primaryCtaCopy",
  "secondaryCtaCopy",
  "isImageOnTheRight",
  "pdpId",
  "addToBox",
  "isLoading",
  "isAlreadyInTheBox",
  "primaryCtaEnabled",
  "backgroundColor",
];

const deliveryMessageStyle: TextStyle = { fontSize: 14, lineHeight: 22, letterSpacing: 0, flexWrap: "wrap" };

/**
 * A rich-text field is a list with its tree at index 0. Falsy values come back unchanged, so null
 * stays null. For anything else without a tree there, `parseHtmlTree` throws and `whenNotATree` is
 * the result: index 0 of "abc" is "a", which is no element.
 */
const convert = (
  field: unknown,
  whenNotATree: unknown,
  font?: string,
  override?: StyleProp<TextStyle>,
): StyledRun[] | unknown => {
  if (!field) return field;
  try {
    return parseHtmlTree((field as HtmlNode[])[0], font, override);
  } catch {
    return whenNotATree;
  }
};

/**
 * The mark sits on the message, not on the audiobook, so an audiobook converted on its own is
 * skipped when its product follows.
 */
export const reactifyAudiobookFields = <T extends object>(audiobook: T): T => {
  const message = (audiobook as { delayedDeliveryMessage?: Reactified | null }).delayedDeliveryMessage;
  if (!message || typeof message !== "object" || message.isReactified) return audiobook;
  const picked = extractFields(deliveryMessageFields, message);
  for (const name of Object.keys(picked)) {
    picked[name] = convert(picked[name], undefined, "LardentPro", deliveryMessageStyle);
  }
  Object.assign(message, picked, { isReactified: true });
  return audiobook;
};

export const reactifyPdpFields = <T extends object>(product: T): T => {
  const record = product as Reactified & { audiobook?: object | null };
  if (record.isReactified) return product;
  const picked = extractFields(productFields, product);
  if (record.audiobook) reactifyAudiobookFields(record.audiobook);
  for (const name of Object.keys(picked)) {
    // The empty font name selects the sans-serif faces for emphasis, and plain runs take `p3`.
    picked[name] =
      name === "judgeRole"
        ? convert(picked[name], undefined, "", styles.p3)
        : convert(picked[name], undefined);
  }
  return Object.assign(product, picked, { isReactified: true });
};

/**
 * `cards` must be a list, though it may be empty.
 */
export const reactifyLitMagFields = <T extends object>(magazine: T): T => {
  const record = magazine as Reactified & { cards: { dek?: unknown }[] };
  if (record.isReactified) return magazine;
  for (const card of record.cards) card.dek = convert(card.dek, undefined);
  return Object.assign(magazine, { isReactified: true });
};

/**
 * The mark is set on the array and not on its cards, so the early return needs the same array
 * again. Plain values such as a number or a path stay as they are. The empty override leaves plain
 * runs without a style of their own, so they inherit from the text around them.
 */
export const reactifyTextImageCardFields = <T extends object>(cards: T[]): T[] => {
  if ((cards as Reactified).isReactified) return cards;
  for (const card of cards) {
    const picked = extractFields(textImageCardFields, card);
    for (const [name, value] of Object.entries(picked)) {
      // A tree that can't be converted can't be rendered either.
      picked[name] = convert(value, typeof value === "object" ? undefined : value, "Serif", {});
    }
    Object.assign(card, picked);
  }
  return Object.assign(cards, { isReactified: true });
};
