/*
 * Draws a raised card with a row of tiles and logs each time one is opened. A normal tile is a
 * button that logs and then hands its action to the caller, which opens the drawer. The device
 * tile holds a button that handles its own press, so it logs through `onOpen` and calls no
 * `action`. Which tiles there are, their order and their highlight are up to the caller.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { AudioRouteButton } from "@/platform/audioRoute";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Playlist } from "@/types";
import { ChaptersIcon } from "@/ui/elements/icons/ChaptersIcon";
import { SleepIcon } from "@/ui/elements/icons/SleepIcon";
import { H5Alt, P4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

export type DrawerAction = "speedSelect" | "chapterSelect" | "sleepSelect";

/** This tile contains the system's own button, which opens the system's list of devices instead of a drawer. */
const DEVICE = "deviceSelect";

export interface Tile {
  /** A text, or the name of a drawing. */
  icon: string;
  /**
   * `text` prints `icon` as it is; `svg` looks it up among the drawings.
   */
  iconType: "text" | "svg";
  /** The label under it. */
  dek: string;
  /** The drawer that it opens, if it opens one. */
  action: DrawerAction | typeof DEVICE;
  active: boolean;
}

type ButtonsBlockProps = {
  data: Tile[];
  action: (action: DrawerAction) => void;
  audiobookData: Playlist;
  padding?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  /**
   * Comes last in the style list, so it overrides the margins and padding.
   */
  custom?: StyleProp<ViewStyle>;
};

/**
 * A name without an entry draws nothing. The device tile needs none, because it returns before its
 * drawing is used.
 */
const drawings: Record<string, typeof ChaptersIcon> = { chaptersIcon: ChaptersIcon, sleepIcon: SleepIcon };

export const ButtonsBlock = ({
  data,
  action,
  audiobookData,
  padding = 4,
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
  custom,
}: ButtonsBlockProps) => {
  const report = (tile: Tile) => {
    // Not awaited, so the drawer opens without waiting for the log. The speed tile yields
    // `open_menu_speedSelect` with its icon text as the speed; the others send null.
    void logEvent(`open_menu_${tile.action}`, {
      productTitle: audiobookData.bookTitle,
      productId: audiobookData.id,
      speed: tile.action === "speedSelect" ? tile.icon : null,
    });
  };
  return (
    <View
      style={[
        styles.box,
        { padding, marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right },
        custom,
      ]}
    >
      {data.map((tile) => {
        const color = tile.active ? ColorPalette.primary5 : ColorPalette.gray5;
        const Drawing = drawings[tile.icon];
        // A constant, so that the check below narrows its type to `DrawerAction` inside `press` as
        // well. It also serves as the key, so no two tiles may share an action.
        const drawer = tile.action;
        if (drawer === DEVICE) {
          return (
            <View key={drawer} style={styles.tile}>
              <View style={styles.icon}>
                <AudioRouteButton
                  tint={color}
                  activeTint={ColorPalette.primary5}
                  size={30}
                  onOpen={() => report(tile)}
                />
              </View>
              <P4 custom={{ color }}>{tile.dek}</P4>
            </View>
          );
        }
        const press = () => {
          report(tile);
          action(drawer);
        };
        return (
          <TouchableOpacity
            key={drawer}
            accessibilityRole="button"
            accessibilityLabel={tile.iconType === "text" ? `${tile.icon} ${tile.dek}` : tile.dek}
            onPress={press}
            style={styles.tile}
          >
            <View style={styles.icon}>
              {tile.iconType === "text" ? (
                <H5Alt custom={{ color }}>{tile.icon}</H5Alt>
              ) : (
                Drawing && <Drawing size={24} color={color} />
              )}
            </View>
            <P4 custom={{ color }}>{tile.dek}</P4>
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

/**
 * Tiles that don't fit beside each other wrap onto another row within the full width.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: "center",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    maxWidth: "100%",
    borderRadius: 12,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 0, y: 2, blur: 8, opacity: 0.16 }),
  },
  tile: { minWidth: 72, minHeight: 60, padding: 6, alignItems: "center", justifyContent: "flex-end" },
  icon: { flex: 1, alignItems: "center", justifyContent: "center" },
});
