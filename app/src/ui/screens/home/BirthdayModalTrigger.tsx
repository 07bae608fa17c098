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

/** January is month 0. A BFF is greeted by the month alone. */
export const hasBirthday = ({ birthday, loyaltyStats }: Pick<Account, "birthday" | "loyaltyStats">) => {
  const hasMonth = Boolean(birthday?.month) || birthday?.month === 0;
  return hasMonth && (Boolean(birthday?.year) || loyaltyStats?.loyaltyTier === "BFF");
};

/** Opens the question for the birthday where the club wants to know it and doesn't yet. */
export const BirthdayModalTrigger = () => {
  const { account, getActiveMessageByName, markMessageAsSeen } = useAccount();
  const { countryHeader } = useRegion();
  const tempData = useAppSelector(selectTempData);
  const feature = findFeature(useAppSelector(selectAppFeatures), "Birthday Popup");
  const hasAsked = useRef(false);
  // The home may lie behind the confirmation of a box.
  const isInFront = useIsFocused();

  const isDue =
    isInFront &&
    showAppFeature(feature, account?.countryCode || countryHeader) &&
    Boolean(getActiveMessageByName("Birthday Modal")) &&
    !holdsBack(tempData);
  const ask = useEffectEvent(() => {
    if (hasAsked.current || !account?.cycleActions?.hasCycleResponse || hasBirthday(account)) return;
    // The survey may have been decided in this very moment.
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
