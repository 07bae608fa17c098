/*
 * Shows a count such as 3/12 in a bordered pill, or nothing while either number is null or
 * undefined. The check is not for falsy values, so 0/12 is shown.
 */
import { StyleSheet, View } from "react-native";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = { current?: number | null; total?: number | null };

export const ProgressCounter = ({ current, total }: Props) =>
  current == null || total == null ? null : (
    <View style={look.pill}>
      <P3>{`${current}/${total}`}</P3>
    </View>
  );

const look = StyleSheet.create({
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
  },
});
