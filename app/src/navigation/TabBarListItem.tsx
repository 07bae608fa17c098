import { cloneElement, type ReactElement } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import type { TabMarkProps } from "@/ui/elements/icons/TabMark";
import { P4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  label: string;
  /** The tab's icon. */
  children: ReactElement<TabMarkProps & { bottom?: number }>;
  isSelected: boolean;
  isDisabled: boolean;
  onPress: () => void;
  onLongPress?: () => void;
};

/** How far a phone's text setting may enlarge a label that has no room to grow into. */
const maxFontSizeMultiplier = 1.2;

export const TabBarListItem = ({ label, children, isSelected, isDisabled, onPress, onLongPress }: Props) => {
  const color = isSelected ? ColorPalette.primary5 : isDisabled ? ColorPalette.gray4 : undefined;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      onLongPress={onLongPress}
      hitSlop={6}
      style={look.item}
    >
      {cloneElement(children, { isActive: isSelected, isDisabled, bottom: 2 })}
      <P4
        center
        custom={[look.label, color !== undefined && { color }]}
        truncationOptions={{ numberOfLines: 1, maxFontSizeMultiplier }}
      >
        {label}
      </P4>
    </TouchableOpacity>
  );
};

const look = StyleSheet.create({
  item: { width: 51, height: 39, alignItems: "center", justifyContent: "flex-end" },
  // Wider than the item: "September" and "Community" keep their last letters.
  label: { width: 64, maxWidth: 64, flexShrink: 0 },
});
