import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { JoinOrderSummaryWrapper } from "@/ui/components/join/JoinOrderSummary";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { Button } from "@/ui/elements/form/Button";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { JoinStep } from "./JoinStep";
import { useNextStep } from "./useNextStep";

/** The first step of joining: the plan or the first box, with its price. */
export const Join = () => {
  const goOn = useNextStep("join", "joinShip");
  const { account } = useAccount();
  const hasPromo = Boolean(useAppSelector(selectSubscriptionQuote)?.lines?.promo);
  const hasBooks = Boolean(useAppSelector(selectBox)?.books?.length);
  if (!account?.id) return <LoginForm />;
  return (
    <>
      <JoinStep
        title="Review order"
        step={1}
        heading={`Review your ${hasBooks ? "box" : "order"}.`}
        backAction="darire"
        room={[80, 300]}
      >
        <PageSection top={30} bottom={20}>
          <JoinOrderSummaryWrapper />
        </PageSection>
        <PageSection top={0} bottom={20}>
          <Button isFullWidth onPress={goOn}>
            Continue
          </Button>
        </PageSection>
      </JoinStep>
      {!hasPromo && <PromoBanner placement="promoCodeWrapper" />}
    </>
  );
};
