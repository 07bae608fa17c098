/*
 * Shows the badges of 2025 that were just completed, one slide each, inside the shared card. The
 * provider holds the list and the visibility; this component adds the slide and the logging.
 */
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useFollow } from "@/services/useFollow";
import type { ReadingChallengeStats } from "@/types";
import { BadgeCompletedCard } from "../BadgeCompletedCard";
import { BadgeSlide } from "../BadgeSlide";
import { Badge2025 } from "./Badge2025";
import { getCleanName, POPUP_SUB } from "./badgeTables";

/**
 * Takes the place of opening the badge's page, so a press on the badge doesn't lead away from the
 * popup.
 */
const stay = () => {};

export const BadgeSliderItem2025 = ({ item }: { item: ReadingChallengeStats }) => {
  // Stats without metadata still make a slide, but Badge2025 draws no picture for them. The
  // heading shows the name as it comes, while the text lookup uses its clean form.
  const { challengeName = "", progressText } = item.designMetaData ?? {};
  return (
    <BadgeSlide
      item={item}
      heading={`You earned\n ${challengeName}`}
      whatCounts={POPUP_SUB[getCleanName(challengeName)]}
      congratulation={progressText?.completed}
    >
      <View style={styles.badge}>
        <Badge2025 readingChallengeStats={item} pressAction={stay} />
      </View>
    </BadgeSlide>
  );
};

/** Tells the member which badges of 2025 were completed just now. */
export const BadgeCompletedModal2025 = () => {
  const { justAchievedBadges, isBadgeCompletedModalVisible } = useReadingChallenge2024();
  // Logs each opening once.
  useFollow([isBadgeCompletedModalVisible], () => {
    // Just the first badge is logged, even when several were completed together.
    const [first] = justAchievedBadges;
    // The effect follows the visibility, so closing can trigger it too; this check keeps closings
    // and empty lists out of the log.
    if (!isBadgeCompletedModalVisible || !first) return;
    logEvent("Viewed_RC_BadgeCompletedModal2025", { badge: first.designMetaData?.challengeName });
  });
  return <BadgeCompletedCard Slide={BadgeSliderItem2025} />;
};

const styles = StyleSheet.create({
  // The badges differ in height. Without a common minimum the text below them would too.
  badge: { minHeight: 140, flexDirection: "row", alignItems: "flex-end" },
});
