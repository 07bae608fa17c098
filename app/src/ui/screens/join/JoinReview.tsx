/*
 * Shows the order one last time and buys the membership. The summary finds the plan and passes it
 * up through setPlan; useMembershipPurchase takes that plan and gives back agree, which yields the
 * price, and buy, which pays it. joinNow runs the two in that order, and only a successful
 * purchase leads on to PostJoinStack and out of the joining screens.
 */
import { useState } from "react";
import { leaveHistory } from "@/navigation/leaveHistory";
import { navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { savedCard } from "@/services/account/savedCard";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { useBusy } from "@/services/useBusy";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { Plan } from "@/types";
import { AutoRenewFinePrintBlock } from "@/ui/components/billing/AutoRenewFinePrintBlock";
import { useMembershipPurchase } from "@/ui/components/billing/useMembershipPurchase";
import { JoinOffer } from "@/ui/components/join/JoinOffer";
import { JoinOrderSummaryWrapper } from "@/ui/components/join/JoinOrderSummary";
import { useIsPriced } from "@/ui/components/join/useIsPriced";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P1 } from "@/ui/elements/text";
import { JoinStep } from "./JoinStep";

/** The last step of joining, which buys the membership. */
const JoinReviewExp93 = ({ exp93 }: { exp93: number }) => {
  const { account } = useAccount();
  const { countryHeader } = useRegion();
  const { yrvnVote } = useRouteParams("joinReview");
  const isPriced = useIsPriced();
  const box = useAppSelector(selectBox);
  // Undefined when there is no quote or no promo line, and the purchase then goes out without a
  // code.
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code;
  // Empty until the summary reports a plan; until then the button is disabled and joinNow returns
  // at once.
  const [plan, setPlan] = useState<Plan>();
  const { mayHavePaid, agree, buy, leaveScreens } = useMembershipPurchase(plan);
  const { isBusy, begin, end } = useBusy();
  const [error, setError] = useState("");

  // Ends an attempt that failed. The busy state must be given back here, or the button would keep
  // loading and the member could not try again.
  const stop = (message = "Oops. Something went wrong.") => {
    setError(message);
    end();
  };

  const joinNow = async () => {
    // The plan is tested first, so a press without one never enters the busy state. When begin
    // answers false, the press ends here and no second purchase starts.
    if (!plan || !begin()) return;
    setError("");
    if (!savedCard(account?.paymentMethod)) {
      stop("Oops, no payment method found.");
      return;
    }
    // stop goes along so that agree can show a message and end the busy state; the return below
    // does neither itself.
    const price = await agree(stop);
    if (!price) return;
    const nonce = account?.paymentMethod?.nonce;
    // The club ships no box without a selection, such as one that holds only the magazine.
    const shipBox = Boolean(box?.items?.some(({ isSelection }) => isSelection));
    // Pays the price that agree returned, not one read from the page. The nonce and the promo code
    // may both be undefined.
    if (!(await buy({ price, type: "Enroll", plan, nonce, promoCode, shipBox }))) {
      stop();
      return;
    }
    // Navigates from the root, since the page may be unmounted by now.
    navigateTo(rootNavigation, "PostJoinStack", { screen: exp93 === 3 ? "postJoinSurvey" : "joinConfirm" });
    // Follows the navigation, so the next screen has been asked for before the old ones are left.
    // The vote comes last, and only after a purchase that succeeded.
    leaveScreens();
    leaveHistory("JoinStack");
    yrvnVote?.();
  };

  // Covers the time after an attempt as well: if money may have been taken, the summary still
  // counts as paying and the offer stays away, even though the button no longer loads.
  const isOrderFixed = isBusy || mayHavePaid;
  return (
    <>
      <JoinStep title="Review" step={4} heading="One last look.">
        <PageSection top={8} bottom={20}>
          <P1 center bottom={20}>
            Then become a member!
          </P1>
          {error ? <FormError top={0}>{error}</FormError> : null}
          <JoinOrderSummaryWrapper setPlan={setPlan} isPaying={isOrderFixed} />
          <TermsAgreementBlock cta="Join now" mustShowTerms paddingHorizontal={0} />
          <AutoRenewFinePrintBlock
            customPlan={{ type: "Join", plan }}
            planPrice={countryPlanPrice(plan, account?.countryCode || countryHeader)}
            showCancelLink={false}
            bottom={20}
            paddingHorizontal={0}
          />
          <Button isFullWidth isDisabled={!plan || !isPriced} isLoading={isBusy} onPress={joinNow}>
            Join now
          </Button>
        </PageSection>
      </JoinStep>
      {!isOrderFixed && <JoinOffer />}
    </>
  );
};

/**
 * Waits for the variant of experiment 93, which affects just the screen after the purchase: 3
 * opens postJoinSurvey, any other number joinConfirm.
 */
export const JoinReview = () => (
  <VariantLoader experimentId={93}>
    <Variant>{({ variant }) => <JoinReviewExp93 exp93={variant} />}</Variant>
  </VariantLoader>
);
