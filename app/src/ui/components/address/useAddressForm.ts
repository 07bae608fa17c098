import { mapValues } from "es-toolkit/object/mapValues";
import { useRef, useState } from "react";
import { Keyboard } from "react-native";
import { type AddressSuggestion, addressApi } from "@/api/addressApi";
import { useAccount as useAccountContext } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import type { Address } from "@/types";
import { type AddressField, differs, type NamedAddress, usableSuggestions } from "./addressRules";
import { useAddressValues } from "./useAddressValues";

export type AddressFormProps = {
  /** Fills the fields from the signed-in account. */
  useAccount?: boolean;
  /** Fills what the account does not. */
  altAddress?: NamedAddress;
  justAddress?: boolean;
  /** Gets the address, which isn't saved on the account then. */
  overrideAction?: (address: NamedAddress) => void | Promise<void>;
  /** Called with the address once it is saved. */
  successCB?: (address: Address) => void;
  failCB?: () => void;
  isSubmittingCancel?: () => void;
};

/** Checks the entered address, lets the member choose among the post office's suggestions, and saves it. */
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
  const { checkIfValid, checkIfFormIsValid, setFormError, ...form } = useAddressValues({
    account: useAccount ? account : undefined,
    altAddress,
    justAddress,
    failCB,
  });
  // Phone keyboards leave a blank behind the word that they suggest.
  const entered = mapValues(form.values, (text) => text.trim());
  const { firstName, lastName, ...place } = entered;
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [isChooserOpen, setIsChooserOpen] = useState(false);
  const [recommendedAddresses, setRecommendedAddresses] = useState<AddressSuggestion[]>([]);
  const isUnderWay = useRef(false);
  /** The member has refused the suggestions and corrects the address by hand. */
  const [skipsCheck, setSkipsCheck] = useState(false);

  const fail = (message: string, error: unknown) => {
    logger.warn("ShippingAddress error --> ", error);
    setFormError(message);
    failCB?.();
  };

  const saveAddress = async (address: NamedAddress) => {
    if (overrideAction) {
      await overrideAction({ firstName, lastName, ...address });
      return;
    }
    const names = justAddress ? {} : { firstName, lastName };
    await updateAccount(
      { ...account, ...names, address },
      () => {
        setIsChooserOpen(false);
        successCB?.(address);
      },
      (message) => fail("Oops, something went wrong!", message),
    );
  };

  const buttonAction = async () => {
    if (isUnderWay.current) return;
    // A field shows its error only once the keyboard has gone, and takes the form's error away as it loses the focus.
    Keyboard.dismiss();
    if (!checkIfFormIsValid()) {
      isSubmittingCancel?.();
      return;
    }
    isUnderWay.current = true;
    setFormError("");
    setIsSubmitting(true);
    try {
      const isChecked = place.countryCode !== "CA" && !skipsCheck;
      const suggested = isChecked ? usableSuggestions(await addressApi.validateAddress(place)) : [];
      setRecommendedAddresses(suggested);
      if (suggested.some((one) => differs(one, entered))) setIsChooserOpen(true);
      else await saveAddress(place);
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
    ...form,
    change: (field: AddressField, text: string) => {
      if (field === "countryCode") setSkipsCheck(false);
      checkIfValid(field, text);
    },
    isSubmitting,
    buttonAction,
    chooser: {
      showModal: isChooserOpen,
      recommendedAddresses,
      address: entered,
      closeAction: closeChooser,
      skipValidation: () => {
        setSkipsCheck(true);
        closeChooser();
      },
      cb: async (chosen: Address) => {
        const { countryCode } = place;
        await saveAddress({
          ...chosen,
          countryCode,
          firstName,
          lastName,
          name: `${firstName} ${lastName}`,
        });
        setIsChooserOpen(false);
      },
    },
  };
};
