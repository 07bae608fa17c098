/*
 * Tests the page that stands in for the app while an account has a notice: it shows the notice,
 * opens its link, signs out once, and signs out as well when the status can't be read. The account
 * comes from a bare context value, so a test can swap it by rendering the tree again.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { messageApi } from "@/api/messageApi";
import { browser } from "@/platform/browser";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import type { Account } from "@/types";
import { AppNotification } from "@/ui/screens/appMode/AppNotification";

jest.mock("@/api/messageApi", () => ({ messageApi: { getAccountStatus: jest.fn() } }));
// Has to return a promise, since the page chains `catch` onto it.
jest.mock("@/platform/browser", () => ({ browser: { openOutside: jest.fn().mockResolvedValue(undefined) } }));

const read = jest.mocked(messageApi.getAccountStatus);
/**
 * Resolves like the real one must, because the page calls `finally` on the result.
 */
const setLogout = jest.fn().mockResolvedValue(undefined);
const tree = (account: Account | null) => (
  <AccountContext.Provider value={{ account, setLogout } as unknown as AccountContextValue}>
    <AppNotification />
  </AccountContext.Provider>
);
/**
 * The smallest rich text tree around some words: a root, one paragraph, one text node.
 */
const text = (words: string) => [
  { nodeType: "ROOT", children: [{ nodeType: "p", children: [{ nodeType: "TEXT", text: words }] }] },
];

test("shows the notice with its way out, and signs out once", async () => {
  read.mockResolvedValue({
    origin: "Cancelled",
    hed: text("We miss you"),
    dek: text("Come back any time."),
    linkText: "See plans",
    link: "https://www.readvane.example/plans",
  });
  const view = render(tree({ id: 1 }));
  expect(await screen.findByText("We miss you")).toBeTruthy();
  expect(screen.getByText("Come back any time.")).toBeTruthy();
  expect(analyticsService.trackScreenView).toHaveBeenCalledWith("Cancelled Notification Screen");
  fireEvent.press(screen.getByText("See plans"));
  expect(browser.openOutside).toHaveBeenCalledWith("https://www.readvane.example/plans");

  // The second press comes before the promise of the first has settled, so it must be dropped.
  fireEvent.press(screen.getByText("Log out"));
  fireEvent.press(screen.getByText("Log out"));
  expect(setLogout.mock.calls).toEqual([[true]]);
  // Without an account the effect returns early, and the status stays read just once.
  await act(async () => view.rerender(tree(null)));
  expect(read).toHaveBeenCalledTimes(1);
});

test("a status that cannot be read signs the member out", async () => {
  read.mockRejectedValue(new Error("no"));
  render(tree({ id: 1 }));
  // An empty `act` gives the rejected promise time to reach its handler.
  await act(async () => {});
  expect(setLogout).toHaveBeenCalledWith(true);
});
