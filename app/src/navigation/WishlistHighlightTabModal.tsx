/*
 * Shows a one-time hint bubble that points down at a tab. Whether it exists at all depends on the
 * account's active messages and an empty wishlist; whether it is visible depends on local state
 * and on `quickHide` from the tab bar. Closing acts on both levels: the local flag hides it at
 * once, and the account is told that the message was seen.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { H6, H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The message is looked up by name but marked as seen by this number, so both must mean the same
 * message. Otherwise closing would leave the looked-up one active.
 */
const messageId = 24;

/**
 * Introduces the to-be-read list above its tab. Closing marks the message as seen, which removes it from the account.
 * Until then the bubble stays mounted, transparent, and lets touches through.
 */
export const WishlistHighlightTabModal = ({ quickHide }: { quickHide: boolean }) => {
  const { getActiveMessageByName, markMessageAsSeen } = useAccount();
  // A wishlist that has not been loaded counts as empty here, just like one without items.
  const hasBooks = useAppSelector((state) => Boolean(state.wishlist.wishlistItems?.length));
  const [isClosed, setIsClosed] = useState(false);
  if (hasBooks || !getActiveMessageByName("Wishlist highlight")) return null;

  // `quickHide` only hides the bubble. The message stays active, so the hint can come back when
  // the tab bar is mounted anew.
  const isHidden = isClosed || quickHide;
  const close = () => {
    // Set before the account is told, and not undone afterwards, so the bubble disappears without
    // waiting for `markMessageAsSeen`.
    setIsClosed(true);
    void markMessageAsSeen(messageId);
  };
  return (
    <View
      pointerEvents={isHidden ? "none" : "auto"}
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={isHidden ? "no-hide-descendants" : "auto"}
      style={[look.bubble, isHidden && look.hidden]}
    >
      <H6 custom={look.text}>Introducing TBR!</H6>
      <H6Alt custom={look.text}>Add books to your To be read list to save them for future boxes.</H6Alt>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={close}
        hitSlop={17}
        style={look.close}
      >
        <CloseX color={ColorPalette.white} size={10} />
      </TouchableOpacity>
      <View style={look.pointer}>
        <Svg width={16.854} height={17.025}>
          <Path d="M0 0H16.854L8.135 17.025Z" fill={ColorPalette.black} />
        </Svg>
      </View>
    </View>
  );
};

/**
 * The close icon takes 12 + 10 = 22 from the right edge, so a right padding of 32 keeps the text
 * 10 clear of it. The pointer hangs 17 below the bubble, which is the height of its triangle.
 * `hidden` must follow `bubble` in the style list to override the opacity of 0.8.
 */
const look = StyleSheet.create({
  bubble: {
    position: "absolute",
    top: -100,
    left: 30,
    right: 30,
    padding: 12,
    paddingRight: 32,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorPalette.primary5,
    backgroundColor: ColorPalette.black,
    opacity: 0.8,
  },
  hidden: { opacity: 0 },
  text: { color: ColorPalette.white },
  close: { position: "absolute", top: 12, right: 12 },
  pointer: { position: "absolute", left: 0, right: 0, bottom: -17, alignItems: "center" },
});
