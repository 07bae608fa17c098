import valid from "card-validator";
import type { TextStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type CardInput = "number" | "cvv" | "expiration" | "postalCode";

/** Whether a field is right, and whether more typing could make it so. */
export interface Judgement {
  isValid: boolean;
  isPotentiallyValid: boolean;
}

export const refused: Judgement = { isValid: false, isPotentiallyValid: false };

export const DEFAULT_CODE_LENGTH = 3;
export const LONGEST_POSTAL_CODE = 6;

export const cardType = (number: string) => valid.number(number).card;

const refusedInCanada = ["american-express", "discover"];

/** The message for a card that the club doesn't accept in Canada; empty for all others. */
export const canadianRefusal = (number: string) => {
  const type = cardType(number);
  return type && refusedInCanada.includes(type.type)
    ? `We do not accept ${type.niceType}. Please try again with a Visa or Mastercard.`
    : "";
};

export const judge = (input: CardInput, text: string, codeLength: number): Judgement => {
  if (input === "number") return valid.number(text);
  if (input === "expiration") return valid.expirationDate(text);
  if (input === "cvv") return valid.cvv(text, codeLength);
  return valid.postalCode(text, { minLength: 5 });
};

/** An iPhone's number pad types the digits of its keyboard's language: Arabic and Persian ones count as 0 to 9. */
export const toWesternDigits = (typed: string) =>
  typed.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) % 16));

/** Groups the digits as they stand on the card, except while the member deletes some. */
export const formatCC = (text: string, shown: string) => {
  const gaps = cardType(text)?.gaps;
  if (!gaps || text.length < shown.length) return text;
  return [...text.replace(/-/g, "")]
    .map((digit, index) => (gaps.includes(index + 1) ? `${digit}-` : digit))
    .join("");
};

/** Adds the slash while the member types, and gives an autofilled date the same format. */
export const formatExpiration = (typed: string, shown: string) => {
  const text = typed.replace(/\/+/g, "/").replace(/^(\d)\//, "0$1/");
  if (text.length === 2 && shown.length === 1) return `${text}/`;
  if (text.length === 3 && shown.length === 4) return text.slice(0, 2);
  if (text.length === 3 && shown.length === 2 && !text.endsWith("/")) return `${text.slice(0, 2)}/${text[2]}`;
  const [, month, year] = /^(\d{2})[ /-]*(?:20)?(\d{2})$/.exec(text) ?? [];
  return month ? `${month}/${year}` : text;
};

/** "04/27" as the card processor takes it: month "4" and year 2027. */
export const expirationParts = (text: string) => ({
  expirationMonth: text.startsWith("0") ? text.slice(1, 2) : text.slice(0, 2),
  expirationYear: text.length === 5 ? Number(`20${text.slice(3)}`) : ("" as const),
});

interface Typed {
  text: string;
  judgement?: Judgement;
  isFocused: boolean;
  codeLength: number;
}

const isWrongLength = (input: CardInput, { text, judgement, isFocused, codeLength }: Typed) => {
  if (input === "postalCode") {
    return text.length > LONGEST_POSTAL_CODE || (!isFocused && text.length > 0 && text.length < 5);
  }
  if (input === "cvv") {
    return text.length > codeLength || (!isFocused && text.length > 0 && text.length < codeLength);
  }
  return input === "expiration" && !judgement?.isValid && text !== "" && !isFocused;
};

/** The colour of what is typed: wrong, right, or not finished yet. */
export const getStyle = (input: CardInput, typed: Typed): TextStyle | undefined => {
  const { judgement } = typed;
  if (!judgement?.isPotentiallyValid || isWrongLength(input, typed)) {
    return { color: "#ff6347", borderColor: "#EE0101" };
  }
  return judgement.isValid ? { color: ColorPalette.success7 } : undefined;
};
