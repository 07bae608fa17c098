import { useEffect, useEffectEvent, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { LitMagSampleOptInModal } from "./LitMagSampleOptInModal";

const DELAY_MS = 1000;

/** Offers a story from the magazine to members whom the club has chosen. */
export const LitMagSampleOptInModalTrigger = () => {
  const { getActiveMessageByName } = useAccount();
  const { showFeatureForRegion } = useAppFeatures();
  const [isVisible, setIsVisible] = useState(false);
  const isChosen = Boolean(getActiveMessageByName("Opt In Lit Mag Sample"));

  const isOffered = useEffectEvent(
    () => isChosen && showFeatureForRegion("Free Lit Mag Story Opt-in and Auto-add"),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the club's choice starts the timer
  useEffect(() => {
    if (!isOffered()) return;
    const timer = setTimeout(() => setIsVisible(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isChosen]);

  return <LitMagSampleOptInModal visible={isVisible} closeModal={() => setIsVisible(false)} />;
};
