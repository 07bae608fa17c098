/*
 * Renders `BookTagsWrapper` with a table of props and compares the texts on the screen with the
 * badges that should remain after hiding and cutting.
 */
import { render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { BookTagsWrapper } from "./BookTagsWrapper";

const badges = (...names: string[]) => names.map((displayName) => ({ type: "debut", displayName }));

test.each<[ComponentProps<typeof BookTagsWrapper>, string[]]>([
  [{ badges: badges("Challenging", "Very challenging") }, []],
  [{ badges: undefined }, []],
  [{ badges: badges("A", "B", "C") }, ["A", "B"]],
  [{ badges: badges("A", "B", "C"), isPdp: true }, ["A", "B", "C"]],
  [{ badges: badges("Very challenging", "B", "C"), isList: true }, ["B"]],
])("with %j the badges %j are shown", (props, shown) => {
  render(<BookTagsWrapper {...props} />);
  // A text's children may be one string or several pieces, so they are flattened and joined before
  // the comparison.
  expect(screen.queryAllByText(/./).map(({ props: { children } }) => [children].flat().join(""))).toEqual(
    shown,
  );
});
