/*
 * Shows the member's 2025 badges as a row of small ones inside the shared status block, which
 * picks the badges and hands them to the render function. The year's own rules and texts travel
 * along as one `ChallengeYear` object.
 */
import type { StyleProp, ViewStyle } from "react-native";
import type { ChallengeYear } from "../rating/challengeStatus";
import { StatusBlock } from "../rating/StatusBlock";
import { ResponsiveBadgeGrid2025 } from "./ResponsiveBadgeGrid2025";

type Props = {
  custom?: StyleProp<ViewStyle>;
  /** The background colour behind the badges. */
  badgeMaskColor?: string;
};

export const year2025: ChallengeYear = {
  reviewBadge: "Hot Taker",
  after: "2024-01-01",
  doesNotQualify: "Books purchased before 2024 do not qualify for the reading challenge.",
};

/**
 * Given to the row as its press action, so that pressing a badge there has no effect of its own.
 */
const stay = () => {};

export const ChallengeStatus2025 = ({ custom, badgeMaskColor }: Props) => (
  <StatusBlock year={year2025} custom={custom}>
    {(badges) => (
      <ResponsiveBadgeGrid2025
        badges={badges}
        canJoin={false}
        badgePressAction={stay}
        badgeMaskColor={badgeMaskColor}
      />
    )}
  </StatusBlock>
);
