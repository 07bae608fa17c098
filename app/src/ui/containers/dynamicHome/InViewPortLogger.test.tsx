/*
 * Drives the logger through fake timers and a mocked position, to check when it measures and when
 * it reports.
 */
import { act } from "@testing-library/react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { phone } from "@/testing/phoneAppState";
import { renderInApp } from "@/testing/renderInApp";
import { InViewPortLogger } from "./InViewPortLogger";

/**
 * Jest lifts the mock's factory above the imports and lets it use outer variables only if their
 * names start with "mock".
 */
let mockTop = 5000;
const mockMeasured = jest.fn();
jest.mock("@/platform/position", () => ({
  measurePosition: (_view: unknown, tell: (...place: number[]) => void) => {
    mockMeasured();
    tell(0, mockTop, 300, 100);
  },
}));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it("measures a card until the member sees it, but not in the background, and reports it once", () => {
  jest.useFakeTimers();
  renderInApp(<InViewPortLogger data={{ id: 7, type: "poll", position: 3 }} eventName="seen" />);
  pass(1000);
  expect(mockMeasured).toHaveBeenCalled();
  phone.leave();
  mockMeasured.mockClear();
  pass(1000);
  expect(mockMeasured).not.toHaveBeenCalled();

  // The card is still at 5000, so coming back alone must not report it.
  phone.comeBack();
  expect(logEvent).not.toHaveBeenCalled();
  mockTop = 100;
  pass(100);
  expect(logEvent).toHaveBeenCalledTimes(1);
  // After the report the logger disables its InViewPort, so no further measuring may follow.
  mockMeasured.mockClear();
  pass(1000);
  expect(mockMeasured).not.toHaveBeenCalled();
});
