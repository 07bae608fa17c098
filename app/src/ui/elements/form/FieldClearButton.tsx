import { Pressable, StyleSheet, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type FieldClearButtonProps = {
  action: () => void;
  logClickData?: string;
  /**
   * -1 if the button disappears when the field loses the focus. Otherwise the focus would move to the button and be
   * lost with it.
   */
  tabIndex?: 0 | -1;
  /** For a field that shares its row, where the text needs the room. */
  isNarrow?: boolean;
};

export const FieldClearButton = ({ action, logClickData, tabIndex, isNarrow }: FieldClearButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Clear text"
    tabIndex={tabIndex}
    onPress={() => {
      action();
      if (logClickData) logEvent(logClickData, {});
    }}
    style={({ pressed }) => [styles.area, isNarrow && styles.narrow, pressed && styles.pressed]}
  >
    <View style={styles.circle}>
      <CloseX size={6} color={ColorPalette.white} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  area: { flex: 1, position: "relative", alignItems: "center", justifyContent: "center", padding: 16 },
  narrow: { paddingHorizontal: 8 },
  pressed: { opacity: 0.98 },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    backgroundColor: ColorPalette.gray3,
    alignItems: "center",
    justifyContent: "center",
  },
});
