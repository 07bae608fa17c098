/*
 * Floats the late-loaded audio player above whatever occupies the foot of the screen, and fades it
 * out and in as the drawer opens and closes.
 */
import { useDrawerStatus } from "@react-navigation/drawer";
import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { latePart } from "@/navigation/latePart";
import { nativeDriver } from "@/platform/nativeDriver";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { useActionBarHeight, useTabBarHeight } from "@/ui/containers/banners/footHeights";
import { useFootEdge } from "@/ui/useFootEdge";

export const AudioPlayer = latePart(
  async () => (await import("@/ui/components/audio-books/AudioPlayer")).AudioPlayer,
);

/** Holds the one audio player over all screens, clear of the tab bar, a tray or a bar of actions, while the menu is closed. */
export const PlayerLayer = () => {
  const tabBar = useTabBarHeight();
  const edge = useFootEdge(20);
  const actionBar = useActionBarHeight();
  const hasPlaylist = usePlayer().currentPlaylist !== null;
  const isMenuOpen = useDrawerStatus() === "open";
  // The initializer runs once, so every render animates the same value.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isMenuOpen ? 0 : 1,
      duration: 100,
      useNativeDriver: nativeDriver,
    }).start();
  }, [isMenuOpen, opacity]);

  // The first height that isn't 0 wins; they are not added up. With no action bar and a tab bar of
  // 50, the layer sits at 50.
  const bottom = actionBar || tabBar || edge;
  // At opacity 0 a view still takes touches, hence "none" while the menu is open.
  return (
    <Animated.View
      pointerEvents={isMenuOpen ? "none" : "box-none"}
      style={[styles.layer, { bottom, opacity }]}
    >
      {hasPlaylist && <AudioPlayer />}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ layer: { position: "absolute", left: 0, right: 0 } });
