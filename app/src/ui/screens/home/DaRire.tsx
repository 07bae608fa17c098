/*
 * Holds the home back until the store knows the month, then loads the variant of experiment 159
 * and draws the shell with it. The shell lets `hasFeed` pick the main screen from the account, the
 * features and the picking period, and mounts the sheets beside it. The two sheets with local
 * state are driven from here, while the success sheets decide for themselves when to show. A
 * return of the app to the foreground can also move the member on to the rejoin flow.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { isInFront } from "@/navigation/isInFront";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { lifecycle } from "@/platform/lifecycle";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { isExp159On } from "@/services/features/exp159";
import { hasFeed } from "@/services/features/hasFeed";
import { findFeature } from "@/services/features/showAppFeature";
import { useAppDispatch, useAppSelector } from "@/store";
import { getCurrentCycle, getIsPickingPeriodOpen } from "@/store/operations/storeSettings";
import { setTempData } from "@/store/slices/tempData";
import { selectAppFeatures } from "@/store/slices/ui";
import type { Account, AppFeature, FeatureName } from "@/types";
import { FreeYrvnModal } from "@/ui/components/award/FreeYrvnModal";
import { forMember } from "@/ui/components/entry/forMember";
import { RetryingSpinner } from "@/ui/components/shared/RetryingSpinner";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { CCFailRenewalSuccessModal } from "@/ui/screens/home/CCFailRenewalSuccessModal";
import { DynamicHomeExp } from "@/ui/screens/home/DynamicHomeExp";
import { GiftConvertSuccessModal } from "@/ui/screens/home/GiftConvertSuccessModal";
import { GiftRejoinSuccessModal } from "@/ui/screens/home/GiftRejoinSuccessModal";
import { MemberSuccessModal } from "@/ui/screens/home/MemberSuccessModal";
import { PostCycleSurveyTriggerExp125 } from "@/ui/screens/home/PostCycleSurveyTriggerExp125";
import { RejoinSuccessModal } from "@/ui/screens/home/RejoinSuccessModal";
import { UserSuccessModal } from "@/ui/screens/home/UserSuccessModal";
import { WelcomeIntro } from "@/ui/screens/home/WelcomeIntro";
import { BestNewBooks } from "@/ui/screens/selections/BestNewBooks";
import { SkipSuccessModal } from "@/ui/screens/selections/SkipSuccessModal";
import { SkipSurveyModal } from "@/ui/screens/selections/SkipSurveyModal";

/**
 * Gives undefined for a feature that isn't found, so a comparison with a status is then simply
 * false.
 */
const statusOf = (features: AppFeature[], name: FeatureName) => findFeature(features, name)?.status;

const HomeShell = ({ account, exp159 }: { account: Account; exp159: number }) => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const features = useAppSelector(selectAppFeatures);
  // An unknown month counts as a closed one here. That matters for accounts with `canJoin`, which
  // get this far without waiting for the month.
  const isPickingPeriodOpen = useAppSelector((state) => Boolean(state.store?.isPickingPeriodOpen));
  // Without a loaded box this is undefined, and `!books?.some(...)` below is then true: a missing
  // box counts as one without a free YRVN.
  const books = useAppSelector((state) => state.box?.books);
  const tempData = useAppSelector((state) => state.tempData);
  const [showSkipSurvey, setShowSkipSurvey] = useState(false);
  // Decided once, when the home mounts. Later changes don't open the sheet.
  const [showFreeYrvn, setShowFreeYrvn] = useState(
    () =>
      isPickingPeriodOpen &&
      statusOf(features, "YRVN 2023") === "Phase3" &&
      statusOf(features, "BFF Ship YRVN") === "Active" &&
      !books?.some(({ isFreeYrvn }) => isFreeYrvn) &&
      Boolean(account.cycleActions?.bffMemberNoCycleResponse),
  );
  // Serves both sheets; setting the one that is already shut to false changes nothing.
  const close = () => {
    setShowFreeYrvn(false);
    setShowSkipSurvey(false);
  };

  // An effect event, because the subscription below is made once: a plain closure would go on
  // reading the account and the variant of the first render.
  const renewAfterCardFailure = useEffectEvent(() => {
    if (account.policy?.subType !== "CC Fail" || !isExp159On(exp159)) return;
    // A member who returns from their bank's app in the middle of paying must stay on the payment's page.
    if (isInFront("RejoinStack")) return;
    navigate("RejoinStack", { screen: "rejoin", params: { showHeader: true } });
  });
  // The empty list keeps one subscription for as long as the shell is mounted, and what
  // `subscribe` returns serves as the cleanup.
  useEffect(
    () =>
      lifecycle.subscribe((state) => {
        if (state === "active") renewAfterCardFailure();
      }),
    [],
  );

  // The boundary encloses the sheets as well as the main screen. The survey trigger is mounted
  // only for a "Member" who has answered the month.
  return (
    <ErrorBoundary>
      {hasFeed(account, features, isPickingPeriodOpen) ? (
        <DynamicHomeExp tempData={tempData} setTempData={(next) => dispatch(setTempData(next))} />
      ) : (
        <BestNewBooks showSkipSurveyModal={() => setShowSkipSurvey(true)} />
      )}
      <WelcomeIntro />
      <FreeYrvnModal isVisible={showFreeYrvn} closeAction={close} />
      <SkipSurveyModal showModal={showSkipSurvey} closeAction={close} />
      <UserSuccessModal account={account} />
      <MemberSuccessModal />
      <RejoinSuccessModal />
      <GiftRejoinSuccessModal />
      <GiftConvertSuccessModal />
      <SkipSuccessModal />
      <CCFailRenewalSuccessModal />
      {account.cycleActions?.hasCycleResponse && account.policy?.type === "Member" && (
        <PostCycleSurveyTriggerExp125 tempData={tempData} />
      )}
    </ErrorBoundary>
  );
};

/** Waits for the current month, which decides whether the home shows the books or the feed. */
const Home = ({ account }: { account: Account }) => {
  const { canJoin } = useAccount();
  const dispatch = useAppDispatch();
  // Asks whether the key exists, not whether it is true: `{ isPickingPeriodOpen: false }` is a
  // known, closed month and passes, while null or an object without the key keeps the member
  // waiting.
  const isMonthKnown = useAppSelector(({ store }) => store !== null && "isPickingPeriodOpen" in store);
  // The second read starts only after the first has finished. A rejection ends the sequence and is
  // swallowed by the caller below, so the spinner stays until the key appears in the store.
  const readMonth = async () => {
    await dispatch(getCurrentCycle());
    await dispatch(getIsPickingPeriodOpen());
  };
  if (!isMonthKnown && !canJoin)
    return <RetryingSpinner readAgain={() => void readMonth().catch(() => {})} />;
  // The shell mounts after the wait, so for accounts that had to wait, its one-time decision about
  // the free YRVN sheet rests on a known month.
  return (
    <VariantLoader experimentId={159}>
      <Variant>{({ variant }) => <HomeShell account={account} exp159={variant} />}</Variant>
    </VariantLoader>
  );
};

/** The member's home: the feed or the month's selections, and the sheets that open over either. */
export const DaRire = forMember(Home);
