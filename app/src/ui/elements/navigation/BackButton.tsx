/*
 * Draws the header's back arrow in the style shared by the header buttons; the caller supplies the
 * colour for light or dark headers and decides where a press leads.
 */
import { Pressable } from "react-native";
import Svg, { Path } from "react-native-svg";
import { headerButton } from "./headerButton";

type BackButtonProps = { color: string; onPress: () => void };

export const BackButton = ({ color, onPress }: BackButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Back arrow in circle"
    onPress={onPress}
    style={headerButton}
  >
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Path
        d="M20 12H4.5M11 5l-7 7 7 7"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  </Pressable>
);
