/*
 * Tests the quote, settings and promo operations on a real store, with either single API methods
 * or `fetch` itself replaced. The quote tests let responses overlap or fail, to show which one may
 * write to the store. The settings tests count requests, since a value that is already stored must
 * not be read again. The promo tests go down to `fetch`, so the address that is sent and the
 * handling of a refusal are covered as well.
 */
import { cycleApi } from "@/api/cycleApi";
import { promoApi } from "@/api/promoApi";
import { quoteApi } from "@/api/quoteApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { createAppStore } from "@/store";
import { setPickingPeriod } from "@/store/actions";
import type { Quote } from "@/types";
import { applyPromo } from "./promo";
import { clearQuotes, getPurchaseQuote, getShipmentQuote, getSubscriptionQuote } from "./quote";
import { getCurrentCycle, getIsPickingPeriodOpen } from "./storeSettings";

const quoteOf = (price: string): Quote => ({ lines: { total: { price } } });
/**
 * `setTimeout` hands its third argument to `resolve`, so the promise yields `value` after `ms`
 * milliseconds.
 */
const after = <T>(value: T, ms: number) => new Promise<T>((resolve) => setTimeout(resolve, ms, value));

// Failures are expected in these tests; the spy keeps them out of the output and lets a test check
// what was logged.
beforeEach(() => jest.spyOn(console, "error").mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test("a slow response never replaces the newer quote, nor comes back after a sign-out", async () => {
  const { dispatch, getState } = createAppStore();
  // The first request answers after 20 ms and the second at once, so the responses arrive in
  // reverse order.
  jest
    .spyOn(quoteApi, "getSubscriptionQuote")
    .mockReturnValueOnce(after(quoteOf("$1"), 20))
    .mockResolvedValueOnce(quoteOf("$2"));
  const succeeded = jest.fn();
  await Promise.all([1, 2].map((plan) => dispatch(getSubscriptionQuote(plan, null, succeeded))));
  expect(getState().quote.subscription).toEqual(quoteOf("$2"));
  // A superseded response is kept out of the store, but its request did succeed, so its callback
  // is still called.
  expect(succeeded).toHaveBeenCalledTimes(2);

  jest.spyOn(quoteApi, "getShipmentQuote").mockReturnValueOnce(after(quoteOf("$3"), 10));
  const late = dispatch(getShipmentQuote());
  // Clearing raises the counter while the request is pending: the request has number 1, the last
  // is now 2, and "$3" is dropped.
  dispatch(clearQuotes());
  await late;
  expect(getState().quote).toEqual({ shipment: null, subscription: null });
});

test("a failed subscription quote reports and keeps the last one; others fail", async () => {
  const { dispatch, getState } = createAppStore({
    quote: { shipment: quoteOf("$1"), subscription: quoteOf("$1") },
  });
  jest.spyOn(quoteApi, "getSubscriptionQuote").mockRejectedValue(new Error("No."));
  jest.spyOn(quoteApi, "getShipmentQuote").mockRejectedValue(new Error("No."));
  const failed = jest.fn();
  // The subscription quote resolves even though its request fails, and tells the failure only
  // through the callback. The shipment quote below rejects instead.
  await dispatch(getSubscriptionQuote(1, 2, undefined, failed));
  expect(failed).toHaveBeenCalledWith("No.");
  await expect(dispatch(getShipmentQuote())).rejects.toThrow("No.");
  expect(getState().quote.subscription).toEqual(quoteOf("$1"));
  // A failed `getPurchaseQuote` removes the old price, unless a newer read is under way.
  const newer = after(quoteOf("$2"), 10);
  jest
    .spyOn(quoteApi, "getSubscriptionQuote")
    .mockRejectedValueOnce(new Error("No."))
    .mockReturnValueOnce(newer);
  // Plan 2 has taken the next number before plan 1's failure arrives, so that failure may not
  // remove the price.
  await Promise.all([1, 2].map((plan) => dispatch(getPurchaseQuote(plan, undefined, "US"))));
  expect(getState().quote.subscription).toEqual(quoteOf("$2"));
  // With no newer read, the lasting rejection set at the top of the test applies and the stored
  // price goes.
  await dispatch(getPurchaseQuote(1, undefined, "US"));
  expect(getState().quote.subscription).toBeNull();
});

test("settings are read once, and a stored false counts as read", async () => {
  const { dispatch, getState } = createAppStore();
  const read = jest.spyOn(storeSettingsApi, "isPickingPeriodOpen");
  // A check for a truthy value would take this false for a missing one and ask the club again.
  dispatch(setPickingPeriod(false));
  expect(await dispatch(getIsPickingPeriodOpen())).toBe(false);
  expect(read).not.toHaveBeenCalled();

  const cycle = (id: number) => ({ id, label: "", startDate: "" });
  jest.spyOn(storeSettingsApi, "getCurrentCycle").mockResolvedValue(cycle(120));
  const cycles = jest.spyOn(cycleApi, "getCycle").mockImplementation(async (id) => cycle(id));
  await dispatch(getCurrentCycle());
  await dispatch(getCurrentCycle());
  // Around cycle 120 the neighbours 121 and 119 are requested once each, although the operation
  // ran twice.
  expect(cycles.mock.calls).toEqual([[121], [119]]);
  expect(getState().store).toMatchObject({ nextCycle: { id: 121 }, previousCycle: { id: 119 } });
});

describe("a typed promo code", () => {
  const fetched = jest.fn();
  const apply = async (code: string, status: number, body: string, type?: "gift") => {
    // Each call gets a fresh `Response`, because a body can be read only once. The reset drops the
    // calls of an earlier `apply`, so a test counts just its own.
    fetched
      .mockReset()
      .mockImplementation(
        async () => new Response(body, { status, headers: { "content-type": status === 200 ? "json" : "" } }),
      );
    global.fetch = fetched;
    const store = createAppStore();
    await store.dispatch(applyPromo({ code, planId: 11, type }));
    return store.getState();
  };

  test("is sent escaped and in upper case, and its quote is read for the device's country", async () => {
    // Unescaped, the slash would split the code into two path segments and the question mark would
    // start the query.
    const { promo } = await apply("a/b?c", 200, `{"id":33,"code":"X"}`);
    // `applyPromo` doesn't wait for the quote that it requests; this gives that request time to go
    // out.
    await after(null, 0);
    const addresses = fetched.mock.calls.map(([address]) => address);
    expect(addresses[0]).toMatch(/\/promo\/A%2FB%3FC\/11\?trackId=1$/);
    expect(addresses[1]).toMatch(/planId=11&promoId=33&countryCode=\w\w$/);
    expect(promo.promo).toMatchObject({ id: 33 });
  });

  const invalid = "That promo code is invalid. Please try again.";
  // A null answer has no promotion and gets the general message, while a refusal with a text shows
  // that text.
  test.each([
    ["X", 200, "null", invalid],
    ["X", 400, "Expired.", "Expired."],
    ["..", 200, "null", invalid],
  ])("%s answered %s %s leaves the flow's error", async (code, status, body, error) => {
    expect((await apply(code, status, body)).join.joinPromoError).toBe(error);
    if (body !== "null") expect(console.error).toHaveBeenCalledWith(`error ${code}`, body);
    // Escaping leaves dots as they are, and a URL resolves `..` as a step up, so this code is
    // turned down before anything is sent.
    expect(fetched).toHaveBeenCalledTimes(code === ".." ? 0 : 1);
    // The gift flow keeps its error in its own part of the store, apart from that of the join
    // flow.
    expect((await apply(code, status, body, "gift")).giftPurchase.promo.error).toBe(error);
  });

  test("a refused endpoint calls the failure callback and rejects as well", async () => {
    fetched.mockResolvedValue(new Response("Unknown.", { status: 404 }));
    const [succeeded, failed] = [jest.fn(), jest.fn()];
    // A caller that passes callbacks still has to handle the rejection.
    await expect(promoApi.getPromoByCode("X", succeeded, failed)).rejects.toThrow("Unknown.");
    expect(failed).toHaveBeenCalledWith("Unknown.");
    expect(succeeded).not.toHaveBeenCalled();
  });
});
