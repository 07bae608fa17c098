/*
 * Combines the artwork, the progress ring and the celebration into one icon. The stats drive the
 * ring, the ring reports when it is complete, and that report goes on to the celebration, so the
 * hooks depend on this order. The stage then draws the result with stars as its overlay.
 */
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import type { ReadingChallengeStats } from "@/types";
import { BadgeStage } from "../artwork/BadgeStage";
import { Stars } from "../artwork/Stars";
import { useArtwork } from "../artwork/useArtwork";
import { starBurst, useCelebration } from "../artwork/useCelebration";
import { circumference, useRing } from "../artwork/useRing";

interface Props {
  readingChallengeStats: ReadingChallengeStats;
  isHeader?: boolean;
  width?: number;
  height?: number;
  marginBottom?: number;
  hasShadow?: boolean;
}

/** A badge of 2024. Its ring shows the progress, with a celebration when the badge has just been earned. */
export const BadgeIcon = ({
  readingChallengeStats,
  isHeader = false,
  width = 80,
  height = 80,
  marginBottom = 10,
  hasShadow = false,
}: Props) => {
  const { rateStep } = useReadingChallenge2024();
  // Empty until the drawings have been loaded; the ring is told so through hasArrived, and the
  // stage is drawn without a badge meanwhile.
  const artwork = useArtwork("rc2024");
  const { graphAnimate, isComplete } = useRing(readingChallengeStats, {
    hasArrived: Boolean(artwork),
    isAtOnce: isHeader,
  });
  const { celebration } = useCelebration(readingChallengeStats, {
    isComplete,
    burst: starBurst,
    isHeader,
    waitsFor: rateStep,
  });
  // The drawings are keyed by lower-case name, so "Book Boss" is looked up as "book boss". A name
  // without a drawing leaves the stage empty.
  const name = readingChallengeStats.designMetaData?.challengeName?.toLowerCase() ?? "";
  const Drawing = artwork?.get(name);
  return (
    <BadgeStage {...{ isHeader, width, height, marginBottom, celebration }} overlay={<Stars />}>
      {Drawing && (
        <Drawing
          hasAchieved={readingChallengeStats.current}
          isComplete={isComplete}
          graphAnimate={graphAnimate}
          circumference={circumference}
          hasShadow={hasShadow}
        />
      )}
    </BadgeStage>
  );
};
