import { type SetStateAction, useState } from "react";
import type { Account, Address } from "@/types";
import {
  type AddressField,
  type AddressValues,
  type NamedAddress,
  quebecExclusionValidation,
  requiredFields,
  validateInputData,
  withoutBlanks,
} from "./addressRules";
import { useInitialCountry } from "./useInitialCountry";

const quebecRefusal = "Sorry, we don’t ship to Quebec yet!\nDésolé, nous ne livrons pas encore au Québec!";

/** These must match their pattern even when they are stored, or the box would go astray. */
const decisive: AddressField[] = ["countryCode", "state", "zip"];

const placeOf = (address: Address) => ({
  street1: address.street1 ?? "",
  street2: address.street2 ?? "",
  city: address.city ?? "",
  state: address.state ?? "",
  zip: withoutBlanks(address.zip ?? ""),
});

type Source = {
  /** Fills the fields, and fills them again when its address changes. */
  account?: Account;
  altAddress: NamedAddress;
  justAddress: boolean;
  failCB?: () => void;
};

/** The fields' values and their validation. */
export const useAddressValues = ({ account, altAddress, justAddress, failCB }: Source) => {
  const address = account?.address;
  const initialCountry = useInitialCountry(address?.countryCode ?? altAddress.countryCode);
  const stored: AddressValues = {
    firstName: account?.firstName ?? altAddress.firstName ?? "",
    lastName: account?.lastName ?? altAddress.lastName ?? "",
    ...placeOf(address ?? altAddress),
    countryCode: initialCountry,
  };
  const [values, setValues] = useState(stored);
  const [invalid, setInvalid] = useState<AddressField[]>([]);
  const [formError, setFormError] = useState("");

  // Other reads of the account bring the same address again, which must not undo what is being typed.
  const addressText = address && JSON.stringify([placeOf(address), address.countryCode]);
  const [lastAddressText, setLastAddressText] = useState(addressText);
  if (address && addressText !== lastAddressText) {
    setLastAddressText(addressText);
    setValues({ ...values, ...placeOf(address), countryCode: address.countryCode ?? values.countryCode });
    setInvalid([]);
  }

  const required = requiredFields(justAddress);
  const isComplete =
    invalid.length === 0 && required.every((field) => field === "countryCode" || values[field] !== "");

  /**
   * A name, street or town that is already stored is valid even if it doesn't match its pattern. Otherwise a member in
   * "St. Louis" couldn't save the form.
   */
  const isValid = (field: AddressField, text: string) => {
    const judged = (text || values[field]).trim();
    const isStored = judged !== "" && judged === stored[field].trim();
    return (
      (isStored && !decisive.includes(field)) ||
      validateInputData(field, text, values[field], values.countryCode)
    );
  };

  const getAndSetInvalidFields = (fields: SetStateAction<AddressField[]>, state: string) => {
    setInvalid(fields);
    if (!quebecExclusionValidation("state", state, values.countryCode)) setFormError(quebecRefusal);
  };

  const checkIfValid = (field: AddressField, typed: string) => {
    const text = field === "zip" ? withoutBlanks(typed) : typed;
    // Autofill changes several fields before the next render. Spreading `values` would undo all but the last change.
    setValues((now) => ({ ...now, [field]: text }));
    // A new country has other rules for state and postal code: their former errors no longer count.
    const isOutdated = (name: AddressField) =>
      name === field || (field === "countryCode" && decisive.includes(name));
    const others = (now: AddressField[]) => now.filter((name) => !isOutdated(name));
    if (isValid(field, text)) {
      setInvalid(others);
      setFormError("");
      return;
    }
    getAndSetInvalidFields((now) => [field, ...others(now)], field === "state" ? text : values.state);
    failCB?.();
  };

  /** Validates all required fields, also untouched ones. Returns whether the form may be submitted. */
  const checkIfFormIsValid = () => {
    const failing = required.filter((field) => !isValid(field, values[field]));
    getAndSetInvalidFields(failing, values.state);
    if (failing.length > 0) failCB?.();
    return isComplete && failing.length === 0;
  };

  return {
    values,
    isComplete,
    hasError: (field: AddressField) => invalid.includes(field),
    formError,
    setFormError,
    /** While Quebec is chosen, the message that boxes don't ship there stays. */
    clearError: () => {
      if (values.state !== "QC") setFormError("");
    },
    checkIfValid,
    checkIfFormIsValid,
  };
};
