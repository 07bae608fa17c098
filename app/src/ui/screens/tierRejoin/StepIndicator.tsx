/*
 * Lays out the steps in a row and derives the state of each from its position relative to the
 * active one. Earlier steps become links, the active one is coloured, and later ones stay plain
 * text. It keeps no state: the page passes `activeStep`, and a press only navigates.
 */
import { StyleSheet, View } from "react-native";
import type { RouteName } from "@/navigation/routeNames";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Check } from "@/ui/elements/icons/Check";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Step {
  /**
   * Serves as the label, as the value compared with `activeStep` and as the React key, so it must
   * be unique within a flow.
   */
  step: string;
  path: RouteName;
}

type StepIndicatorProps = {
  steps: Step[];
  activeStep: string;
  /** Numbers the steps, and ticks those that are done. */
  ordered?: boolean;
};

/** The steps of a flow, with the current one highlighted. A step that is done links to its page. */
export const StepIndicator = ({ steps, activeStep, ordered = false }: StepIndicatorProps) => {
  const { navigate } = useAppNavigation();
  // An unknown name, such as the empty string that BFFRejoinWrapper passes by default, gives -1.
  // Then no step is done or highlighted, and none is a link.
  const active = steps.findIndex(({ step }) => step === activeStep);
  return (
    <View style={look.row}>
      {steps.map(({ step, path }, index) => {
        // With "Billing" active, `active` is 1: "Shipping" at index 0 is done and shows a tick
        // without its number, followed by "2. Billing" in the primary colour.
        const isDone = index < active;
        const color = index === active ? ColorPalette.primary5 : ColorPalette.black;
        const name = (
          <View style={look.step}>
            {ordered && isDone && <Check color={ColorPalette.black} />}
            <P2Alt custom={{ color }}>{ordered && !isDone ? `${index + 1}. ${step}` : step}</P2Alt>
          </View>
        );
        return (
          <View key={step} style={look.step}>
            {index > 0 && <View style={look.dash} />}
            {isDone ? (
              <PressableLink accessibilityLabel={step} hitSlop={12} onPress={() => navigate(path)}>
                {name}
              </PressableLink>
            ) : (
              name
            )}
          </View>
        );
      })}
    </View>
  );
};

const look = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minWidth: 260,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 24,
  },
  step: { flexDirection: "row", alignItems: "center", gap: 8 },
  dash: { width: 16, height: 1, backgroundColor: ColorPalette.gray4 },
});
