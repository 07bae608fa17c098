import { TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { atEnter } from "@/ui/elements/text/textPress";

type Props = Omit<TouchableOpacityProps, "accessibilityRole" | "role">;

/** A box that leads somewhere. For a run of text there is `Link`. */
export const PressableLink = (props: Props) => {
  const { onPress, disabled } = props;
  // Not `onKeyDown`, which `TouchableOpacity` replaces with a handler of its own.
  const keyboard = onPress && !disabled && { onKeyDownCapture: atEnter(onPress) };
  // biome-ignore lint/plugin: this is the link that the rule sends everybody to
  return <TouchableOpacity {...keyboard} {...props} accessibilityRole="link" />;
};
