import { StyleSheet, View } from "react-native";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import { H5Alt } from "@/ui/elements/text";

/** The name of the page that a row leads to, with an arrow. */
export const TextArrow = ({ text = "Box summary" }: { text?: string }) => (
  <View style={styles.row}>
    <H5Alt custom={styles.text}>{text}</H5Alt>
    <ArrowForward />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
  },
  text: { flex: 1 },
});
