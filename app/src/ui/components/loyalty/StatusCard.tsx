/*
 * Provides the loyalty card in two layers. StatusBands draws the frame with the tier, the progress
 * bar and the joining year, and takes the text above the bar as children; StatusCard fills that
 * place with a plain box count. Both read the same account from useAccount, so the text and the
 * bar rest on the same number.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { formatDate } from "@/services/formatDate";
import { Card } from "@/ui/elements/shared/Card";
import { Label2, Label3, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { RelationshipStatusBar } from "./RelationshipStatusBar";

/** Shows the member's loyalty tier and how many boxes they have shipped. */
export const StatusCard = () => {
  // Without an account or loyalty stats the count is 0, which reads "0 Boxes shipped". Only
  // exactly 1 takes the singular.
  const boxes = useAccount().account?.loyaltyStats?.boxes ?? 0;
  return (
    <StatusBands>
      <Label2>{`${boxes} ${boxes === 1 ? "Box" : "Boxes"} shipped`}</Label2>
    </StatusBands>
  );
};

type StatusBandsProps = {
  /** The text above the progress bar. */
  children: ReactNode;
  /**
   * If left out, undefined is passed down and the default of RelationshipStatusBar applies.
   */
  animationDelay?: number;
};

/** The card's layout, which the welcome animation of a new tier uses too. */
export const StatusBands = ({ children, animationDelay }: StatusBandsProps) => {
  const { account } = useAccount();
  const { loyaltyTier, boxes } = account?.loyaltyStats ?? {};
  // Other tiers, such as "New Member", and a missing tier get the heading without a name.
  const isNamedTier = loyaltyTier === "Friend" || loyaltyTier === "BFF";
  return (
    <Card noShadow bottom={0} left={0} right={0} custom={look.card}>
      <View style={look.band}>
        <P1>{isNamedTier ? `Relationship Status: ${loyaltyTier}` : "Relationship Status"}</P1>
      </View>
      <View style={look.body}>
        {children}
        <RelationshipStatusBar boxesShipped={boxes ?? 0} animationDelay={animationDelay} />
      </View>
      <View style={look.band}>
        <Label3>{`MEMBER SINCE ${formatDate(account?.enrollCycle?.startDate, "yyyy")}`}</Label3>
      </View>
    </Card>
  );
};

/**
 * The bands have the same colour as the card's border, so the two run into each other around the
 * body.
 */
const look = StyleSheet.create({
  card: { width: "100%", borderRadius: 12, borderColor: ColorPalette.offWhiteBrand },
  band: {
    alignItems: "center",
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: ColorPalette.offWhiteBrand,
  },
  body: { alignItems: "center", gap: 16, paddingVertical: 24, paddingHorizontal: 20 },
});
