/*
 * Shows a member's Hearbits as a counter in the card header, a row of icons and a line of status
 * copy. The raw total goes through `getCurrentEarningsProgress` for the counter and the icons,
 * while the copy gets the raw total together with the reset flag.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { getCurrentEarningsProgress, getEarningsStatusCopy, HEARBITS_GOAL } from "@/services/audio/hearbits";
import { P3 } from "@/ui/elements/text";
import { EarningsCard, EarningsIcon, earningBlockStylesheet } from "./EarningsCard";

type AudiobookEarningsBlockProps = {
  totalEarningsCount?: number;
  top?: number;
  bottom?: number;
  isSelectionPurchased?: boolean;
};

/**
 * Places start at 1, so that `place <= progress` lights exactly `progress` icons: at 3, places 1
 * to 3.
 */
const places = Array.from({ length: HEARBITS_GOAL }, (_, index) => index + 1);

/** How far the member is on the way to the next free credit. */
export const AudiobookEarningsBlock = ({
  totalEarningsCount = 0,
  top = 32,
  bottom = 10,
  isSelectionPurchased = false,
}: AudiobookEarningsBlockProps) => {
  // Logged once per mount; a later change of the total logs nothing more.
  useEffect(() => {
    void logEvent("sees_earnings");
  }, []);
  const progress = getCurrentEarningsProgress(totalEarningsCount, isSelectionPurchased);
  // A total of 0, 5 or 10 gives true with a goal of 5, and all icons then stay inactive whatever
  // `progress` says.
  const isReset = totalEarningsCount % HEARBITS_GOAL === 0;
  return (
    <EarningsCard
      top={top}
      bottom={bottom}
      totalEarningsCount={progress}
      aimValue={HEARBITS_GOAL}
      showEmptyState
    >
      <View style={[earningBlockStylesheet.iconsWrapper, { paddingVertical: 16 }]}>
        {places.map((place) => (
          <EarningsIcon key={place} isActive={!isReset && place <= progress} />
        ))}
      </View>
      <View style={earningBlockStylesheet.cardBottomWrapper}>
        <P3 center>{getEarningsStatusCopy(totalEarningsCount, isReset)}</P3>
      </View>
    </EarningsCard>
  );
};
