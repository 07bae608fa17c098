import { useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { ReadingChallenge2024 } from "./ReadingChallenge2024";
import { ReadingChallenge2025 } from "./ReadingChallenge2025";
import { UpdateYourAppScreenRC2025 } from "./UpdateYourAppScreenRC2025";

/** Loads what isn't here yet when the page first shows, and everything for whoever signs in on it. */
const useChallengeLoad = (member: number | undefined) => {
  const { readingChallenge, isLoading, rcRewards, getReadingChallenge, getRCRewards } =
    useReadingChallenge2024();
  const loadedFor = useRef<{ member?: number }>(null);
  const load = useEffectEvent(() => {
    // What is held may still be the former member's.
    const isFirst = !loadedFor.current;
    if (!isFirst && (!member || loadedFor.current?.member === member)) return;
    loadedFor.current = { member };
    if (!isFirst || (!Object.keys(readingChallenge).length && !isLoading)) void getReadingChallenge();
    if (!isFirst || !rcRewards) void getRCRewards();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another member has a challenge of their own
  useEffect(() => load(), [member]);
};

/** The bookshelf's first page, in the form of the challenge that is on. */
export const ReadingChallenge = () => {
  const { account } = useAccount();
  const { shouldShowUpdateYourAppScreen2025 } = useReadingChallenge2024();
  const { updateFilteredBy } = useContext(MerchExp118Context);
  const { featuresbyFeatureName } = useAppFeatures();
  const [isTooOld, setIsTooOld] = useState(false);
  useChallengeLoad(account?.id);

  const checkVersion = useEffectEvent(async () => setIsTooOld(await shouldShowUpdateYourAppScreen2025()));
  useEffect(() => void checkVersion(), []);
  const showHardcovers = useEffectEvent(() => updateFilteredBy(new Set()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the challenge takes the place of the log-in
  useEffect(() => showHardcovers(), [account?.id]);

  if (!account?.id) return <LoginForm />;
  if (isTooOld) return <UpdateYourAppScreenRC2025 />;
  const is2025 = showAppFeature(featuresbyFeatureName["Reading Challenge 2025"], account.countryCode);
  return is2025 ? <ReadingChallenge2025 /> : <ReadingChallenge2024 />;
};
