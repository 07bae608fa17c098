/*
 * Holds the fixed wording and autofill hint of each address field that is typed as text. State and
 * country code are left out of the key type, so looking up either of them here doesn't compile.
 * The record is built once, when the module loads, and the platform is read at that moment.
 */
import { Platform } from "react-native";
import type { AddressField } from "./addressRules";

/**
 * A field added to `AddressField` must either get an entry in the record below or be excluded
 * here, or the record no longer compiles.
 */
export type TextField = Exclude<AddressField, "state" | "countryCode">;

interface TextFieldCopy {
  label: string;
  sample: string;
  error: string;
  accessibilityLabel: string;
  contentType: string;
}

/**
 * Android gets the second name, all other platforms the first: for zip that is "postal-code" on
 * Android and "postalCode" elsewhere.
 */
const fillHint = (ios: string, android: string) => (Platform.OS === "android" ? android : ios);

export const textFields: Record<TextField, TextFieldCopy> = {
  firstName: {
    label: "First name",
    sample: "Jane",
    error: "Please enter a valid first name.",
    accessibilityLabel: "First Name",
    contentType: fillHint("givenName", "name-given"),
  },
  lastName: {
    label: "Last name",
    sample: "Doe",
    error: "Please enter a valid last name.",
    accessibilityLabel: "Last Name",
    contentType: fillHint("familyName", "name-family"),
  },
  street1: {
    label: "Address",
    sample: "1 main St",
    error: "Please enter a valid address.",
    accessibilityLabel: "JoinStreet1Address",
    contentType: fillHint("streetAddressLine1", "street-address"),
  },
  street2: {
    label: "Apt./Suite",
    sample: "Apt 1",
    error: "Please enter a valid address.",
    accessibilityLabel: "JoinStreet2Address",
    contentType: fillHint("streetAddressLine2", "street-address"),
  },
  city: {
    label: "City",
    sample: "Anytown",
    error: "Please enter a valid city.",
    accessibilityLabel: "JoinCityAddress",
    contentType: fillHint("addressCity", "postal-address-locality"),
  },
  zip: {
    label: "Zip",
    sample: "xxxxx",
    error: "Please enter a valid zipcode.",
    accessibilityLabel: "JoinZipAddress",
    contentType: fillHint("postalCode", "postal-code"),
  },
};
