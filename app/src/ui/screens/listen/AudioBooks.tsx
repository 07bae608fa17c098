/** Stand-in: the plain Listen page. */

import { StyleSheet, View } from "react-native";
import { H2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The Listen tab's page while the listening screens are switched off. */
export const AudioBooks = () => (
  <View style={look.page}>
    <H2 center>Listen</H2>
  </View>
);

const look = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: ColorPalette.white },
});
