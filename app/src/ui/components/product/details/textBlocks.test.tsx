/*
 * Checks the text sections of a product page: when they render, when they are cut and when they
 * stay away. The layout event is fired by hand with a chosen height, since the test renderer does
 * no layout of its own.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { AppFeature, Pdp } from "@/types";
import { Abstract } from "./Abstract";
import { ContentWarning } from "./ContentWarning";
import { Description } from "./Description";
import { Synopsis } from "./Synopsis";

const pdp: Pdp = { pdpId: 1, description: "I could not stop." };

// The picture and the role of a judge are optional, and the description has to appear whatever is
// left out.
test.each<[string, Partial<Pdp>]>([
  ["no judge", {}],
  ["null for a judge", { judge: null }],
  ["a judge without a picture", { judge: { name: "Bea" } }],
  ["a judge without a role", { judge: { name: "Bea", img: "bea.png" } }],
])("the recommendation shows with %s", (_, fields) => {
  render(<Description pdp={{ ...pdp, ...fields }} />);
  screen.getByText("I could not stop.");
  expect(Boolean(screen.queryByText("Bea"))).toBe(Boolean(fields.judge));
});

// An empty array counts as no text, just like a missing one, so not even a heading or a wrapper
// may remain.
test("an empty text renders no section", () => {
  const { toJSON } = render(
    <>
      <Abstract abstract={[]} />
      <Synopsis synopsis={[]} />
      <Description pdp={{ ...pdp, description: [] }} />
    </>,
  );
  expect(toJSON()).toBeNull();
});

// The two heights lie on either side of the limit: 66.9 is rounded down to 66 and fits, while 67
// is too high for three lines.
test.each([
  [66.9, false],
  [67, true],
])("a quick take %s points high", (height, isCut) => {
  render(<Abstract abstract="A widow and a mule." />);
  // A function, so that the props are read from the tree as it is after the layout event.
  const text = () => screen.getByText("A widow and a mule.");
  fireEvent(text(), "layout", { nativeEvent: { layout: { height } } });
  expect(text().props.numberOfLines).toBe(isCut ? 3 : undefined);
  expect(Boolean(screen.queryByText("Read more"))).toBe(isCut);
});

// The synopsis offers "Read less" without any layout event, because it starts expanded; even a
// text of one word can therefore be closed.
test("a synopsis starts whole and can be cut and opened again", () => {
  render(<Synopsis synopsis="Short." />);
  fireEvent.press(screen.getByText("Read less"));
  expect(screen.getByText("Short.").props.numberOfLines).toBe(3);
  fireEvent.press(screen.getByText("Read more"));
  screen.getByText("Read less");
});

test.each([
  ["Active", true],
  ["Beta", false],
])("the content warning while its switch is %s", (status, isShown) => {
  // Both rows are eligible for the beta, so only the status differs between them.
  const feature = { feature: "FYI Indicator", status, isBetaEligible: true, ios: true } as AppFeature;
  render(<ContentWarning pdp={{ ...pdp, contentWarning: { value: "War." } }} appFeatures={[feature]} />);
  expect(Boolean(screen.queryByText("War."))).toBe(isShown);
});
