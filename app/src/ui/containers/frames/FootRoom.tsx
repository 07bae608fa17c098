import { View } from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { useBannerTop } from "@/ui/containers/banners/footHeights";

/** With the edge under it that a page without a tab bar has. */
const PLAYER_HEIGHT = 84;

/** How much of a page's foot lies under the small player and a banner. */
export const useCoveredFoot = () => {
  const player = usePlayer().currentPlaylist ? PLAYER_HEIGHT : 0;
  return Math.max(player, useBannerTop());
};

/** The free end of a page: its last line can be scrolled out from under what covers it. */
export const FootRoom = () => {
  const height = useCoveredFoot();
  return height > 0 && <View testID="footRoom" style={{ height }} />;
};
