/*
 * Shows a bubble about the reading challenge above the tab bar, with a pointer towards one tab. It
 * holds no state of its own: the account's messages decide whether it appears, and the close
 * button marks the message as seen there.
 */
import { StyleSheet, Text, TouchableOpacity, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The bubble is shown by the message's name but closed by this id. Both must belong to the same
 * message, or closing would mark another one and leave the bubble open.
 */
const messageId = 20;

/**
 * Points to the bookshelf's tab from above, until the member closes it. `tabPosition` goes from 0, the first tab, to 1,
 * the last.
 */
export const BookshelfHighlightModal = ({ tabPosition }: { tabPosition: number }) => {
  const { getActiveMessageByName, markMessageAsSeen } = useAccount();
  if (!getActiveMessageByName("Bookshelf Highlight")) return null;
  return (
    <View style={look.bubble}>
      <SVGImage uri={`${settings.staticAssetHost}Readicons/Quirky.svg`} width="45px" height="45px" />
      <Text style={look.text}>
        <Text style={look.medium}>New to your bookshelf: </Text>
        Check out our 2020 reading challenge!
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={17}
        onPress={() => void markMessageAsSeen(messageId)}
        style={look.close}
      >
        <CloseX color={ColorPalette.white} size={10} />
      </TouchableOpacity>
      <View style={look.tabs}>
        <View style={[look.pointer, { left: `${100 * tabPosition}%` }]}>
          <Svg width={16.854} height={17.025}>
            <Path d="M0 0H16.854L8.427 17.025Z" fill={ColorPalette.primary5} />
          </Svg>
        </View>
      </View>
    </View>
  );
};

/**
 * The pointer's `left` is a share of the width of `tabs`, and its margin is half of its own
 * 16.854, which centres it. With `tabs` 300 wide and a position of 0.5, it spans 141.573 to
 * 158.427. It hangs 17.025 below the bubble, within the margin of 20.
 */
const look = StyleSheet.create({
  bubble: {
    position: "absolute",
    bottom: "100%",
    left: 40,
    right: 8,
    marginBottom: 20,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    paddingRight: 36,
    borderRadius: 12,
    backgroundColor: ColorPalette.primary5,
  },
  text: {
    flex: 1,
    fontFamily: "FoldGrotesquePro-Regular",
    fontSize: 14,
    lineHeight: 24,
    color: ColorPalette.white,
  },
  medium: { fontFamily: "FoldGrotesquePro-Medium" },
  close: { position: "absolute", top: 12, right: 12 },
  // From the middle of the first tab to that of the last.
  tabs: { position: "absolute", left: 5.5, right: 37.5, bottom: 0 },
  pointer: { position: "absolute", top: 0, marginLeft: -8.427 },
});
