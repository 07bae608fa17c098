import { Pressable } from "react-native";
import { CloseX } from "@/ui/elements/icons/CloseX";

/** Gives the cross the weight of the header's other controls, on the grid of the icon set. */
const LINE = 58;

type CloseButtonProps = { onPress?: () => void; color?: string; size?: number };

export const CloseButton = ({ onPress, color, size = 24 }: CloseButtonProps) => {
  // Small crosses still get a whole fingertip of room.
  const room = Math.max(0, (44 - size) / 2);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      onPress={onPress}
      style={{
        width: size + 2 * room,
        height: size + 2 * room,
        margin: -room,
        alignItems: "center",
        justifyContent: "center",
        outlineOffset: -2,
      }}
    >
      <CloseX color={color} size={size - 2} strokeSize={LINE / size} />
    </Pressable>
  );
};
