/*
 * Checks when `useShowBox` navigates, judged by what `went()` reports after a render. `Left`
 * replaces the navigation context with a copy whose `isFocused` answers false, so the same
 * `Outcome` runs as if its screen were no longer in front.
 */
import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { renderInApp } from "@/testing/renderInApp";
import { useShowBox } from "./useShowBox";

const Outcome = ({ refusal }: { refusal?: string }) => {
  const { showBox, showRefusal } = useShowBox();
  useEffect(() => (refusal ? showRefusal(refusal) : showBox()));
  return null;
};

/** Renders `Outcome` on a screen that the member has already left. */
const Left = (props: { refusal?: string }) => {
  const screen = useContext(NavigationContext);
  const left = { ...screen, isFocused: () => false } as typeof screen;
  return (
    <NavigationContext.Provider value={left}>
      <Outcome {...props} />
    </NavigationContext.Provider>
  );
};

test("after the member has left the screen, only a refusal opens the box", () => {
  expect(renderInApp(<Outcome />).went()).toHaveLength(1);
  expect(renderInApp(<Left />).went()).toEqual([]);
  const refusal = { modalType: "error", modalMessage: "Too late." };
  // Passes although the screen isn't focused: `showRefusal` looks at the status alone, and
  // `Outcome` gives it none.
  expect(renderInApp(<Left refusal="Too late." />).went()).toEqual([["boxPreview", refusal]]);
});
