/*
 * Renders the button that stands before a card's reactions, and the menu of reactions while it is
 * open. Whether it appears at all depends on the feature list in the store. The open state lives
 * here: the button flips it, while a press outside and the menu itself can only clear it through
 * `close`.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { findFeature } from "@/services/features/showAppFeature";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import { OutsideTouchHandler } from "@/ui/elements/shared/OutsidePressRoot";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ReactionMenu } from "./ReactionMenu";

/**
 * Opens the menu of reactions and closes it. The button counts as inside: a touch on it would else close the menu,
 * and the press that follows open it again.
 */
export const ButtonAddReaction = ({ cardId }: { cardId: number }) => {
  const features = useAppSelector(selectAppFeatures);
  const [isReactionsMenuVisible, setIsReactionsMenuVisible] = useState(false);
  // A feature missing from the list counts as inactive. This return has to stay below the hooks,
  // which must run in the same order on every render.
  if (findFeature(features, "DH Reactions")?.status !== "Active") return null;
  const close = () => setIsReactionsMenuVisible(false);
  return (
    <OutsideTouchHandler onOutsidePress={close} disabled={!isReactionsMenuVisible} style={look.aboveChips}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="reactionIcon"
        aria-expanded={isReactionsMenuVisible}
        hitSlop={{ top: 10, bottom: 10, left: 6, right: 6 }}
        onPress={() => setIsReactionsMenuVisible(!isReactionsMenuVisible)}
        style={look.button}
      >
        <SVGImage uri={`${settings.staticAssetHost}dynamicHome/Reactions/empty.svg`} width={20} height={20} />
      </TouchableOpacity>
      {isReactionsMenuVisible && <ReactionMenu cardId={cardId} close={close} />}
    </OutsideTouchHandler>
  );
};

/**
 * `zIndex` keeps the open menu above the reactions that follow in the row. The button measures 32
 * by 24, and its `hitSlop` widens the touch area to 32 + 6 + 6 = 44 by 24 + 10 + 10 = 44.
 */
const look = StyleSheet.create({
  aboveChips: { zIndex: 1 },
  button: {
    width: 32,
    height: 24,
    marginRight: 8,
    marginBottom: 16,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 12,
    backgroundColor: "#F4F6F8",
  },
});
