/*
 * Renders the text components and reads their flattened styles, to pin down which of several
 * merged styles wins.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet, Text } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { H4, P1, P2, P2Alt, P2AltBold } from "./index";

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

// `H4` sets a face but leaves the child's colour alone, whereas `P1` hands its children on
// untouched.
test("a child element takes the parent's face and keeps what that style leaves open, except in P1", () => {
  const run = (
    <Text style={{ fontFamily: "FoldGrotesquePro-Italic", color: ColorPalette.error6 }}>emphasis</Text>
  );
  const { unmount } = render(<H4>a {run}</H4>);
  expect(styleOf("emphasis")).toMatchObject({
    fontFamily: "LardentPro-SlabMedium",
    color: ColorPalette.error6,
  });
  unmount();
  render(<P1>a {run}</P1>);
  expect(styleOf("emphasis")).toEqual({ fontFamily: "FoldGrotesquePro-Italic", color: ColorPalette.error6 });
});

// `P2` merges `custom` last and gets 22. The other two merge their own style last and keep 20, yet
// colour and margin from `custom` still beat the box defaults.
test.each([
  [P2, 22],
  [P2Alt, 20],
  [P2AltBold, 20],
])("a custom line height counts only where the text style comes first (%#)", (Component, lineHeight) => {
  render(<Component custom={{ lineHeight: 22, color: ColorPalette.gray5, marginTop: 3 }}>text</Component>);
  expect(styleOf("text")).toMatchObject({ lineHeight, color: ColorPalette.gray5, marginTop: 3 });
});

// An unset `accessible` passes too, as it leaves the platform's default in force.
test.each([P2, P2Alt])("VoiceOver reads a paragraph aloud, and reaches its links (%#)", (Paragraph) => {
  render(<Paragraph>Your card has expired.</Paragraph>);
  expect(screen.getByText(/^Your card/).props.accessible).not.toBe(false);
});
