/*
 * Lays out a section's title in a bar, with a progress counter at the far end unless the caller
 * turns it off.
 */
import { StyleSheet, View } from "react-native";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ProgressCounter } from "./progress/ProgressCounter";

type Props = { title: string; current?: number; total?: number; shouldShowCounter?: boolean };

/**
 * Without the counter, `space-between` would leave the title at the start; `centered` comes later
 * in the list and overrides it.
 */
export const SectionLabel = ({ title, current, total, shouldShowCounter = true }: Props) => (
  <View style={[look.bar, !shouldShowCounter && look.centered]}>
    <Label2 headingLevel={2} custom={look.title}>
      {title}
    </Label2>
    {shouldShowCounter && <ProgressCounter current={current} total={total} />}
  </View>
);

/**
 * `flexShrink` lets a long title give way to the counter.
 */
const look = StyleSheet.create({
  bar: {
    flexDirection: "row",
    flexWrap: "nowrap",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 2,
    backgroundColor: ColorPalette.gray1,
  },
  centered: { justifyContent: "center" },
  title: { flexShrink: 1 },
});
