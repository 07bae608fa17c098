/*
 * Draws one button for each entry of `views` and marks the one that matches `activeView`. It keeps
 * no state: a press hands the button's type to `toggleAction`, and the mark moves only when the
 * parent passes a new `activeView`.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { toggled } from "@/platform/toggled";
import { IconGrid, IconList } from "@/ui/elements/icons/ViewIcons";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type ViewType = "list" | "grid";

type ViewTypeToggleProps = {
  /**
   * Also called when the pressed view is the active one already.
   */
  toggleAction: (view: ViewType) => void;
  activeView: ViewType;
  custom?: StyleProp<ViewStyle>;
};

/**
 * `as const` keeps the types as the literals "list" and "grid", which `toggleAction` requires. The
 * order here is the order on screen.
 */
const views = [
  { type: "list", label: "List", Icon: IconList },
  { type: "grid", label: "Grid", Icon: IconGrid },
] as const;

/** Shows books as rows with their texts, or as covers alone. */
export const ViewTypeToggle = ({ toggleAction, activeView, custom }: ViewTypeToggleProps) => (
  <View style={[styles.row, custom]}>
    {views.map(({ type, label, Icon }) => (
      <Pressable
        key={type}
        accessibilityRole="button"
        accessibilityLabel={label}
        {...toggled(type === activeView)}
        onPress={() => toggleAction(type)}
        style={styles.button}
      >
        <Icon isActive={type === activeView} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "flex-end",
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
