/*
 * Renders the tutorial with a new store and a fixed account, and checks that it runs through its
 * four pages, logs its start and end, and doesn't come back on a second mount. What links two
 * mounts is the stored `hasLoggedInBefore` value: it survives an unmount and is deleted before
 * each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { storage } from "@/services/storage";
import { createAppStore } from "@/store";
import type { Policy } from "@/types";
import { WelcomeIntro } from "@/ui/screens/home/WelcomeIntro";

// The notification request is refused, so the tutorial has to get past that page through its error
// path.
jest.mock("@/platform/nativeBridges", () => ({
  NotificationBridge: { turnOnNotifications: jest.fn().mockRejectedValue(new Error("refused")) },
  FBAnalyticsBridge: { requestTrackingPermission: jest.fn().mockResolvedValue(undefined) },
}));
jest.mock("@/services/logger", () => ({ logger: { warn: jest.fn() } }));

const draw = async (policy: Policy) => {
  const view = render(
    <Provider store={createAppStore()}>
      <AccountContext.Provider value={{ account: { id: 1, policy } } as AccountContextValue}>
        <WelcomeIntro />
      </AccountContext.Provider>
    </Provider>,
  );
  // Gives the check on mount time to read the storage and write the mark. An unmount before the
  // read has ended would leave the device unmarked.
  await act(async () => {});
  return view;
};

beforeEach(() => storage.delStorageObj("hasLoggedInBefore"));

test("leads through all pages even when the permission call fails, once per device", async () => {
  const view = await draw({ type: "Member" });
  // The index starts at 0 and the counter at 1, so "So pumped" at index 3 belongs to "4 of 4".
  for (const [page, button] of ["Let’s do this", "Got it", "Sounds great", "So pumped"].entries()) {
    expect(await screen.findByText(`${page + 1} of 4`)).toBeTruthy();
    fireEvent.press(await screen.findByText(button));
    // Waits out the 300 ms slide in real time; a press during the slide would be ignored.
    await act(async () => new Promise((resolve) => setTimeout(resolve, 400)));
  }
  expect(screen.queryByText("So pumped")).toBeNull();
  expect(jest.mocked(logEvent).mock.calls).toEqual([["tutorial_begin"], ["tutorial_complete"]]);
  view.unmount();

  await draw({ type: "Member" });
  expect(screen.queryByText("Hey there!")).toBeNull();
});

test("a first sign-in that doesn't show the tutorial marks the device too", async () => {
  // A "User" is shown nothing, yet this mount must write the mark that keeps the tutorial from the
  // "Member" below.
  const view = await draw({ type: "User" });
  expect(screen.queryByText("Hey there!")).toBeNull();
  view.unmount();
  await draw({ type: "Member" });
  expect(screen.queryByText("Hey there!")).toBeNull();
});
