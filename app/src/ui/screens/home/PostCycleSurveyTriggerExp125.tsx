import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { surveyApi } from "@/api/surveyApi";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { birthdayQuestion, useIsBirthdayQuestionOpen } from "@/services/birthdayQuestion";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { useFollow } from "@/services/useFollow";
import { useAppDispatch, useAppSelector } from "@/store";
import { setTempData } from "@/store/slices/tempData";
import { selectAppFeatures } from "@/store/slices/ui";
import type { TempData } from "@/types";
import { openPrompt } from "./openPrompt";

const MESSAGE = 42;
const FIRST_SURVEY = 41;

/** Whether a flow is under way or a success sheet is due. Opening the survey replaces `tempData` and would end them. */
const holdsBack = (tempData: TempData | null) =>
  Boolean(
    tempData &&
      (tempData.skipSurvey ||
        tempData.postEnrollSurveyActive ||
        tempData.giftConvert ||
        tempData.postSkipSurvey ||
        tempData.postEnroll ||
        tempData.postRejoin ||
        tempData.giftRejoin ||
        tempData.ccFailRenewal ||
        tempData.freeAudiobook ||
        (tempData.pdp && tempData.earnings)),
  );

type TriggerProps = { tempData: TempData | null };

/** Opens the questions about listening for a member whom the club wants to ask, and who has not answered yet. */
const PostCycleSurveyTrigger = ({ tempData, exp125 }: TriggerProps & { exp125: number }) => {
  const { account, getActiveMessageByName, markMessageAsSeen } = useAccount();
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const feature = findFeature(useAppSelector(selectAppFeatures), "Audiobook Post Cycle Response Surveys");
  const [status, setStatus] = useState<"loading" | "responded" | "no response">("loading");
  const hasAsked = useRef(false);

  // One read for each record of the account.
  useFollow([account], async () => {
    if (status !== "loading" || !account?.id) return;
    const answer = await surveyApi.getSurveyResponse(FIRST_SURVEY);
    // After a failed read the member isn't asked: they may have answered before.
    if (answer) setStatus(answer.id ? "responded" : "no response");
  });

  const isMessageActive = Boolean(getActiveMessageByName("Post Cycle Survey"));
  const isHeldBack = holdsBack(tempData);
  const isBirthdayAsked = useIsBirthdayQuestionOpen();
  // The survey would cover the confirmation of a box, or the page about a new tier, in front of the home.
  const isInFront = useIsFocused();
  const ask = useEffectEvent(() => {
    const isAllowed = exp125 !== 2 && showAppFeature(feature, account?.countryCode || countryHeader);
    // The birthday question may have opened since this render.
    if (hasAsked.current || !isAllowed || birthdayQuestion.isOpen()) return;
    hasAsked.current = true;
    void markMessageAsSeen(MESSAGE);
    dispatch(setTempData({ postCycleSurvey: true }));
    openPrompt("postCycleSurvey");
  });
  const isDue = status === "no response" && isMessageActive && !isHeldBack && !isBirthdayAsked && isInFront;
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);
  return null;
};

export const PostCycleSurveyTriggerExp125 = ({ tempData }: TriggerProps) => (
  <VariantLoader experimentId={125}>
    <Variant>{({ variant }) => <PostCycleSurveyTrigger tempData={tempData} exp125={variant} />}</Variant>
  </VariantLoader>
);
