/*
 * Lets a customer keep the saved card or enter a first one, then runs the caller's next step. On
 * mounting it reads the payment method, with a spinner until the answer decides between card and
 * fields. `save` stores a card if the fields are in use, then awaits `nextAction`; a failure in
 * either ends in the same error message. Replacing a saved card happens in `EditBilling`, opened
 * by the link here or by the screen through `modalType`.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { savedCard } from "@/services/account/savedCard";
import { analyticsService } from "@/services/analytics/analyticsService";
import { messageOf } from "@/services/outcome";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H3 } from "@/ui/elements/text";
import { CurrentPaymentMethodBlock } from "./CurrentPaymentMethodBlock";
import { EditBilling } from "./EditBilling";
import { type BillingProps, withBilling } from "./withBilling";

type BillingFormProps = {
  showHeader?: boolean;
  showTerms?: boolean;
  showButton?: boolean;
  buttonText?: string;
  /** Called once the card is saved, or the saved one is kept. */
  nextAction?: () => void | Promise<void>;
  /** For a next step that ends later than `nextAction`: the button is busy until this turns true. */
  nexActionComplete?: boolean;
  /** The screen opens the editor itself, by giving `modalType` "editPayment". */
  setModalType?: (type: string) => void;
  modalType?: string;
  marginBottom?: number;
};

/** The saved card with a way to another one, or the fields for a first one. */
const Billing = ({
  showHeader = false,
  showTerms = false,
  showButton = false,
  buttonText = "Submit",
  nextAction,
  nexActionComplete,
  setModalType,
  modalType,
  marginBottom = 20,
  account,
  getPaymentMethod,
  BillingFieldset,
  updatePaymentMethod,
}: BillingFormProps & BillingProps) => {
  const { countryHeader } = useRegion();
  // Covers a mount with "editPayment" already set; the comparison further down reacts only to a
  // change.
  const [isOpen, setIsOpen] = useState(modalType === "editPayment");
  const [isRead, setIsRead] = useState(false);
  // Starts as true so that a card from the account isn't shown before the read has confirmed it.
  const [isEditing, setIsEditing] = useState(true);
  const [isSaving, setIsSaving] = useState(false);
  const [error, setError] = useState("");
  const card = savedCard(account?.paymentMethod);

  const readCard = useEffectEvent(async () => {
    const read = await getPaymentMethod();
    setIsRead(true);
    // Undefined means that the read brought no answer, so the account's card is used. Null is an
    // answer, namely no card, and opens the fields.
    setIsEditing(!savedCard(read === undefined ? account?.paymentMethod : read));
  });
  // `void` makes the effect return undefined; React would take a returned promise for a faulty
  // cleanup.
  useEffect(() => void readCard(), []);

  const [lastModalType, setLastModalType] = useState(modalType);
  // Adjusts state during the render, when the prop has changed. The editor opens again only if
  // `modalType` was something else in between, which is why `close` resets it to "".
  if (modalType !== lastModalType) {
    setLastModalType(modalType);
    if (modalType === "editPayment") setIsOpen(true);
  }
  const [wasComplete, setWasComplete] = useState(nexActionComplete);
  if (nexActionComplete !== wasComplete) {
    setWasComplete(nexActionComplete);
    if (nexActionComplete) setIsSaving(false);
  }

  // Returns false if the card was refused, in which case `setError` has been handed over for the
  // reason. Terms are accepted only after a successful save, and only if they were on show.
  const saveCard = async () => {
    const saved = await updatePaymentMethod(undefined, setError);
    if (!saved) return false;
    if (showTerms) acceptTerms(countryHeader);
    void analyticsService.addPaymentInfo();
    return true;
  };

  const save = async () => {
    setError("");
    setIsSaving(true);
    let isDone = false;
    try {
      // A saved card that is kept needs no request and goes straight on to the next step.
      isDone = card && !isEditing ? true : await saveCard();
      if (isDone) await nextAction?.();
    } catch (failure) {
      // `nextAction` may have thrown after the card was saved. Resetting `isDone` releases the
      // button even for a caller whose `nexActionComplete` is still false.
      isDone = false;
      setError(messageOf(failure));
    }
    // With `nexActionComplete` undefined or true the button is free now. With false it stays busy
    // after a success, until the comparison above sees the prop turn true.
    if (!isDone || nexActionComplete !== false) setIsSaving(false);
  };

  const close = () => {
    setIsOpen(false);
    setModalType?.("");
  };

  // `BillingFieldset` is a finished element here, not a component. The "Change" link is left out
  // if `setModalType` is given, since the screen then opens the editor.
  return (
    <View>
      {showHeader && (
        <H3 center headingLevel={2} bottom={20}>
          Billing details
        </H3>
      )}
      {error && !isSaving ? <FormError top={0}>{error}</FormError> : null}
      {card && !isEditing ? (
        <View style={[look.card, { marginBottom }]}>
          <CurrentPaymentMethodBlock {...card} alt />
          {!setModalType && <Link onPress={() => setIsOpen(true)}>Change</Link>}
        </View>
      ) : isRead ? (
        BillingFieldset
      ) : (
        <Spinner size="medium" />
      )}
      {showTerms && <TermsAgreementBlock mustShowTerms cta={buttonText} />}
      {showButton && (
        <ActionWrapper>
          <Button isFullWidth isLoading={isSaving} onPress={save}>
            {buttonText}
          </Button>
        </ActionWrapper>
      )}
      {isOpen && <EditBilling closeAction={close} />}
    </View>
  );
};

export const BillingForm = withBilling(Billing);

const look = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
