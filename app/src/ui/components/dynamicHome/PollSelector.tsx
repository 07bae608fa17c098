/*
 * Draws one answer as a radio row with two states. While `showResult` is false, a press passes the
 * answer's id to `selectResponse`; the row keeps no selection of its own and waits for the parent
 * to send back `isSelected`. Once `showResult` is true, presses are disabled, and a bar behind the
 * text and a figure after it show the share.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { H6Alt, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type PollSelectorProps = {
  id: number;
  answer: string;
  /**
   * A missing share counts as 0. The label and the figure use the value as it comes, the bar's
   * width goes through `Number`: "37.50" reads "37.50%" and is drawn 37.5% wide.
   */
  votePercentage?: number | string;
  selectResponse: (id: number) => void;
  isSelected: boolean;
  showResult: boolean;
};

/** One answer of a poll. Members can choose it until they have voted; then it shows its share of the votes. */
export const PollSelector = ({
  id,
  answer,
  votePercentage = 0,
  selectResponse,
  isSelected,
  showResult,
}: PollSelectorProps) => {
  // Pressing the selected answer again does nothing, so a choice can be changed but not taken
  // back.
  const choose = () => {
    if (!isSelected) selectResponse(id);
  };
  // Later styles win, so the border of `selected` replaces the one of `row`. The tint of `chosen`
  // ends with the vote, which leaves the bar on a white row.
  return (
    <Pressable
      disabled={showResult}
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={showResult ? `${answer}, ${votePercentage}%` : answer}
      onPress={choose}
      style={({ pressed }) => [
        pressed && look.pressed,
        look.row,
        !showResult && look.open,
        isSelected && look.selected,
        isSelected && !showResult && look.chosen,
      ]}
    >
      {showResult && (
        // On phones a width in per cent leaves out the row's padding. Without this view the bar would be too short.
        <View style={StyleSheet.absoluteFill}>
          <View style={[look.share, { width: `${Number(votePercentage)}%` }]} />
        </View>
      )}
      <P1 custom={[look.answer, (isSelected || showResult) && look.strong]}>{answer}</P1>
      {showResult && <H6Alt left={12}>{`${votePercentage}%`}</H6Alt>}
    </Pressable>
  );
};

/**
 * `overflow: "hidden"` cuts the bar off at the row's rounded corners.
 */
const look = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    overflow: "hidden",
    backgroundColor: ColorPalette.white,
  },
  pressed: { opacity: 0.98 },
  open: dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.12 }),
  selected: { borderColor: ColorPalette.primary5 },
  chosen: { backgroundColor: ColorPalette.primary1 },
  share: { height: "100%", backgroundColor: ColorPalette.primary2 },
  answer: { flex: 1, color: ColorPalette.gray5 },
  strong: { color: ColorPalette.black },
});
