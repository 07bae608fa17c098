/*
 * Shows the login form to a visitor without an account, and the order with its summary to one who
 * has signed in. The account's id alone decides, so a sign-in swaps the form for the order without
 * any navigation.
 */
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { JoinOffer } from "@/ui/components/join/JoinOffer";
import { JoinOrderSummaryWrapper } from "@/ui/components/join/JoinOrderSummary";
import { Button } from "@/ui/elements/form/Button";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { JoinStep } from "./JoinStep";
import { useNextStep } from "./useNextStep";

/** The first step of joining: the plan or the first box, with its price. */
export const Join = () => {
  const goOn = useNextStep("join", "joinShip");
  const { account } = useAccount();
  // A missing box, a box without a list and an empty list all count as no books, and the heading
  // then says "order" instead of "box".
  const hasBooks = Boolean(useAppSelector(selectBox)?.books?.length);
  // Has to stay below the hooks, whose number and order must not change when the account arrives.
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
      <JoinOffer />
    </>
  );
};
