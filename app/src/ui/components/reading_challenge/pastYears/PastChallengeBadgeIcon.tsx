import type { ReactNode } from "react";
import { View } from "react-native";
import type { ReadingChallengeStats } from "@/types";
import { DonutChart } from "@/ui/elements/shared/progress/DonutChart";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BadgeStage } from "../artwork/BadgeStage";
import { Flames } from "../artwork/Flames";
import { Stars } from "../artwork/Stars";
import { useArtwork } from "../artwork/useArtwork";
import { flameBurst, starBurst, useCelebration } from "../artwork/useCelebration";
import { circumference, shareOf, useRing } from "../artwork/useRing";
import { useDiscColor } from "./useDiscColor";

interface Props {
  readingChallengeStats: ReadingChallengeStats;
  isHeader?: boolean;
  year?: number | string;
  width?: number;
  height?: number;
  marginBottom?: number;
}

/** Badges whose ring is a `DonutChart`, with its colours for a badge in progress and a complete one. */
const rings = new Map([
  ["book boss", { open: "#93CCE5", complete: "#E1F0FC" }],
  ["shelf slayer", { open: "#F7E79F", complete: "#F4EAC3" }],
]);

/** From 2022 on the badges of a year are animated one after the other: milliseconds by the exact name. */
const delays = new Map([
  ["Debut darling", 600],
  ["Page pusher", 1200],
  ["Shelf slayer", 1600],
]);

export const PastChallengeBadgeIcon = ({
  readingChallengeStats,
  isHeader = false,
  year: givenYear,
  width = 80,
  height = 80,
  marginBottom = 10,
}: Props) => {
  const { current, completed, designMetaData } = readingChallengeStats;
  const { challengeName = "", colorBg } = designMetaData ?? {};
  // A string when it comes from a record's key.
  const year = Number(givenYear) || undefined;
  const waits = year && year >= 2022 && !isHeader;
  const artwork = useArtwork("pastYears");
  const { graphAnimate, isComplete } = useRing(readingChallengeStats, {
    hasArrived: Boolean(artwork),
    delay: waits ? (delays.get(challengeName) ?? 200) : 0,
    isAtOnce: isHeader,
  });
  const isAflame = challengeName === "Shelf slayer";
  const { celebration, justCompleted } = useCelebration(readingChallengeStats, {
    isComplete,
    burst: isAflame ? flameBurst : starBurst,
    isHeader,
  });
  const interpolatedColor = useDiscColor({ colorBg, isComplete, isFading: justCompleted });

  const name = challengeName.toLowerCase();
  const Drawing = artwork?.get(name);
  const ring = rings.get(name);
  const drawing = Drawing && (
    <Drawing
      hasAchieved={current}
      isComplete={name === "shelf slayer" ? Boolean(completed) : isComplete}
      {...{ interpolatedColor, graphAnimate, circumference, year }}
    />
  );
  return (
    <BadgeStage
      {...{ isHeader, width, height, marginBottom, celebration }}
      // The flames are visible at rest too: without the drawing nothing would cover them.
      overlay={isAflame ? Drawing && <Flames isHeader={isHeader} /> : <Stars />}
    >
      {ring ? (
        <RingedBadge
          radius={width / 2}
          share={shareOf(readingChallengeStats)}
          color={isComplete ? ring.complete : ring.open}
        >
          {drawing}
        </RingedBadge>
      ) : (
        drawing
      )}
    </BadgeStage>
  );
};

type RingProps = { radius: number; share: number; color: string; children: ReactNode };

const RingedBadge = ({ radius, share, color, children }: RingProps) => (
  <View style={{ flexDirection: "row", alignItems: "center" }}>
    <DonutChart
      radius={radius}
      percentComplete={share}
      right={6}
      strokeWidth={7}
      color={color}
      ringBgColor={ColorPalette.rcIncompleteBars}
    >
      {/* Without this box a browser would paint the drawing under the ring. */}
      <View style={{ width: "100%", height: "100%" }}>{children}</View>
    </DonutChart>
  </View>
);
