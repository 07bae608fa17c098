import { useIsFocused } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { occasionOf } from "@/providers/readingChallenge/challengeState";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useFollow } from "@/services/useFollow";
import { useToday } from "@/services/useToday";
import type { Account } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";
import { ReadingChallenge2024 } from "./ReadingChallenge2024";
import { ReadingChallenge2025 } from "./ReadingChallenge2025";
import { UpdateYourAppScreenRC2025 } from "./UpdateYourAppScreenRC2025";

const isShelfMissing = (status?: string) => status === "awaited" || status === "failed";

/**
 * Loads the challenge and its rewards when the page opens or gets the focus again, if they are missing or out of date.
 * After a sign-in on the page it loads both anyway: the provider may still hold the former member's.
 */
const useChallengeLoad = (account: Account | undefined) => {
  const member = account?.id;
  const occasion = occasionOf(account, useToday());
  const {
    readingChallenge,
    occasion: heldOccasion = occasion,
    shelfStatus,
    isLoading,
    rcRewards,
    getReadingChallenge,
    getRCRewards,
  } = useReadingChallenge2024();
  const isFocused = useIsFocused();
  const loadedFor = useRef<{ member?: number }>(null);
  const load = useEffectEvent(() => {
    const isFirst = !loadedFor.current;
    if (!isFirst && !(member && isFocused)) return;
    const isNewMember = !isFirst && loadedFor.current?.member !== member;
    loadedFor.current = { member };
    // After a rating, the challenge may be loaded while the bookshelf is not.
    const isHere =
      Object.keys(readingChallenge).length > 0 && !isShelfMissing(shelfStatus) && heldOccasion === occasion;
    if (isNewMember || !(isHere || isLoading)) void getReadingChallenge();
    if (isNewMember || !rcRewards) void getRCRewards();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a load that failed is tried again with the next visit
  useEffect(() => load(), [member, isFocused, occasion]);

  // `getReadingChallenge` does nothing while a rating is being saved. A page that opened meanwhile loads the shelf
  // afterwards: otherwise its spinner would stay for ever.
  useFollow([isLoading], () => {
    if (member && shelfStatus === "awaited" && !isLoading) void getReadingChallenge();
  });
};

/** The bookshelf's first page, in the form of the challenge that is on. */
export const ReadingChallenge = () => {
  const { account } = useAccount();
  const { shouldShowUpdateYourAppScreen2025, shelfStatus, getReadingChallenge } = useReadingChallenge2024();
  const { updateFilteredBy } = useContext(MerchExp118Context);
  const { featuresbyFeatureName } = useAppFeatures();
  const [isTooOld, setIsTooOld] = useState(false);
  useChallengeLoad(account);

  const checkVersion = useEffectEvent(async () => setIsTooOld(await shouldShowUpdateYourAppScreen2025()));
  useEffect(() => void checkVersion(), []);
  // Clears the catalogue's filter when the page opens, and after a sign-in on it.
  useFollow([account?.id], () => updateFilteredBy(new Set()));

  if (!account?.id) return <LoginForm />;
  if (isTooOld) return <UpdateYourAppScreenRC2025 />;
  if (isShelfMissing(shelfStatus)) {
    return <LoadingContent hasFailed={shelfStatus === "failed"} onRetry={getReadingChallenge} />;
  }
  const is2025 = showAppFeature(featuresbyFeatureName["Reading Challenge 2025"], account.countryCode);
  return is2025 ? <ReadingChallenge2025 /> : <ReadingChallenge2024 />;
};
