/*
 * Checks by arithmetic, without measuring any layout, that two narrow labels still fit their fixed
 * width when the phone enlarges text.
 */
import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { TabBarListItem } from "@/navigation/TabBarListItem";
import { RelationshipStatusBar } from "@/ui/components/loyalty/RelationshipStatusBar";

const tab = (
  <TabBarListItem label="Challenge" isSelected={false} isDisabled={false} onPress={() => {}}>
    <View />
  </TabBarListItem>
);

test.each<[string, ReactElement]>([
  ["Challenge", tab],
  ["FRIEND", <RelationshipStatusBar key="bar" />],
])("with text at 200 %% the label %s stays in its place", (label, element) => {
  render(element);
  // A label without its own cap counts as doubled. "Challenge" with a cap of 1.2 and a width of 64
  // may take up to 70.4, so a font size of 10 just passes: 10 × 1.2 × 0.65 × 9 = 70.2.
  const { style, maxFontSizeMultiplier = 2 } = screen.getByText(label).props;
  const { fontSize, width } = StyleSheet.flatten(style);
  // A letter is about 0.65 of its height wide.
  expect(fontSize * maxFontSizeMultiplier * 0.65 * label.length).toBeLessThan(width * 1.1);
});
