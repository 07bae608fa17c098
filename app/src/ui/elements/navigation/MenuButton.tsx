/*
 * Wraps the menu icon in the shared header button style and leaves the press, such as opening the
 * drawer, to its caller.
 */
import { Pressable } from "react-native";
import { headerButton } from "./headerButton";
import { MenuIcon } from "./MenuIcon";

type MenuButtonProps = { color: string; onPress: () => void };

export const MenuButton = ({ color, onPress }: MenuButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="HamburgerMenu"
    onPress={onPress}
    style={headerButton}
  >
    <MenuIcon color={color} />
  </Pressable>
);
