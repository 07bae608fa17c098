/*
 * Collects the postal address for a mailed gift card and stores it in the gift purchase. One
 * address form serves two layouts: a page with its own Next button, or a modal whose save button
 * raises isSubmitted to trigger the form from outside. Both end in the same handler, which stores
 * the details and then calls nextAction. The flag is lowered again after success, failure or
 * cancelling, so that a later save can trigger the form once more.
 */
import { useState } from "react";
import { logger } from "@/services/logger";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setGiftDetails } from "@/store/slices/giftPurchase";
import type { Account } from "@/types";
import type { NamedAddress } from "@/ui/components/address/addressRules";
import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";

type GiftCardShippingFormProps = {
  account?: Account;
  nextAction?: () => void;
  /** Shown in a modal over the order, where it changes only the address. */
  isModal?: boolean;
  closeAction?: () => void;
};

const ignore = () => {};

/** Where a mailed card goes. */
export const GiftCardShippingForm = ({
  account,
  nextAction,
  isModal = false,
  closeAction = ignore,
}: GiftCardShippingFormProps) => {
  const dispatch = useAppDispatch();
  const { recipient, sender } = useAppSelector(selectGiftPurchase);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [isComplete, setIsComplete] = useState(false);
  const [error, setError] = useState("");
  const release = () => setIsSubmitted(false);

  const setGiftCardShipping = ({ street2, ...address }: NamedAddress) => {
    // Turns a null street2 into undefined; an empty string stays as it is.
    const shippingAddress = { ...address, street2: street2 ?? undefined };
    const { name, email, message, deliveryDate } = recipient;
    try {
      // The modal sends the stored sender, name, email, message and date back along with the new
      // address. The page starts the details afresh: the sender comes from the account, the
      // recipient's name from the address, and the rest is null.
      dispatch(
        setGiftDetails(
          isModal
            ? { sender, recipientName: name, recipientEmail: email, message, deliveryDate, shippingAddress }
            : {
                sender: { name: account?.name, email: account?.email, accountId: account?.id },
                recipientName: address.firstName,
                recipientEmail: null,
                message: null,
                deliveryDate: null,
                shippingAddress,
              },
        ),
      );
    } catch (failure) {
      logger.warn("send gift details error-->", failure);
      // Without this the modal would keep its loading state after a failure.
      release();
      setError("Oops, something went wrong.");
      return;
    }
    release();
    // Reached only when the dispatch did not throw.
    nextAction?.();
  };

  const form = {
    useAccount: false,
    // Cards are mailed within the United States, wherever the buyer lives.
    altAddress: { ...recipient.shippingAddress, countryCode: recipient.shippingAddress.countryCode ?? "US" },
    overrideAction: setGiftCardShipping,
    overrideSubmitError: error,
  };
  if (!isModal) return <ShippingAddressForm {...form} top={0} buttonText="Next" />;
  return (
    <EditModal
      editHeader="Ship to"
      closeAction={closeAction}
      saveAction={() => setIsSubmitted(true)}
      formIsValid={isComplete}
      loading={isSubmitted}
    >
      <ShippingAddressForm
        {...form}
        top={24}
        noActions
        altSubmitTrigger={isSubmitted}
        formIsValidCB={setIsComplete}
        failCB={release}
        isSubmittingCancel={release}
      />
    </EditModal>
  );
};
