/*
 * Draws the order summary from two sources: useSummaryPlan chooses the plan and asks for its
 * quote, and the priced lines come back through the store. Until both are there, a spinner stands
 * in for the page and can start the choice or the quote again. The exported wrapper loads the
 * variant of experiment 138 first, because the choice of a rejoin plan takes it as a number. Plan
 * and lines then go down to the child blocks, which read the account and the box themselves.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { savedCard } from "@/services/account/savedCard";
import { useAppSelector } from "@/store";
import { useIsQuoting } from "@/store/quoteReads";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { Plan } from "@/types";
import { RetryingSpinner } from "@/ui/components/shared/RetryingSpinner";
import { Error as FormError } from "@/ui/elements/form/Error";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { OrderLines } from "./OrderLines";
import { OrderPayment } from "./OrderPayment";
import { OrderTotals } from "./OrderTotals";
import { PromoRow } from "./PromoRow";
import { useSummaryPlan } from "./useSummaryPlan";

type JoinOrderSummaryProps = {
  isBFFRejoin?: boolean;
  plan?: Partial<Plan>;
  /** Called with the plan whose price is shown, and with undefined while a plan is being chosen. */
  setPlan?: (plan: Plan | undefined) => void;
  /** The caller's fields for a card. */
  BillingFieldset?: ReactNode;
  /**
   * Asks for card fields even if the account has a saved card.
   */
  showBilingForm?: boolean;
  billingError?: string;
  /** Turns off everything that would change the order. */
  isPaying?: boolean;
};

/** What a member is about to buy, its price, the card that pays and the address it goes to. */
const JoinOrderSummary = ({
  isBFFRejoin = false,
  plan: callerPlan,
  setPlan,
  BillingFieldset,
  showBilingForm = false,
  billingError,
  isPaying = false,
  exp138,
}: JoinOrderSummaryProps & { exp138: number }) => {
  const { account, isRejoin } = useAccount();
  const lines = useAppSelector(selectSubscriptionQuote)?.lines;
  const isQuoting = useIsQuoting();
  // Only the id of the caller's plan is read. The plan shown below is the one chosen by the hook,
  // which may differ from the caller's.
  const { plan, chooseAgain } = useSummaryPlan({ callerPlanId: callerPlan?.id, exp138, setPlan });
  // Doesn't ask while a quote is pending: a new request discards its response, so that a slow one would never be shown.
  if (!plan || !lines) return <RetryingSpinner top={40} readAgain={() => !isQuoting && chooseAgain()} />;

  const { type, subType } = account?.policy ?? {};
  // Built once for two places: the page of a member whose card failed, and the Billing block of a
  // rejoin.
  const cardEntry = (
    <>
      {billingError ? <FormError top={0}>{billingError}</FormError> : null}
      {BillingFieldset}
    </>
  );
  // With a failed card the member gets only the error and the card fields, without lines or
  // totals. This comes after the check for plan and lines, so the fields too wait until there is a
  // price.
  if (subType === "CC Fail") return cardEntry;

  // The total is compared as text, so only exactly "$0.00" counts as free. Such a gift asks for
  // card fields even if a card is saved.
  const isFreeGiftRejoin = type === "Rejoin" && subType === "Gift" && lines.total?.price === "$0.00";
  // Also decides whether OrderPayment shows the saved card, so a rejoining member sees either the
  // fields or the card, not both.
  const needsBilling = showBilingForm || !savedCard(account?.paymentMethod) || isFreeGiftRejoin;
  return (
    <FadeIn>
      {isBFFRejoin && BillingFieldset}
      {isRejoin && !isBFFRejoin && needsBilling && (
        <View style={look.billing}>
          <Label2>Billing</Label2>
          {cardEntry}
        </View>
      )}
      <View style={isBFFRejoin ? look.panel : look.summary}>
        <OrderLines plan={plan} lines={lines} isBFFRejoin={isBFFRejoin} isPaying={isPaying} />
        {!isRejoin && !lines.promo && <PromoRow plan={plan} isPaying={isPaying} />}
        <OrderTotals lines={lines} isBFFRejoin={isBFFRejoin} />
        {!isBFFRejoin && <OrderPayment showsCard={!needsBilling} isPaying={isPaying} />}
      </View>
    </FadeIn>
  );
};

/**
 * The boundary is outermost, so it also covers errors thrown while the variant loads or the
 * summary renders.
 */
export const JoinOrderSummaryWrapper = (props: JoinOrderSummaryProps) => (
  <ErrorBoundary forComponent>
    <VariantLoader experimentId={138}>
      <Variant>{({ variant }) => <JoinOrderSummary {...props} exp138={variant} />}</Variant>
    </VariantLoader>
  </ErrorBoundary>
);

/**
 * Mounted only once plan and price are there, so the fade starts with the first real content and
 * not behind the spinner.
 */
const FadeIn = ({ children }: { children: ReactNode }) => {
  // The initializer keeps one animated value for the life of the component. A value made on each
  // render would put the opacity back to 0.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = { toValue: 1, duration: 300, easing: Easing.in(Easing.ease), useNativeDriver: nativeDriver };
    Animated.timing(opacity, fade).start();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
};

const look = StyleSheet.create({
  billing: { gap: 12, marginBottom: 20 },
  summary: { paddingTop: 20, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  panel: { padding: 20, backgroundColor: ColorPalette.gray1 },
});
