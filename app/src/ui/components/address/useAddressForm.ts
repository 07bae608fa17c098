import { useRef, useState } from "react";
import { addressApi, type SuggestedAddress } from "@/api/addressApi";
import { useAccount as useAccountContext } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import type { Address } from "@/types";
import {
  type AddressField,
  type AddressValues,
  differs,
  isFieldValid,
  isQuebec,
  type NamedAddress,
  requiredFields,
  usableSuggestions,
  withoutBlanks,
} from "./addressRules";
import { useInitialCountry } from "./useInitialCountry";

const quebecRefusal = "Sorry, we don’t ship to Quebec yet!\nDésolé, nous ne livrons pas encore au Québec!";

/** Fields whose wrong value would send the box astray; an odd name or town that is filled in may stand. */
const decisive: AddressField[] = ["countryCode", "state", "zip"];

export type AddressFormProps = {
  /** Fills the fields from the signed-in account. */
  useAccount?: boolean;
  /** Fills what the account does not. */
  altAddress?: NamedAddress;
  justAddress?: boolean;
  /** Takes the address in place of the account. */
  overrideAction?: (address: NamedAddress) => void | Promise<void>;
  /** Called with the address once it is saved. */
  successCB?: (address: Address) => void;
  failCB?: () => void;
  isSubmittingCancel?: () => void;
};

const placeOf = (address: Address) => ({
  street1: address.street1 ?? "",
  street2: address.street2 ?? "",
  city: address.city ?? "",
  state: address.state ?? "",
  zip: withoutBlanks(address.zip ?? ""),
});

/** What the member has entered, how it is judged, and the way from there to the saved address. */
export const useAddressForm = ({
  useAccount = true,
  altAddress = {},
  justAddress = false,
  overrideAction,
  successCB,
  failCB,
  isSubmittingCancel,
}: AddressFormProps) => {
  const { account, updateAccount } = useAccountContext();
  const known = useAccount ? account : undefined;
  const address = known?.address;
  const initialCountry = useInitialCountry(address?.countryCode ?? altAddress.countryCode);
  const [values, setValues] = useState<AddressValues>(() => ({
    firstName: known?.firstName ?? altAddress.firstName ?? "",
    lastName: known?.lastName ?? altAddress.lastName ?? "",
    ...placeOf(address ?? altAddress),
    countryCode: initialCountry,
  }));
  const [invalid, setInvalid] = useState<AddressField[]>([]);
  const [formError, setFormError] = useState("");
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [isChooserOpen, setIsChooserOpen] = useState(false);
  const [recommendedAddresses, setRecommendedAddresses] = useState<SuggestedAddress[]>([]);
  const skipsCheck = useRef(initialCountry === "CA");
  const isUnderWay = useRef(false);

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

  const change = (field: AddressField, typed: string) => {
    const text = field === "zip" ? withoutBlanks(typed) : typed;
    setValues({ ...values, [field]: text });
    if (field === "countryCode") skipsCheck.current = text === "CA";
    // State and postal code are judged by the new country's rules from now on.
    const others = invalid.filter(
      (name) => name !== field && !(field === "countryCode" && decisive.includes(name)),
    );
    if (isFieldValid(field, text, values[field], values.countryCode)) {
      setInvalid(others);
      setFormError("");
      return;
    }
    setInvalid([field, ...others]);
    if (isQuebec(field, text, values.countryCode)) setFormError(quebecRefusal);
    setIsSubmitting(false);
    failCB?.();
  };

  const fail = (message: string, error: unknown) => {
    logger.warn("ShippingAddress error --> ", error);
    setFormError(message);
    failCB?.();
  };

  const finish = async (chosen: NamedAddress) => {
    const { firstName, lastName } = values;
    if (overrideAction) {
      await overrideAction({ firstName, lastName, ...chosen });
      return;
    }
    const names = justAddress ? {} : { firstName, lastName };
    await updateAccount(
      { ...account, ...names, address: chosen },
      () => {
        setIsChooserOpen(false);
        successCB?.(chosen);
      },
      (message) => fail("Oops, something went wrong!", message),
    );
  };

  /** Whether the press may go on. */
  const judgeAll = () => {
    const failing = required.filter(
      (field) => !isFieldValid(field, values[field], values[field], values.countryCode),
    );
    setInvalid(failing);
    if (isQuebec("state", values.state, values.countryCode)) setFormError(quebecRefusal);
    const isStopped = failing.some((field) => decisive.includes(field));
    if (isStopped) failCB?.();
    return isComplete && !isStopped;
  };

  const submit = async () => {
    if (isUnderWay.current) return;
    if (!judgeAll()) {
      isSubmittingCancel?.();
      return;
    }
    isUnderWay.current = true;
    setFormError("");
    setIsSubmitting(true);
    try {
      const { firstName: _first, lastName: _last, ...place } = values;
      const suggested = skipsCheck.current ? [] : usableSuggestions(await addressApi.validateAddress(place));
      setRecommendedAddresses(suggested);
      if (suggested.some((one) => differs(one, values))) setIsChooserOpen(true);
      else await finish(place);
    } catch (error) {
      fail("Please check the address.", error);
    }
    isUnderWay.current = false;
    setIsSubmitting(false);
  };

  const closeChooser = () => {
    setIsChooserOpen(false);
    isSubmittingCancel?.();
  };

  return {
    values,
    change,
    hasError: (field: AddressField) => invalid.includes(field),
    /** The refusal of a province stays while the member looks at the other fields. */
    clearError: () => {
      if (values.state !== "QC") setFormError("");
    },
    formError,
    isComplete,
    isSubmitting,
    submit,
    chooser: {
      showModal: isChooserOpen,
      recommendedAddresses,
      address: values,
      closeAction: closeChooser,
      skipValidation: () => {
        skipsCheck.current = true;
        closeChooser();
      },
      cb: async (chosen: Address) => {
        const { firstName, lastName, countryCode } = values;
        await finish({ ...chosen, countryCode, firstName, lastName, name: `${firstName} ${lastName}` });
        setIsChooserOpen(false);
      },
    },
  };
};
