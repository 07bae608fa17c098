import { View } from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { useBannerTop } from "@/ui/containers/banners/footHeights";

/** With the edge under it that a page without a tab bar has. */
const PLAYER_HEIGHT = 84;

/** The free end of a page: its last line can be scrolled out from under the small player and a banner. */
export const FootRoom = () => {
  const player = usePlayer().currentPlaylist ? PLAYER_HEIGHT : 0;
  const height = Math.max(player, useBannerTop());
  return height > 0 && <View testID="footRoom" style={{ height }} />;
};
