/*
 * Runs the API modules against a mocked fetch and checks which requests they send and what they
 * make of the responses. A test first sets its responses with answers, which also installs the
 * mock as the global fetch, then calls the API and compares the recorded requests as short texts
 * from sent. Calling answers again clears the recorded requests, so a later check sees just those
 * made since. The session tests also look at what is kept in storage.
 */
import { accountApi, type LoginRequest } from "@/api/accountApi";
import { addressApi } from "@/api/addressApi";
import { appFeatureApi } from "@/api/appFeatureApi";
import { commerceApi } from "@/api/commerceApi";
import { giftApi } from "@/api/giftApi";
import { litMagApi } from "@/api/litMagApi";
import { planApi } from "@/api/planApi";
import { productApi } from "@/api/productApi";
import { quoteApi } from "@/api/quoteApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { trancheApi } from "@/api/trancheApi";
import { storage } from "@/services/storage";

const fetched = jest.fn();
/** Each answer serves one request, the last one all that follow. */
const answers = (...bodies: unknown[]) => {
  let next = 0;
  fetched.mockReset().mockImplementation(async () => {
    // The index stops at the last body: with two bodies, three requests get the first, the second
    // and the second again.
    const body = bodies[Math.min(next++, bodies.length - 1)];
    // An Error stands for a refusal: status 401 with the message as plain text.
    if (body instanceof Error) return new Response(body.message, { status: 401 });
    // Built anew for each request, because the body of a Response can be read only once.
    return new Response(JSON.stringify(body), { headers: { "content-type": "application/json" } });
  });
  global.fetch = fetched;
};
/**
 * Drops the host, so that the expected texts don't depend on the settings, and leaves out a
 * missing body: a plain read becomes "GET api/v1/store?getFields=theme".
 */
const sent = () =>
  fetched.mock.calls.map(([address, { method, body }]) =>
    [method, address.replace(/^https?:\/\/[^/]+\//, ""), body].filter(Boolean).join(" "),
  );

// The failure cases make the code log, which would clutter the test output.
beforeEach(() => {
  for (const level of ["log", "warn", "error"] as const)
    jest.spyOn(console, level).mockImplementation(() => {});
});

// The expected request is also the name of its test. The rows cover the version prefixes, the
// encoding of values and the defaults of omitted arguments.
test.each<[string, () => Promise<unknown>]>([
  ["GET api/v1/store?getFields=theme", () => storeSettingsApi.getTheme()],
  ["GET api/v1/store?getFields=themeCA", () => storeSettingsApi.getTheme(true)],
  [
    "GET api/v1/store?getFields=rafPromo,rafPromoCA",
    () => storeSettingsApi.getFields(["rafPromo", "rafPromoCA"]),
  ],
  ["GET api/v1/plan/planSet/New%20Gift?name", () => planApi.getPlanSetByName("New Gift")],
  ["GET api/v2/rdvn/plan/account-rejoin-plan?exp138=2", () => planApi.getAccountRejoinPlan(2)],
  ["PUT api/v2/rdvn/gift/..%2Fx {}", () => giftApi.redeemGift("../x", {})],
  [
    'PUT api/v1/account/renewInto/3?overridePlans=false {"plans":null}',
    () => accountApi.changeRenewalPlan(3),
  ],
  ["GET api/v1/account/passwordReset?email=a%2Bb%40x.com", () => accountApi.resetPassword("a+b@x.com")],
  ["GET svc/commerce/ziptax/K1A%200B1?currencyCode=USD", () => commerceApi.getZipTax("K1A 0B1")],
  [
    "GET api/v1/quote/subscription?planId=11&promoId=33&countryCode=US",
    () => quoteApi.getSubscriptionQuote(11, 33),
  ],
  [
    "GET api/v1/quote/subscription?accountHistoryIds=1,2",
    () => quoteApi.getSubscriptionQuoteFromAccountHistory([1, 2]),
  ],
  ["GET api/v2/rdvn/lit-mag/finePrint", () => litMagApi.getLitMagSubFinePrint({ isIntroOffer: false })],
  [
    "GET api/v2/rdvn/lit-mag/lit-mag-renewal-date?dateOpt=UTC%3Ammmm%20dd%2C%20yyyy&overrideIssues=false",
    () => litMagApi.getLitMagRenewalDate({}),
  ],
  ["GET api/v1/product?format=list&trimmed=full", () => productApi.getProducts()],
  ["GET api/v1/pdp?format=list&list=4,30&trimmed=full", () => productApi.getThumbnails([4, 30])],
  [
    "GET api/v2/rdvn/category?list=members%E2%80%99-most-loved,a%26b&filter=hardcovers",
    () => productApi.getCategories(["members’-most-loved", "a&b"], "hardcovers"),
  ],
  [
    "GET api/v1/pdp/book/..%2F..%2Faccount%2FpasswordReset%3Femail%3Dx",
    () => productApi.getPdp("../../account/passwordReset?email=x"),
  ],
])("%s", async (expected, call) => {
  answers([]);
  await call();
  expect(sent()).toEqual([expected]);
});

test("ids that are too many for one URL are requested in parts, and the records keep their order", async () => {
  // Six digits and a comma for each of 1500 ids make about 10,500 characters, more than the 8000
  // that one URL may have here.
  const ids = Array.from({ length: 1500 }, (_, place) => 100_000 + place);
  // The last id of the first part is unknown, so that its response has one record less.
  answers([{ pdpId: 1 }], [{ pdpId: 2 }]);
  const titles = await productApi.getThumbnails(ids);
  expect(sent()).toHaveLength(2);
  expect(Math.max(...fetched.mock.calls.map(([address]) => address.length))).toBeLessThan(8000);
  // Ids without a record still take up a place in the result.
  expect(titles).toHaveLength(1500);
  // Finds the place of the id that opens the second request's list, without fixing the size of a
  // part.
  const second = ids.findIndex((id) => sent()[1]?.includes(`list=${id}`));
  // The second response's record belongs at that place; simply joining the two responses would put
  // it at index 1.
  expect(titles.findIndex((title) => title?.pdpId === 2)).toBe(second);
});

const credentials: LoginRequest = {
  email: "a@x.com",
  password: "p",
  fbId: null,
  fbToken: null,
  rememberMe: "true",
};
const wrongPassword = "The password you entered is not correct. Please try again or choose forgot password";

test("signing in keeps the keys, signing out forgets them whatever the server says", async () => {
  answers({ account: { id: 101 }, token: "T" });
  await accountApi.login(credentials);
  // The id is sent as a number but read back from storage as text.
  expect(await storage.getStorageObj("accountId")).toBe("101");
  expect(await storage.getStorageObj("token")).toBe("T");
  answers(new Error("Down."));
  await accountApi.logout();
  // The log-out request still needs the old token, although storage has lost it by the end.
  expect(fetched.mock.calls[0][1].headers.Authorization).toBe("T");
  expect(await storage.getStorageObj("accountId")).toBeNull();
  expect(await storage.getStorageObj("token")).toBeNull();
});

test("a sign-up waits for the pending log-out, whose response would clear the new session", async () => {
  answers({ id: 5 });
  let endLogOut = (_answer: Response) => {};
  // Applies to the next request alone, the log-out, which stays pending until endLogOut is called;
  // the sign-up after it gets the normal answer.
  fetched.mockReturnValueOnce(new Promise<Response>((resolve) => (endLogOut = resolve)));
  // Resolves while the server's response is still pending, so signing out doesn't keep the member
  // waiting.
  await accountApi.logout();
  const signUp = accountApi.createAccount({});
  // Lets the promise steps already queued run, so a sign-up that didn't wait would have shown up
  // in the requests by now.
  await new Promise(setImmediate);
  expect(sent()).toEqual([expect.stringMatching(/^DELETE/)]);
  endLogOut(new Response(""));
  expect(await signUp).toEqual({ id: 5 });
});

// The outdated-password code has to come through unchanged, while the other failures all end in
// the same wrong-password message.
test.each([
  ["a refusal", credentials, new Error("No."), wrongPassword],
  [
    "an outdated password",
    credentials,
    new Error("STRONG_PASSWORD_NOT_UPDATED"),
    "STRONG_PASSWORD_NOT_UPDATED",
  ],
  ["a response without an account", credentials, { token: "T" }, wrongPassword],
  ["a response that is only text", { accountId: 1 }, "Hello", wrongPassword],
])("a failed sign-in: %s", async (_, given, answer, message) => {
  answers(answer);
  await expect(accountApi.login(given)).rejects.toThrow(message);
  // Matters most for the response with a token but no account: its "T" must not be kept.
  expect(await storage.getStorageObj("token")).toBeNull();
});

test.each([[null], [""], ["soon"], ["2025-07-31T00:00:00.000Z"]])(
  "a renewal date is undefined unless the response is a date: %p",
  async (answer) => {
    answers(answer);
    expect(await trancheApi.getRenewalDate()).toEqual(
      answer?.startsWith("2025") ? new Date(answer) : undefined,
    );
  },
);

// A single feature that is not wrapped in a list counts as none too.
test.each([[null], [{ feature: "Addons" }]])("features that come as %p are none", async (answer) => {
  answers(answer);
  expect(await appFeatureApi.getAppFeatures()).toEqual([]);
});

test("the default price is that of the one-month plan, and none when there is none", async () => {
  const settings = { leadPolicy: { planSet: { id: 7 } } };
  const yearly = { cycles: 12, price: 150 };
  // The first response names the plan set, the second holds its plans. The yearly plan comes
  // first, so taking the first plan would yield 150 instead of 17.
  answers(settings, { tracks: { 1: [yearly, { cycles: 1, price: 17, cadPrice: 23 }] } });
  expect(await storeSettingsApi.getDefaultMonthlyLeadPrices()).toEqual({ US: 17, CA: 23 });
  answers(settings, { tracks: { 1: [yearly] } });
  expect(await storeSettingsApi.getDefaultMonthlyLeadPrices()).toEqual({});
});

test("an address check joins both street lines and yields no suggestions when it fails", async () => {
  const address = { street1: "1 Main St", street2: "Apt 2", city: "Troy", state: "NY", zip: "12180" };
  answers({ addresses: [{ street: "1 Main St Apt 2" }] });
  expect(await addressApi.validateAddress(address)).toHaveLength(1);
  expect(sent()[0]).toContain(`{"street":"1 Main St Apt 2","city"`);
  // The refusal must not reject the call: an address check that is down just yields an empty list.
  answers(new Error("Down."));
  expect(await addressApi.validateAddress(address)).toEqual([]);
});
