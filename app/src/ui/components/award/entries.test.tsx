/*
 * Tests the two ways into the award: the callout above the month's selections and the free
 * finalist's modal. The callout is rendered for a table of accounts, and the modal twice, first
 * with a club that has no answers and then with one that has.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { YrvnProvider } from "@/providers/YrvnProvider";
import { logger } from "@/services/logger";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, AppFeature } from "@/types";
import { FreeYrvnModal } from "./FreeYrvnModal";
import { YrvnHeaderCallout } from "./YrvnHeaderCallout";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));

/**
 * Puts just the award's feature into the store. `as never` lets this partial state pass for the
 * full type.
 */
const withFeature = (status: string) =>
  ({ ui: { appFeatures: [{ feature: "YRVN", status, ios: false, android: false } as AppFeature] } }) as never;

// The columns are the account's description, whether the callout is expected, the account, and the
// feature's status. The status defaults to "Active", so the last row alone tests a feature that is
// in another phase.
test.each<[string, boolean, Partial<Account> | undefined, string?]>([
  ["a member", true, { policy: { type: "Member" } }],
  ["somebody who is not signed in", true, undefined],
  ["a prospect", false, { policy: { type: "User" } }],
  ["a lapsed member", false, { policy: { type: "Rejoin" } }],
  ["a member who has left", false, { policy: { type: "Courtesy", subType: "Rejoin C" } }],
  ["a member after the season", false, { policy: { type: "Member" } }, "Phase1"],
])("the award calls %s: %s", (_who, isCalled, account, status = "Active") => {
  const { went } = renderInApp(<YrvnHeaderCallout account={account as Account} />, {
    state: withFeature(status),
  });
  const button = screen.queryByRole("button", { name: "Vote now" });
  expect(Boolean(button)).toBe(isCalled);
  if (button) fireEvent.press(button);
  expect(went()).toEqual(isCalled ? [["yrvn"]] : []);
});

test("the free finalist is offered with the club's words and picture, which a failed read leaves out", async () => {
  // The first half makes the reads fail on purpose, and this keeps the warnings out of the test's
  // output.
  jest.spyOn(logger, "warn").mockImplementation(() => {});
  const close = jest.fn();
  const offer = (
    <YrvnProvider>
      <FreeYrvnModal isVisible closeAction={close} />
    </YrvnProvider>
  );
  fakeClub({});
  const first = renderInApp(offer, { account: {} });
  await act(async () => {});
  // Without copy the button has no text, so it is found by its fallback accessibility label.
  fireEvent.press(screen.getByRole("button", { name: "See the finalists" }));
  expect(first.went()).toEqual([["yrvn"]]);
  expect(close).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(screen.toJSON())).not.toContain("not_empty");
  // Unmounting lets the second half begin with a new provider, into which nothing has been read.
  first.unmount();

  fakeClub({
    "GET yrvn/bff_yrvn_data/2024": { hed: "Pick one", dek: "On us", cta: "Choose" },
    "GET yrvn/bff_yrvn_images/2024": { ios: "https://x/ios.png", android: "https://x/android.png" },
  });
  renderInApp(offer, { account: {} });
  await screen.findByText("Pick one");
  screen.getByRole("button", { name: "Choose" });
  // Both addresses were in the answer; the test device is an Android one, so that picture is
  // chosen.
  expect(JSON.stringify(screen.toJSON())).toContain("https://x/android.png");
});
