/*
 * Draws a fixed list of avatars as a wrapping group of radio buttons. The choice belongs to the
 * caller: a press passes the avatar's name to `select`, and the mark moves once `selected` comes
 * back changed.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Each name is at once the value that `select` receives, the picture's file name and the source of
 * the spoken label, so spelling and capitals matter. The tiles follow this order.
 */
const avatars = [
  "Teen",
  "Family_Drama",
  "Slow_Build",
  "Police",
  "Snarky",
  "Unlikeable_Narrator",
  "Supernatural",
  "Happy",
  "Buzzy",
  "Rural",
  "Scary",
  "Murder",
];

type AvatarGridProps = {
  /**
   * Compared exactly with the names above; a value that isn't among them leaves every tile
   * unmarked.
   */
  selected: string;
  select: (name: string) => void;
  /** The side of a tile; its picture is 20 smaller. */
  size: number;
  gap?: number;
};

/** The avatars to choose from: each is the drawing of a Readicon. */
export const AvatarGrid = ({ selected, select, size, gap = 12 }: AvatarGridProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="Avatar" style={[look.grid, { gap }]}>
    {avatars.map((name) => (
      <Avatar key={name} name={name} size={size} isSelected={name === selected} select={() => select(name)} />
    ))}
  </View>
);

type AvatarProps = { name: string; size: number; isSelected: boolean; select: () => void };

/**
 * `replace` with a string changes only the first underscore, which suffices for names with one at
 * most: "Slow_Build" is read as "Slow Build".
 */
const Avatar = ({ name, size, isSelected, select }: AvatarProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={name.replace("_", " ")}
    aria-checked={isSelected}
    onPress={select}
    style={[look.tile, { width: size, height: size }, isSelected && look.selected]}
  >
    <SVGImage uri={`${settings.staticAssetHost}Readicons/${name}.svg`} width={size - 20} height={size - 20} />
  </Pressable>
);

/**
 * Unselected tiles have a border too, in white, so a selection changes its colour without moving
 * the picture.
 */
const look = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 8,
    borderColor: ColorPalette.white,
  },
  selected: { borderColor: ColorPalette.primary5 },
});
