/*
 * Draws a table with a row per benefit and a column each for Friend and BFF, and a button whose
 * text and action come from the parent. A row names only the lowest tier that has its benefit; the
 * columns table works out which hearts follow from that. The button's action runs through useBusy,
 * which supplies its loading state, and a failure ends in the log.
 */
import { StyleSheet, View } from "react-native";
import { boxesTo } from "@/services/account/tiers";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import type { LoyaltyTier } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Card } from "@/ui/elements/shared/Card";
import { H6Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { RelationshipTierHeartCircle } from "./RelationshipTierHeartCircle";

export interface ComparisonRow {
  /**
   * Also serves as the row's React key, so two rows mustn't have the same text.
   */
  benefit: string;
  /** The lowest tier that has the benefit. */
  tier: LoyaltyTier;
}

type TierComparisonCardProps = {
  tierComparisonDetailData: ComparisonRow[];
  /**
   * The action may return a promise. The press handler then waits for it to settle.
   */
  cta: { text: string; action: () => void | Promise<void> };
};

/**
 * has lists the row tiers that earn a heart in the column. A "Friend" row gets hearts in both
 * columns, a "BFF" row only in the second, and a row with another tier gets none.
 */
const columns = [
  { tier: "Friend", boxes: `(${boxesTo.Friend} boxes)`, has: ["Friend"] },
  { tier: "BFF", boxes: `(${boxesTo.BFF} boxes)`, has: ["Friend", "BFF"] },
] as const;

/** Compares the benefits of the Friend and BFF tiers, with one button below. */
export const TierComparisonCard = ({ tierComparisonDetailData, cta }: TierComparisonCardProps) => {
  const { isBusy, run } = useBusy();
  // Failures are caught here, so run gets a promise that resolves even when the action fails.
  const press = async () => {
    try {
      // Awaiting inside the try catches a rejected promise as well as an error thrown directly.
      // Without await, a rejection would slip past the catch.
      await cta.action();
    } catch (e) {
      // The member sees no message for this, so an action that needs one has to show it itself.
      logger.warn("TCL: TierComparisonCard -> e", e);
    }
  };
  return (
    <Card bottom={0} left={0} right={0} padding={20} custom={look.card}>
      <View style={[look.columns, look.head]}>
        {columns.map(({ tier, boxes }) => (
          <View key={tier} style={look.column}>
            <H6Alt center>{tier}</H6Alt>
            <H6Alt center>{boxes}</H6Alt>
          </View>
        ))}
      </View>
      {tierComparisonDetailData.map(({ benefit, tier: first }) => (
        <View key={benefit} style={look.row}>
          <View style={look.benefit}>
            <P2Alt>{benefit}</P2Alt>
          </View>
          <View style={look.columns}>
            {columns.map(({ tier, has }) => (
              <View key={tier} style={look.column}>
                {has.some((name) => name === first) ? (
                  <View accessible accessibilityRole="image" accessibilityLabel={tier}>
                    <RelationshipTierHeartCircle loyaltyTier={tier} size={24} />
                  </View>
                ) : null}
              </View>
            ))}
          </View>
        </View>
      ))}
      <View style={look.foot}>
        <Button
          isFullWidth
          isLoading={isBusy}
          accessibilityLabel="tierComparisonCard-button"
          onPress={() => run(press)}
        >
          {cta.text}
        </Button>
      </View>
    </Card>
  );
};

/**
 * Shared by the rows and the foot, so the line above the button matches those between the
 * benefits.
 */
const rule = { borderTopWidth: 1, borderTopColor: ColorPalette.gray2 };

/**
 * The heading and each row use the same column block, 136 wide and set against the right edge.
 * That keeps the tier names above their hearts, whatever the length of the benefit.
 */
const look = StyleSheet.create({
  card: { alignSelf: "stretch", flexGrow: 0 },
  head: { alignSelf: "flex-end", marginBottom: 12 },
  row: {
    ...rule,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingVertical: 12,
  },
  benefit: { flexShrink: 1, maxWidth: 143 },
  columns: { flexDirection: "row", width: 136 },
  column: { flex: 1, alignItems: "center", minWidth: 24 },
  foot: { ...rule, paddingTop: 20 },
});
