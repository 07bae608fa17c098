/*
 * Draws one plan as a card on the renewal screen: an optional strip with the renewal mark and
 * date, the title, the selling points and an optional "Select" button. The card holds no state.
 * The two flags work independently, so a card can show the renewal strip and still offer the
 * button. A press calls `select`, and the caller answers through `isChanging` and `isChosen`.
 */
import { StyleSheet, View } from "react-native";
import { formatDate } from "@/services/formatDate";
import type { Account } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { BulletList } from "@/ui/elements/listItems/BulletList";
import { Card } from "@/ui/elements/shared/Card";
import { H3, H6, P2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type PlanCardProps = {
  title: string;
  points: string[];
  renewalDate: Account["renewalDate"];
  /** The membership renews into a plan of this kind. */
  isRenewing: boolean;
  /** The member has chosen this plan already, so the card has no "Select" button. */
  isChosen: boolean;
  /**
   * Shows the button as loading. It has no effect on a chosen card, which has no button.
   */
  isChanging: boolean;
  select: () => void;
  /**
   * Sent as the click data of the "Select" button.
   */
  eventName: string;
};

export const PlanCard = ({
  title,
  points,
  renewalDate,
  isRenewing,
  isChosen,
  isChanging,
  select,
  eventName,
}: PlanCardProps) => {
  // An empty string here drops the "Renews" line below, while the "Renewal plan" mark stays.
  const day = formatDate(renewalDate, "UTC:mmmm dd, yyyy");
  return (
    <Card noShadow left={0} right={0} bottom={0} padding={20}>
      {isRenewing && (
        <View style={look.renewal}>
          <H6 custom={look.mark}>Renewal plan</H6>
          {day !== "" && <P2>{`Renews ${day}`}</P2>}
        </View>
      )}
      <H3 headingLevel={3} bottom={12}>
        {title}
      </H3>
      <BulletList>{points}</BulletList>
      {!isChosen && (
        <Button
          isFullWidth
          top={12}
          accessibilityLabel={`Select ${title}`}
          isLoading={isChanging}
          onPress={select}
          logClickData={{ eventName }}
        >
          Select
        </Button>
      )}
    </Card>
  );
};

const look = StyleSheet.create({
  renewal: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 12,
    marginBottom: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  mark: { color: ColorPalette.primary5 },
});
