/*
 * Draws the box outline and, over its corner, a badge with the item count read from the store. The
 * count comes from the store rather than a prop, so the buttons that use the icon need not pass
 * it.
 */
import { StyleSheet, Text, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useAppSelector } from "@/store";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type BoxNavIconProps = { darkMode?: boolean; disabled?: boolean };

/** The box with the number of items in it. */
export const BoxNavIcon = ({ darkMode = false, disabled = false }: BoxNavIconProps) => {
  // A box that is not there yet counts as 0, which hides the badge.
  const count = useAppSelector((state) => state.box?.items?.length ?? 0);
  // Disabled wins over dark mode: with both set the outline is gray2.
  const color = disabled ? ColorPalette.gray2 : darkMode ? ColorPalette.offWhite1 : ColorPalette.black;
  return (
    <View accessible accessibilityLabel="BoxNavIcon">
      <Svg width={24} height={24} viewBox="4 4 21 21" fill="none">
        <Path
          d="M6.2 11.2h16.6v10.1a1.2 1.2 0 0 1-1.2 1.2H7.4a1.2 1.2 0 0 1-1.2-1.2zM6.2 11.2l2.2-4.4a1.2 1.2 0 0 1 1.1-.7h10a1.2 1.2 0 0 1 1.1.7l2.2 4.4M14.5 6.1v5.1M12 15h5"
          stroke={color}
          strokeWidth={1.7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      {count > 0 && (
        <View style={[styles.badge, disabled && styles.badgeDisabled]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  );
};

/**
 * The minimum width of 17 with a radius of 8.5 makes a circle for one digit; a number wider than
 * that stretches it.
 */
const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: -7,
    right: -7,
    minWidth: 17,
    height: 17,
    borderRadius: 8.5,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.blue,
  },
  badgeDisabled: { backgroundColor: ColorPalette.gray2 },
  count: {
    fontFamily: "FoldGrotesquePro-Medium",
    fontSize: 12,
    lineHeight: 16,
    color: ColorPalette.black,
  },
});
