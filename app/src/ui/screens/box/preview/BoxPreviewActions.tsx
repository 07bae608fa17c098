/*
 * Turns the facts about a member and the box into a row of buttons. `boxActions` decides which
 * actions there are, and `press` carries one out: it either switches to the cart or navigates to a
 * screen. The exported wrapper adds the variant of experiment 159, which the rules need as one
 * more fact.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { Button } from "@/ui/elements/form/Button";
import { type BoxAction, type BoxActionFacts, boxActions } from "./previewRules";

export type SwitchContent = (content: "boxCart") => void;

type BoxPreviewActionsProps = BoxActionFacts & { switchContent: SwitchContent };

const BoxPreviewActions = ({ switchContent, ...facts }: BoxPreviewActionsProps) => {
  const { navigate } = useAppNavigation();

  // The cart is content of the same page, so it is reached through `switchContent` and not by
  // navigation. The early return also narrows `goesTo` to a stack and a screen for the lines
  // below.
  const press = ({ goesTo, event }: BoxAction) => {
    if (goesTo === "cart") {
      switchContent("boxCart");
      void analyticsService.beginCheckout();
      return;
    }
    navigate(goesTo.stack, { screen: goesTo.screen, params: goesTo.params ?? {} });
    if (event) logEvent(event);
  };

  // The text doubles as the key, so two actions in one row need different texts.
  return (
    <View style={look.row}>
      {boxActions(facts).map((action) => (
        <View key={action.text} style={look.button}>
          <Button
            isFullWidth
            custom={look.fill}
            style={action.isSecondary ? "secondary" : "primary"}
            onPress={() => press(action)}
          >
            {action.text}
          </Button>
        </View>
      ))}
    </View>
  );
};

/** What a member can do with the box as it stands. */
export const BoxPreviewActionsExp159 = (props: Omit<BoxPreviewActionsProps, "exp159">) => (
  <VariantLoader experimentId={159}>
    <Variant>{({ variant }) => <BoxPreviewActions {...props} exp159={variant} />}</Variant>
  </VariantLoader>
);

const look = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  button: { flex: 1 },
  // If one label wraps, both buttons get the same height.
  fill: { flexGrow: 1 },
});
