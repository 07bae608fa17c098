/*
 * Presses each of the two actions of the iOS sheet and checks which permissions are asked for, in
 * which order, and that the temp data is emptied.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import { UserSuccessModal } from "./UserSuccessModal";

/**
 * The `mock` prefix is what lets the hoisted `jest.mock` factory refer to this variable.
 */
const mockAsked: string[] = [];
jest.mock("@/platform/nativeBridges", () => ({
  NotificationBridge: { turnOnNotifications: async () => mockAsked.push("notifications") },
  FBAnalyticsBridge: {
    requestTrackingPermission: async () => {
      mockAsked.push("tracking");
      // With "Maybe later" this rejection comes before the close, so that row also shows that a
      // failed prompt still closes the sheet.
      throw new Error("Not allowed");
    },
  },
}));

beforeEach(() => {
  mockAsked.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  ["Turn on notifications", ["notifications"], ["notifications", "tracking"]],
  ["Maybe later", ["tracking"], ["tracking"]],
])("%s asks for %p, then closes the sheet", async (action, before, after) => {
  const { store } = renderInApp(<UserSuccessModal account={{ id: 1, firstName: "Ann" }} />, {
    state: { tempData: { userCreate: "completed" } },
  });
  await act(async () => fireEvent.press(screen.getByText(action)));
  expect(store.getState().tempData).toEqual({});
  expect(mockAsked).toEqual(before);
  // The tracking prompt follows 500 ms after the notification one; "Maybe later" has already
  // asked, so its list must not grow.
  await act(async () => jest.advanceTimersByTime(500));
  expect(mockAsked).toEqual(after);
});
