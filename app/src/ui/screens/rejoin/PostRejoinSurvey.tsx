/*
 * Asks a returned member for up to two reasons for coming back, then stores the outcome and goes
 * home. The route supplies the policy and the book that was in the box, while the account decides
 * whether that book counts as shipped. That one decision steers both the magazine notice and what
 * is stored.
 */
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { ClubSurvey } from "@/ui/components/survey/ClubSurvey";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Divider } from "@/ui/elements/shared/Divider";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H2, P1 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Shown twice, in the subheader and as the heading above the answers, so a change here alters
 * both.
 */
const question = "Which of the following most influenced your decision to rejoin?";

/** Welcomes back a member who has just rejoined, and asks why they did. */
export const PostRejoinSurvey = () => {
  const { goHome } = useAppNavigation();
  const { policy, shippedBook: pick } = useRouteParams("postRejoinSurvey");
  // The account is read on each render, so the book appears or vanishes if the shipment response
  // changes while the page is open.
  const { account, isLitMagMember } = useAccount();
  // The club may have accepted the payment, but refused to ship the box.
  const shippedBook = account?.cycleActions?.cycleResponseIsShipment ? pick : undefined;
  const dispatch = useAppDispatch();

  // The store is written before any navigation, so the data is already there when the next screen
  // draws. The stored book is the one checked above: a pick that didn't ship is saved as
  // undefined, even though the route named it.
  const nextStep = () => {
    dispatch(setTempData({ postRejoin: "completed", policy, shippedBook }));
    goHome();
    leaveHistory("RejoinStack");
  };

  return (
    <ErrorBoundary>
      <ScrollViewWithAnimatedPosition>
        <PageSection top={32}>
          <HeaderAndSubheader
            size="h2"
            hed="Welcome back!"
            dek={`${question} Select up to two.`}
            bottom={24}
          />
          {isLitMagMember && !shippedBook && (
            <StatusMessage>
              Ship a box to receive your issue of QUILLET early, or receive it separately at the end of the
              month.
            </StatusMessage>
          )}
          <Divider left={0} right={0} paddingTop={0} bottom={0} />
          <H2 center headingLevel={2} top={24} bottom={8}>
            {question}
          </H2>
          <P1 center custom={{ color: ColorPalette.gray5 }}>
            Select all that apply.
          </P1>
          <ClubSurvey
            id={3}
            buttonText="Submit and continue"
            multipleChoice
            noDek
            isNameless
            maxChoice={2}
            nextStep={nextStep}
          />
        </PageSection>
      </ScrollViewWithAnimatedPosition>
    </ErrorBoundary>
  );
};
