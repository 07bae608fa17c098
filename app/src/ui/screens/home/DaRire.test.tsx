/*
 * Renders the home with its two large screens mocked as short texts, and checks which text an
 * account and a month lead to. The table varies the policy type, the answered month and the open
 * picking period. The last test starts without the month in the store and dispatches it
 * afterwards.
 */
import { act, screen } from "@testing-library/react-native";
import { setPickingPeriod } from "@/store/actions";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import { DaRire } from "./DaRire";

/**
 * The `mock` prefix lets the `jest.mock` factories, which jest hoists above this line, refer to
 * the helper. They call it only on rendering, when the constant is already set.
 */
const mockText = (text: string) => {
  const { Text } = jest.requireActual("react-native");
  return <Text>{text}</Text>;
};
jest.mock("@/ui/screens/home/DynamicHomeExp", () => ({ DynamicHomeExp: () => mockText("the feed") }));
jest.mock("@/ui/screens/selections/BestNewBooks", () => ({ BestNewBooks: () => mockText("the books") }));
jest.mock("@/ui/screens/selections/SkipSurveyModal", () => ({ SkipSurveyModal: () => null }));
jest.mock("@/ui/screens/home/WelcomeIntro", () => ({ WelcomeIntro: () => null }));
jest.mock("@/ui/screens/home/PostCycleSurveyTriggerExp125", () => ({
  PostCycleSurveyTriggerExp125: () => null,
}));

const ui = { appFeatures: [switchedOn("Dynamic home")] };

test.each([
  ["Member", false, true, "the books"],
  ["Member", true, true, "the feed"],
  ["Member", false, false, "the feed"],
  ["Rejoin", true, false, "the books"],
  ["Lead", false, true, "the feed"],
] as const)("home of a %s, month answered %p and open %p: %s", (type, hasCycleResponse, isOpen, home) => {
  renderInApp(<DaRire />, {
    account: { policy: { type }, cycleActions: { hasCycleResponse } },
    state: { ui, store: { isPickingPeriodOpen: isOpen } },
  });
  expect(screen.getByText(home)).toBeTruthy();
});

test("a member who has just signed in sees no home until it is known which is theirs", () => {
  const { store } = renderInApp(<DaRire />, {
    account: { policy: { type: "Member" } },
    state: { ui },
  });
  // Both mocked texts begin with "the ", so this one pattern rules out the feed and the books.
  expect(screen.queryByText(/^the /)).toBeNull();
  act(() => void store.dispatch(setPickingPeriod(true)));
  expect(screen.getByText("the books")).toBeTruthy();
});
