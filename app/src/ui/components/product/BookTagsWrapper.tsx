/*
 * Draws a product's badges, leaving out those with a hidden name, as a single tag for lists or as
 * a wrapping row. With nothing left to show it draws nothing, so no empty row with margins
 * remains.
 */
import { StyleSheet, View } from "react-native";
import type { Badge } from "@/types";
import { BookTag } from "@/ui/elements/product/BookTag";

type BookTagsWrapperProps = {
  badges?: Badge[] | null;
  /** Only the first badge, for lists. */
  isList?: boolean;
  /** Every badge; otherwise at most two. */
  isPdp?: boolean;
  top?: number;
  bottom?: number;
  showTooltip?: boolean;
};

const hiddenBadges = ["Challenging", "Very challenging"];

export const BookTagsWrapper = ({
  badges,
  isList = false,
  isPdp = false,
  top = 0,
  bottom = 0,
  showTooltip = true,
}: BookTagsWrapperProps) => {
  // Hidden badges go before the cut and so use up no place: "Very challenging", "B", "C" gives "B"
  // in a list. A badge without a name is kept.
  const shown = (badges ?? []).filter(({ displayName }) => !hiddenBadges.includes(displayName ?? ""));
  const [first] = shown;
  if (!first) return null;
  if (isList) return <BookTag badge={first} showTooltip={showTooltip} />;
  // An undefined end makes `slice` keep the whole array.
  return (
    <View style={[styles.row, { marginTop: top, marginBottom: bottom }]}>
      {shown.slice(0, isPdp ? undefined : 2).map((badge, position) => (
        <View key={badge.name ?? position}>
          <BookTag badge={badge} showTooltip={showTooltip} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
});
