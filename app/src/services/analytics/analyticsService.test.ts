/*
 * Checks what the analytics service reports: which properties an event carries, how sign-in and
 * sign-out change them, what a screen view is called and how a failed report is logged. Product
 * analytics and the event log are mocked, and the tests read the latest call of each. The service
 * keeps its member and session between calls, so the order of sign-in, events and sign-out matters
 * within a test.
 */
import { analyticsApi } from "@/api/analyticsApi";
import { productAnalytics } from "@/platform/productAnalytics";
import { logger } from "@/services/logger";
import type { Account } from "@/types";
import { analyticsService } from "./analyticsService";
import { trackFarpointEvent } from "./eventLog";
import { klaviyoTrack } from "./klaviyoTrack";

jest.mock("@/platform/productAnalytics", () => ({ productAnalytics: { track: jest.fn() } }));
// These tests need the real service, even where a test setup replaces it with a mock.
jest.unmock("@/services/analytics/analyticsService");
jest.mock("./eventLog", () => ({ trackFarpointEvent: jest.fn() }));
jest.mock("@/services/logger", () => ({ logger: { info: jest.fn(), warn: jest.fn() } }));

const track = jest.mocked(productAnalytics.track);
const queued = jest.mocked(trackFarpointEvent);
/**
 * Yields an empty list before the first call, so that reading a name or properties from it gives
 * undefined instead of an error.
 */
const last = () => track.mock.calls.at(-1) ?? [];
const member: Account = { id: 5, countryCode: "US", credits: 2, policy: { id: 9, type: "Member" } };

// The reset also removes rejections set by an earlier test, and the mocks then succeed again.
beforeEach(() => {
  track.mockReset().mockResolvedValue();
  queued.mockReset().mockResolvedValue();
});

test("a member's events carry the member until the sign-out, even when its report is lost", async () => {
  await analyticsService.login(member);
  const [name, properties] = last();
  expect(name).toBe("login");
  expect(properties).toMatchObject({
    userAccountId: "5",
    userPolicyId: "9",
    countryCode: '"US"',
    userLastPlan: "",
    userBff: "false",
  });

  // The event log fails during the sign-out. The sign-out event still has to carry the member, and
  // the member still has to be dropped afterwards.
  queued.mockRejectedValue(new Error("no settings"));
  await analyticsService.logout();
  expect(last()[1]).toMatchObject({ userPolicyId: "9" });

  await analyticsService.logEvent("next");
  const next = last()[1];
  expect(next).not.toHaveProperty("userPolicyId");
  // A new session id shows that the properties were built anew, not merely stripped of the
  // member's.
  expect(next?.sessionid).not.toBe(properties?.sessionid);
});

test("a member who signs in while the last sign-out is still reported keeps their properties", async () => {
  await analyticsService.login(member);
  let release = () => {};
  // Holds back only the next entry in the event log, the one for the sign-out. The sign-in after
  // it uses the default mock and can finish first.
  queued.mockImplementationOnce(() => new Promise((resolve) => (release = resolve)));
  // Not awaited, as it cannot finish before `release` is called.
  const leaving = analyticsService.logout();
  await analyticsService.login({ ...member, id: 6 });
  release();
  await leaving;
  // The sign-out has ended last, yet it must not replace the properties of member 6 with a
  // visitor's.
  await analyticsService.logEvent("next");
  expect(last()[1]).toMatchObject({ userAccountId: "6" });
});

// The event's own `model` gives way to the device's in product analytics. The event log receives
// the event's properties as they were passed, without the base ones.
test("on a name clash the base property wins here, and the event log gets both", async () => {
  await analyticsService.logEvent("tap", { model: "own", cta: "Go" });
  expect(last()[1]).toMatchObject({ cta: "Go" });
  expect(last()[1]?.model).not.toBe("own");
  expect(queued.mock.calls.at(-1)?.[1]).toEqual({ model: "own", cta: "Go" });
});

// The title is added only for "audioPdp" and only if it isn't empty. The last view is remembered
// by its screen, not by the reported name.
test.each([
  ["audioPdp", "Glass Hours", "Screen View - Glass Hours"],
  ["audioPdp", "", "Screen View"],
  ["pdp", "Glass Hours", "Screen View"],
])("the view of %s titled '%s' is reported as %s", async (screen, title, event) => {
  await analyticsService.trackScreenView(screen, title);
  expect(last()[0]).toBe(event);
  expect(analyticsService.getLastScreenView()).toBe(screen);
});

// The reports are functions, so that they run only after the mocks have been told to fail.
test.each<["info" | "warn", string, () => Promise<unknown>]>([
  ["info", "a sign-in", () => analyticsService.login(member)],
  ["warn", "a sign-out", () => analyticsService.logout()],
  ["info", "an event", () => analyticsService.logEvent("tap")],
  ["info", "a view", () => analyticsService.trackScreenView("pdp")],
  ["info", "an added product", () => analyticsService.addToCart({ id: 1 })],
  ["warn", "a purchase", () => analyticsService.purchase(1, 0, "t")],
  ["info", "a marketing event", () => klaviyoTrack(1, "tap")],
])("logged as %s: reporting %s has failed", async (level, _what, report) => {
  track.mockRejectedValue(new Error("down"));
  jest.spyOn(analyticsApi, "trackKlaviyo").mockRejectedValue(new Error("down"));
  // The logger is not reset before each test, so earlier entries would spoil the counts below.
  for (const log of [logger.info, logger.warn]) jest.mocked(log).mockClear();
  // A report that passed its failure on would reject here and fail the test. It has to settle
  // normally and leave exactly one entry, at the expected level.
  await report();
  expect(logger[level]).toHaveBeenCalledTimes(1);
  expect(logger[level === "info" ? "warn" : "info"]).not.toHaveBeenCalled();
});
