import { Pressable } from "react-native";
import { CloseX } from "@/ui/elements/icons/CloseX";

/** Makes the cross as bold as the header's other icons at any size. */
const LINE = 58;

type CloseButtonProps = { onPress?: () => void; color?: string; size?: number };

export const CloseButton = ({ onPress, color, size = 24 }: CloseButtonProps) => {
  // Small crosses still get a touch area of 44 by 44.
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
