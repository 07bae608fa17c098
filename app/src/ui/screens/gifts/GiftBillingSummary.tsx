/*
 * Shows the gift order for a last check and buys it. Plan, delivery, order stage and error come
 * from the gift purchase in the store, while `withBilling` supplies the account and the typed
 * card. The tax rate feeds the price, and the price goes into the order. `submit` leads on to the
 * confirmation if the purchase succeeds; otherwise the buyer stays here and sees the reason on
 * top.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { showPages } from "@/navigation/showPages";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useKeyboardHeight } from "@/platform/keyboard";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { savedCard } from "@/services/account/savedCard";
import { useAppDispatch, useAppSelector } from "@/store";
import { buyGift } from "@/store/operations/gift";
import { selectGiftPurchase, setGiftError } from "@/store/slices/giftPurchase";
import { BillingForm } from "@/ui/components/billing/BillingForm";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { forMember } from "@/ui/components/entry/forMember";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { BillingSummarySection } from "./BillingSummarySection";
import { BuyGiftBar } from "./BuyGiftBar";
import { EditPlanExp120 } from "./EditPlan";
import { GiftCardShippingForm } from "./GiftCardShippingForm";
import { GiftDetailsForm } from "./GiftDetailsForm";
import { GiftOrderLines } from "./GiftOrderLines";
import { GiftPromo } from "./GiftPromo";
import { GiftReceiver } from "./GiftReceiver";
import { GiftStepsWrapper } from "./GiftStepsWrapper";
import { useGiftPrice } from "./useGiftPrice";
import { useGiftTaxRate } from "./useGiftTaxRate";

const noAnswer = "We didn’t get an answer. Please check your e-mail before you try again.";
/**
 * The keys are the delivery methods in the store. With no method chosen, the lookup finds nothing
 * and the section stays blank.
 */
const ways: Record<string, string> = { email: "Email", voucher: "Print-at-home", card: "Gift card" };
const ignore = () => {};

/**
 * The empty string means that no modal is open. "editPlan" and "editDetails" open modals of this
 * page, while "editPayment" is passed on to `BillingForm`.
 */
type ModalType = "" | "editPlan" | "editDetails" | "editPayment";

const EditGiftDetails = ({ giftType, closeAction }: { giftType: string | null; closeAction: () => void }) => {
  // A mailed card gets the shipping form, the other ways the details form. Both actions close the
  // modal, so saving returns to the summary instead of going to the next step.
  const Form = giftType === "card" ? GiftCardShippingForm : GiftDetailsForm;
  return <Form isModal closeAction={closeAction} nextAction={closeAction} />;
};

/** The last step of giving: the whole order, its price, and the button that buys it. */
const BillingStep = ({
  account,
  setAccount,
  BillingFieldset,
  paymentMethod: typedCard,
  updatePaymentMethod,
  taxRate: typedRate,
}: BillingProps) => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { countryHeader } = useRegion();
  const hasKeyboard = useKeyboardHeight() > 0;
  const { plan, method, order, error, currencyCode } = useAppSelector(selectGiftPurchase);
  const [modalType, setModalType] = useState<ModalType>("");
  const [barHeight, setBarHeight] = useState(0);
  // The typed rate goes along with the postal code typed beside it. The order of these lines
  // matters: the resulting rate is needed for the price, and the order lines below show the same
  // rate.
  const typedTax = { rate: typedRate, postalCode: typedCard.postalCode };
  const { taxRate, readTaxRate } = useGiftTaxRate(account, currencyCode, typedTax);
  const price = useGiftPrice(taxRate, readTaxRate);
  // Decides how the buyer pays: without a saved card the billing fields are shown, with one the
  // payment section and its "Change" link.
  const card = savedCard(account?.paymentMethod);
  const isUnanswered = order?.stage === "unanswered";
  // An order counts as running in any stage but "unanswered". After a missing answer the buyer can
  // edit again, and `BuyGiftBar` guards the button.
  const isBuying = Boolean(order) && !isUnanswered;
  // A real error goes before the notice about a missing answer.
  const message = error ?? (isUnanswered ? noAnswer : null);

  // Joined into one string, so the effect compares what was typed and not the identity of the
  // object, which could change without a new entry. The effect also runs on mounting and clears an
  // error left from before. `void` keeps the result of `dispatch` from being taken for a cleanup
  // function.
  const typed = Object.values(typedCard).join(" ");
  // biome-ignore lint/correctness/useExhaustiveDependencies: another card clears the error
  useEffect(() => void dispatch(setGiftError(null)), [dispatch, typed, card?.last4]);

  // After a sign-out the store holds no gift, and the next member would find an empty order here. `showPages` goes back
  // to the first step without taking them off another tab.
  const hasPlan = Boolean(plan);
  // Depends on whether there is a plan, not on which one, so choosing another plan doesn't run it
  // again.
  useEffect(() => {
    if (!hasPlan) showPages("GiftPurchaseStack", "gift");
  }, [hasPlan]);

  const submit = async () => {
    if (!account) return;
    // Passed on as a function and not called here, so the card isn't saved before `buyGift` asks
    // for it.
    const saveCard = () => updatePaymentMethod(undefined, ignore);
    // A falsy result ends the purchase here. Accepting the terms and moving on must wait for a
    // successful order.
    if (!(await dispatch(buyGift({ account, saveCard, setAccount, price })))) return;
    acceptTerms(countryHeader);
    // Names the first step and the confirmation without the steps between, so that going back
    // doesn't lead to the summary of a gift already bought.
    showPages("GiftPurchaseStack", "gift", "giftPurchaseConfirmation");
  };

  // Gives undefined while an order runs, which removes the "Change" links: the order must not be
  // edited while it is being bought.
  const change = (action: () => void) => (isBuying ? undefined : action);
  const close = () => setModalType("");
  // The empty view at the end lets the content scroll clear of the fixed bar. A bar of 120 gives
  // 200, or 420 with the keyboard open. Without a plan, a spinner fills the page until the effect
  // above has left it.
  return (
    <View style={look.page}>
      <GiftStepsWrapper
        activeStep="Billing"
        header="Last, but not least."
        subHead="Please confirm these details and we'll get your gift sent out A.S.A.P."
        scrollToTop={message}
      >
        {plan ? (
          <View>
            {message && !isBuying ? (
              <FormError top={0} left={20} right={20}>
                {message}
              </FormError>
            ) : null}
            {!card && <BillingSummarySection header="Billing">{BillingFieldset}</BillingSummarySection>}
            <BillingSummarySection header="Gift plan" editAction={change(() => setModalType("editPlan"))}>
              <P1>{`${plan.name.toLowerCase()} gift membership`}</P1>
            </BillingSummarySection>
            <BillingSummarySection
              header="Delivery"
              editAction={change(() => navigate("giftSelectDeliveryMethod"))}
            >
              <P1>{ways[method ?? ""]}</P1>
            </BillingSummarySection>
            <BillingSummarySection header="Send to" editAction={change(() => setModalType("editDetails"))}>
              <GiftReceiver />
            </BillingSummarySection>
            {card && (
              <BillingSummarySection
                header="Payment method"
                editAction={change(() => setModalType("editPayment"))}
              >
                <BillingForm modalType={modalType} setModalType={close} marginBottom={0} />
              </BillingSummarySection>
            )}
            <BillingSummarySection header="Order Summary">
              <GiftOrderLines taxRate={taxRate} />
            </BillingSummarySection>
            <View style={look.promo}>
              <GiftPromo isBuying={isBuying} />
            </View>
            <TermsAgreementBlock cta="Buy gift" top={0} />
            <View style={{ height: barHeight + (hasKeyboard ? 300 : 80) }} />
          </View>
        ) : (
          <Spinner size="large" top={80} />
        )}
      </GiftStepsWrapper>
      {plan && <BuyGiftBar submit={submit} setHeight={setBarHeight} />}
      {modalType === "editPlan" && <EditPlanExp120 closeAction={close} />}
      {modalType === "editDetails" && <EditGiftDetails giftType={method} closeAction={close} />}
    </View>
  );
};

/**
 * `withBilling` is the inner wrapper, because it supplies the props that `BillingStep` takes.
 */
export const GiftBillingSummary = forMember(withBilling(BillingStep));

const look = StyleSheet.create({
  page: { flex: 1 },
  promo: { marginHorizontal: 20, marginBottom: 20 },
});
