import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { birthdayQuestion } from "@/services/birthdayQuestion";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { store, useAppSelector } from "@/store";
import { selectTempData } from "@/store/slices/tempData";
import { selectAppFeatures } from "@/store/slices/ui";
import type { Account, TempData } from "@/types";
import { openPrompt, takesPrompts } from "./openPrompt";

const MESSAGE = 44;

const holdsBack = (tempData: TempData | null) =>
  Boolean(
    tempData?.skipSurvey ||
      tempData?.postEnrollSurveyActive ||
      tempData?.giftConvert ||
      tempData?.postCycleSurvey ||
      tempData?.postSkipSurvey,
  );

/** Whether the club knows the birthday. January is month 0; for a BFF the month alone is enough. */
export const hasBirthday = ({ birthday, loyaltyStats }: Pick<Account, "birthday" | "loyaltyStats">) => {
  const hasMonth = Boolean(birthday?.month) || birthday?.month === 0;
  return hasMonth && (Boolean(birthday?.year) || loyaltyStats?.loyaltyTier === "BFF");
};

/** Asks for the member's birthday if the club wants to know it and doesn't yet. */
export const BirthdayModalTrigger = () => {
  const { account, getActiveMessageByName, markMessageAsSeen } = useAccount();
  const { countryHeader } = useRegion();
  const tempData = useAppSelector(selectTempData);
  const feature = findFeature(useAppSelector(selectAppFeatures), "Birthday Popup");
  const hasAsked = useRef(false);
  // The question would cover the confirmation of a box, which may be in front of the home.
  const isInFront = useIsFocused();

  const isDue =
    isInFront &&
    showAppFeature(feature, account?.countryCode || countryHeader) &&
    Boolean(getActiveMessageByName("Birthday Modal")) &&
    !holdsBack(tempData);
  const ask = useEffectEvent(() => {
    if (hasAsked.current || !account?.cycleActions?.hasCycleResponse || hasBirthday(account)) return;
    // The survey may have set its flag since this render: both would open.
    if (holdsBack(store.getState().tempData) || !takesPrompts()) return;
    hasAsked.current = true;
    birthdayQuestion.setOpen(true);
    void markMessageAsSeen(MESSAGE);
    openPrompt("birthdayPopup", () => birthdayQuestion.setOpen(false));
  });
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);
  return null;
};
