import type { AddressSuggestion } from "@/api/addressApi";
import type { Address } from "@/types";
import { validationRegExp } from "@/ui/elements/form/validationRegExp";

export type AddressField =
  "firstName" | "lastName" | "street1" | "street2" | "city" | "state" | "countryCode" | "zip";

export type AddressValues = Record<AddressField, string>;

/** An address with the name of its recipient. */
export type NamedAddress = Address & { firstName?: string; lastName?: string };

export const requiredFields = (justAddress: boolean): AddressField[] => [
  ...(justAddress ? [] : (["firstName", "lastName"] as const)),
  "street1",
  "city",
  "state",
  "countryCode",
  "zip",
];

export const withoutBlanks = (text: string) => text.replace(/\s+/g, "");

const patternOf = (field: AddressField, country: string) => {
  if (field === "street2") return undefined;
  if (country !== "CA") return validationRegExp[field];
  if (field === "state") return validationRegExp.province;
  return field === "zip" ? validationRegExp.zipCa : validationRegExp[field];
};

/** The one province that boxes don't go to. */
export const quebecExclusionValidation = (field: AddressField, text: string, country: string) =>
  field !== "state" || country !== "CA" || text !== "QC";

/** An emptied field is judged by the text before, so that clearing a valid field shows no error. */
export const validateInputData = (field: AddressField, text: string, before: string, country: string) => {
  if (text !== "" && text.trim() === "") return false;
  const judged = text || before;
  return (
    quebecExclusionValidation(field, judged, country) &&
    (patternOf(field, country)?.test(judged.trim()) ?? true)
  );
};

const contains = (suggested: string | undefined, entered: string) =>
  (suggested ?? "").toLowerCase().includes(entered.toLowerCase());

/** Ignores the street, which the post office writes in its own way, and the four digits that it adds to a zip. */
export const differs = (suggested: AddressSuggestion, { zip, city, state }: AddressValues) =>
  !contains(suggested.zip, zip) || !contains(suggested.city, city) || !contains(suggested.state, state);

/** The suggestions with a valid state code. */
export const usableSuggestions = (suggested: AddressSuggestion[]) =>
  suggested.filter(({ state }) => validationRegExp.state.test(state));

export const suggestionToAddress = ({ street, city, state, zip }: AddressSuggestion): Address => ({
  street1: street,
  city,
  state,
  zip: zip?.split("-")[0],
});
