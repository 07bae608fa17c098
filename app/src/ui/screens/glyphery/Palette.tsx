/*
 * Draws the app's colours as a column of tiles under a search field. The typed text is the sole
 * state, and the matching entries are worked out from it again on each render, so nothing has to
 * be kept in step.
 */
import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { H6, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ScreenWrapper } from "./frames";

/**
 * The swatch has a width but no height: as a child of a row it stretches to the height of the
 * words beside it.
 */
const ColorTile = ({ name, color }: { name: string; color: string }) => (
  <View style={styles.tile}>
    <View style={{ width: 100, backgroundColor: color }} />
    <View style={styles.words}>
      <H6>{name}</H6>
      <P1 bottom={20}>{`HEX: ${color}`}</P1>
    </View>
  </View>
);

/** Every colour of the app, found by name or value. */
export const Palette = () => {
  const [search, setSearch] = useState("");
  const wanted = search.toLowerCase();
  // An empty search matches every entry, because every string includes "". Typing "GRAY" is
  // lowered to "gray" and finds `gray1`, `gray2` and `gray4` by their names, whatever their values
  // are.
  const found = Object.entries(ColorPalette).filter((entry) =>
    entry.some((text) => text.toLowerCase().includes(wanted)),
  );
  return (
    <ScreenWrapper pageTitle="Colors">
      <TextInput
        accessibilityLabel="Search colors"
        placeholder="Search colors by name or hex code"
        placeholderTextColor={ColorPalette.gray4}
        returnKeyType="search"
        value={search}
        onChangeText={setSearch}
        style={styles.search}
      />
      {found.map(([name, color]) => (
        <ColorTile key={name} name={name} color={color} />
      ))}
    </ScreenWrapper>
  );
};

const styles = StyleSheet.create({
  search: {
    minHeight: 40,
    marginHorizontal: 20,
    marginBottom: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
  },
  tile: {
    flexDirection: "row",
    margin: 4,
    borderWidth: 1,
    borderColor: ColorPalette.gray1,
    borderRadius: 4,
    overflow: "hidden",
  },
  words: { flex: 1, paddingHorizontal: 12, paddingTop: 8, backgroundColor: ColorPalette.white },
});
