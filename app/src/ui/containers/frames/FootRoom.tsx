import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { use } from "react";
import { View } from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { useBannerTop } from "@/ui/containers/banners/footHeights";
import { useFootEdge } from "@/ui/useFootEdge";

const PLAYER_HEIGHT = 64;

/** How much of a page's foot lies under the small player, a banner and the phone's own buttons. */
export const useCoveredFoot = () => {
  const endsAboveBar = Boolean(use(BottomTabBarHeightContext));
  const edge = useFootEdge(0);
  // Without a tab bar the player keeps this distance from the screen's edge.
  const player = PLAYER_HEIGHT + useFootEdge(20);
  return Math.max(usePlayer().currentPlaylist ? player : 0, useBannerTop(), endsAboveBar ? 0 : edge);
};

/**
 * Space at the end of a page, so that its last line can be scrolled clear of the player, a banner and the phone's
 * buttons.
 */
export const FootRoom = () => {
  const height = useCoveredFoot();
  return height > 0 && <View testID="footRoom" style={{ height }} />;
};
