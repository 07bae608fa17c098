import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { countryPlanPrice } from "@/services/catalogue/prices";
import type { Plan } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { H2, Label2, P2AltBold } from "@/ui/elements/text";
import type { LogClickData } from "@/ui/logClickData";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type JoinPlanSelectButtonProps = {
  plan: Plan;
  action: (plan: Plan) => void;
  /** The country whose price is shown; the device's country when absent. */
  countryCode?: string | null;
  /** The monthly price that the savings are compared with. */
  lowestPlanMonthlyPrice?: number;
  width?: ViewStyle["maxWidth"];
  custom?: StyleProp<ViewStyle>;
  onLongPress?: () => void;
  logClickData?: LogClickData;
};

/** Whole dollars that a year saves against the shortest plan; 0 for every other plan. */
export const yearlySavings = (cycles: number, price: number, monthlyPrice: number) =>
  cycles === 12 ? Math.max(0, Math.ceil((monthlyPrice - price / cycles) * cycles)) : 0;

/** A plan as a card, which can be pressed anywhere. */
export const JoinPlanSelectButton = ({
  plan,
  action,
  countryCode,
  lowestPlanMonthlyPrice = 0,
  width,
  custom,
  onLongPress,
  logClickData,
}: JoinPlanSelectButtonProps) => {
  const { countryHeader } = useRegion();
  const price = countryPlanPrice(plan, countryCode || countryHeader) ?? 0;
  const savings = yearlySavings(plan.cycles, price, lowestPlanMonthlyPrice);
  const choose = () => action(plan);
  return (
    // The button inside is the one control for the keyboard and for screen readers.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={choose}
      onLongPress={onLongPress}
      style={[look.card, { maxWidth: width }, custom]}
    >
      {plan.cycles ? (
        <View style={look.bar}>
          <Label2 center headingLevel={3} custom={look.barText}>{`${plan.cycles} months`}</Label2>
        </View>
      ) : null}
      <View style={look.body}>
        <H2 center>{`$${price}`}</H2>
        {savings > 0 && <P2AltBold center custom={look.savings}>{`SAVE $${savings}! BEST DEAL`}</P2AltBold>}
        <Button
          isFullWidth
          top={16}
          accessibilityLabel={plan.cycles ? `${plan.cycles} Month Plan` : undefined}
          onPress={choose}
          logClickData={logClickData}
        >
          Choose plan
        </Button>
      </View>
    </Pressable>
  );
};

const look = StyleSheet.create({
  card: {
    width: "100%",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
  },
  bar: { paddingVertical: 8, backgroundColor: ColorPalette.primary5 },
  barText: { color: ColorPalette.white },
  body: { padding: 20 },
  savings: { color: ColorPalette.primary5 },
});
