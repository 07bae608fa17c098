/*
 * Draws the member's 2024 badges under a rating. StatusBlock gets the year's settings and passes
 * the badges to the render function, which lays them out in centred rows of five, small and
 * without text or shadow.
 */
import type { StyleProp, ViewStyle } from "react-native";
import type { ChallengeYear } from "../rating/challengeStatus";
import { StatusBlock } from "../rating/StatusBlock";
import { ResponsiveBadgeGrid } from "./ResponsiveBadgeGrid";

export const year2024: ChallengeYear = {
  reviewBadge: "Write-up Wizard",
  after: "2023-01-01",
  doesNotQualify: "This rating and review does not qualify for the reading challenge.",
};

/**
 * An empty press action, so the grid's badges have nothing to run here.
 */
const stay = () => {};

export const ChallengeStatus = ({ custom }: { custom?: StyleProp<ViewStyle> }) => (
  <StatusBlock year={year2024} custom={custom}>
    {(badges) => (
      <ResponsiveBadgeGrid
        badges={badges}
        canJoin={false}
        isNameSingleLine
        showBadgeText={false}
        hasShadow={false}
        badgeWidth={48}
        badgeHeight={48}
        badgePressAction={stay}
        justifyContent="center"
        columnGap={12}
        numColumns={5}
      />
    )}
  </StatusBlock>
);
