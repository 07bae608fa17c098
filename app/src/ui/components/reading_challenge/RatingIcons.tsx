import { StyleSheet, View } from "react-native";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";

/** The three ratings as a picture, where there is no book to rate. */
export const RatingIcons = ({ isCentered }: { isCentered?: boolean }) => (
  <View style={[styles.row, isCentered && styles.centered]}>
    <RatingIcon rating="loved" size={24} />
    <RatingIcon rating="liked" size={24} />
    <RatingIcon rating="disliked" size={24} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 16 },
  centered: { justifyContent: "center" },
});
