/*
 * Turns a member's stats for one 2025 badge into a pressable picture. It checks the stats, cleans
 * the name for lookups, and draws either the locked picture from the asset host or the icon that
 * fills with progress, both inside a BadgeFrame that handles the press.
 */
import { StyleSheet } from "react-native";
import { settings } from "@/settings";
import type { ReadingChallengeStats } from "@/types";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { BadgeFrame } from "../artwork/BadgeFrame";
import { BadgeIcon2025 } from "./BadgeIcon2025";
import { badgeSizes, getCleanName } from "./badgeTables";

interface Props {
  readingChallengeStats?: ReadingChallengeStats;
  /** Takes the place of opening the badge's page. */
  pressAction?: () => void;
  /**
   * Wins over progress: even a completed badge is then drawn locked.
   */
  isLocked?: boolean;
  /**
   * Gives the frame a fixed size instead of letting it stretch, and asks the icon for its small
   * form.
   */
  isForRateModal?: boolean;
  /**
   * Reaches just the unlocked icon, as does `maskColor`; a locked badge ignores both.
   */
  showCopy?: boolean;
  /** The background colour behind a small badge. */
  maskColor?: string;
}

export const Badge2025 = ({
  readingChallengeStats = {},
  pressAction,
  isLocked = false,
  isForRateModal = false,
  showCopy,
  maskColor,
}: Props) => {
  const { current, goal, completed, designMetaData } = readingChallengeStats;
  const displayName = designMetaData?.challengeName;
  // Compares with null so that a count of 0 still draws an empty badge. Stats without a count,
  // goal or name draw nothing, not even the frame.
  if (current == null || goal == null || !displayName) return null;
  // The form of the name under which the tables and pictures are filed. The raw name would miss
  // them.
  const cleanName = getCleanName(displayName);
  // Progress is capped at the goal on its way to the icon: 12 books of 10 are passed on as 10.
  return (
    <BadgeFrame
      stats={readingChallengeStats}
      event="Clicked_RC_Badge_2025"
      page="badgeDetails2025"
      pressAction={pressAction}
      style={[styles.frame, isForRateModal ? styles.small : styles.stretching]}
    >
      {isLocked ? (
        <LockedBadge cleanName={cleanName} />
      ) : (
        <BadgeIcon2025
          currentProgress={Math.min(current, goal)}
          totalNeededForCompletion={goal}
          isComplete={Boolean(completed)}
          challengeName={cleanName}
          showCopy={showCopy}
          isForRateModal={isForRateModal}
          maskColor={maskColor}
        />
      )}
    </BadgeFrame>
  );
};

/** Draws nothing for a badge that the app doesn't know, since there is no picture of it. */
const LockedBadge = ({ cleanName }: { cleanName: string }) => {
  const size = badgeSizes[cleanName];
  if (!size) return null;
  // All white space is taken out of the name, so "Book Boss" leads to `BookBoss_locked.svg`.
  const file = `Reading_Challenge/${cleanName.replace(/\s/g, "")}_locked.svg`;
  return (
    <SVGImage uri={settings.staticAssetHost + file} width={String(size.width)} height={String(size.height)} />
  );
};

const styles = StyleSheet.create({
  frame: { flexDirection: "row", alignItems: "center", justifyContent: "center", marginHorizontal: 8 },
  stretching: { flex: 1 },
  // In a browser `flex: 0` would take the badge's width away.
  small: { flexGrow: 0, flexShrink: 0 },
});
