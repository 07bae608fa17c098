/*
 * Tests the club from the outside: requests go to the app in memory, and the checks read the
 * answers or look into the club's state. Each test makes its own app, so nothing carries over from
 * one test to the next. Within a test the requests build on each other, and their order matters: a
 * box must be filled before it ships, and a prize must be won before it is claimed. The clock
 * stands at 10 June 2025 wherever the shared helper opens the club, which makes cycle 130, June,
 * the current one.
 */
import type { AccountMessage, AppFeature, BoxItem, LitMagCarouselCard, ReadingChallenge } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { createApp } from "./app";
import { DEVELOPMENT_PASSWORD } from "./seed/members";
import { giftPlans } from "./seed/plans";
import type { ClubState } from "./state";

/** A club with one member who is signed in by the token "robin". */
const open = (member: unknown = {}, state: Partial<ClubState> = {}) => {
  // What a test passes is only a part of a member or of the state; createApp fills in the rest.
  // With an empty object, member 42 has the policy "Member" and three credits, as the test of the
  // claims cookie shows.
  const { app, club } = createApp({
    state: {
      today: "2025-06-10",
      accounts: { 42: member } as ClubState["accounts"],
      sessions: { robin: 42 },
      ...state,
    },
  });
  // Signs every request with the token "robin" unless the caller's headers replace it; an empty
  // authorization makes the visitor signed out.
  const send = async (method: string, path: string, body?: unknown, headers: Record<string, string> = {}) => {
    const answer = await app.request(path, {
      method,
      headers: { authorization: "robin", ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await answer.text();
    // Refusals often come as plain text, so the body is parsed only if the answer says that it is
    // JSON. That is why some tests compare the body with a string.
    const isJson = answer.headers.get("content-type")?.includes("json");
    return { status: answer.status, body: isJson ? JSON.parse(text) : text, headers: answer.headers };
  };
  // The member is looked up anew on each call, so a test sees the state as it is after its latest
  // request.
  return { club, send, member: () => club.state.accounts[42]! };
};

describe("controls", () => {
  it("merges fields into the seed, and resets to it", async () => {
    const { send, club } = open();
    // December is six cycles after June, hence the id 136 where the other tests have 130.
    await send("POST", "/_club/reset", {
      state: { today: "2025-12-24", catalogueSize: 200, store: { emergency: true } },
    });
    expect((await send("GET", "/api/v1/store?getFields=emergency,currentCycle")).body).toMatchObject({
      emergency: true,
      currentCycle: { id: 136, label: "December" },
    });
    expect(
      Object.values(club.state.products).filter(({ productType }) => productType === "book"),
    ).toHaveLength(200);
    // Objects are merged and lists replaced: emergency stays on from the reset although the patch
    // doesn't name it, while the empty list takes the place of all banners.
    await send("PATCH", "/_club/state", { store: { maintenance: true }, banners: [] });
    expect(club.state.store).toMatchObject({ emergency: true, maintenance: true });
    expect(club.state.banners).toEqual([]);
    // Here June gets the id 120 instead of 130. Cycle 121 must then be July, which shows that the
    // other cycles are counted from the current one.
    const june = { id: 120, label: "June", startDate: "2025-06-01T00:00:00.000Z" };
    await send("PATCH", "/_club/state", { store: { currentCycle: june } });
    expect((await send("GET", "/api/v1/cycle/121")).body.label).toBe("July");
    // Without a body nothing is merged, so even the emergency set by the first reset is gone.
    await send("POST", "/_club/reset");
    expect(club.state.store).toMatchObject({ emergency: false, maintenance: false });
  });

  it("answers by a rule as often as it says, then normally again, and logs every request", async () => {
    const { send } = open();
    const path = "/api/v1/cycle/130";
    await send("POST", "/_club/rules", [{ method: "GET", path, times: 2, status: 500, text: "Ouch." }]);
    // The requests run one after the other, since the rule is used up by the first two and the
    // third must get the normal answer.
    const answers = [await send("GET", path), await send("GET", path), await send("GET", path)];
    expect(answers.map(({ status, body }) => [status, body.label ?? body])).toEqual([
      [500, "Ouch."],
      [500, "Ouch."],
      [200, "June"],
    ]);
    const start = Date.now();
    // A rule without a status or text only delays: the normal answer still comes, but 60 ms later.
    // The bound below is 50 ms, which leaves room for imprecise timers.
    await send("POST", "/_club/rules", [{ path, delayMs: 60 }]);
    expect((await send("GET", path)).body.label).toBe("June");
    expect(Date.now() - start).toBeGreaterThan(50);
    const { body: log } = await send("GET", "/_club/requests");
    // Four entries for the four requests to the cycle. The posts that set the rules are not in the
    // log.
    expect(log.map((entry: { status: number }) => entry.status)).toEqual([500, 500, 200, 200]);
  });
});

describe("identity", () => {
  it("knows a new prospect by the cookie until the first sign-in", async () => {
    const { send } = open();
    const account = { trackId: 1, email: "new@example.com", countryCode: "US" };
    // A token that belongs to no session doesn't stop somebody from becoming a prospect.
    const created = await send("POST", "/api/v1/account", { account }, { authorization: "long gone" });
    expect(created.body).toMatchObject({ hasPassword: false, policy: { type: "Lead" } });
    // Only the name and value before the first semicolon go back, as a browser would send them.
    // The empty authorization makes the cookie the sole proof of who is asking.
    const visitor = { authorization: "", cookie: created.headers.getSetCookie()[0]!.split(";")[0]! };
    // Sends the whole account back with a password and 99 credits. The password is taken, but
    // credits are not the visitor's to set, so they stay at 0.
    const saved = await send(
      "PUT",
      "/api/v1/account",
      { ...created.body, password: "abcdef1!", credits: 99 },
      visitor,
    );
    expect(saved.body).toMatchObject({ hasPassword: true, credits: 0 });
    expect(JSON.stringify(saved.body)).not.toContain("abcdef1!");
    // The first sign-in turns the policy from "Lead" into "User".
    expect((await send("PUT", "/api/v2/rdvn/account/createUserAccount", {}, visitor)).body.policy.type).toBe(
      "User",
    );
    // The same email address can't open a second account, even when the request comes from another
    // member's session.
    expect((await send("POST", "/api/v1/account", { account })).body).toBe(
      "Looks like you already have an account.",
    );
  });

  it("answers a wrong password, a missing sign-in and an ended one differently", async () => {
    const { send } = open({ account: { email: "robin@example.com" } });
    const signIn = (password: string) =>
      send("POST", "/api/v1/account/token_auth", { email: "robin@example.com", password });
    expect((await signIn("guess")).status).toBe(401);
    // The account was given nothing but an email address, and still opens with the development
    // password.
    expect((await signIn(DEVELOPMENT_PASSWORD)).body).toMatchObject({
      account: { id: 42 },
      token: expect.any(String),
    });
    // The word "undefined" as a token counts as no sign-in at all, hence 401. A token whose
    // session has ended gets 403 further down.
    expect((await send("GET", "/api/v1/box", undefined, { authorization: "undefined" })).status).toBe(401);
    // Robin is member 42, and a valid session doesn't help to log in as member 1001.
    expect((await send("GET", "/api/v1/account/login?member_id=1001")).status).toBe(401);
    // From here on "robin" is an ended session. The box refuses it, the token check answers with
    // no account, and a book's page is open to everybody and still comes.
    await send("DELETE", "/api/v1/account/revoke_token", {});
    expect((await send("GET", "/api/v1/box")).status).toBe(403);
    expect((await send("GET", "/api/v1/account/check_token")).body).toEqual({ accountId: null });
    expect((await send("GET", "/api/v1/pdp/book/1401")).status).toBe(200);
  });

  it("redeems a gift for nobody but the member who is signed in", async () => {
    const { send, club } = open();
    const sent = { id: 1001, email: "new@example.com", address: { street1: "1 Main St" } };
    // A deep copy, because the club changes its state in place; a mere reference would be compared
    // with itself and always match.
    const before = structuredClone(club.state.accounts);
    // The body names member 1001 by id, but without a session that must neither redeem the gift
    // nor change an address.
    const answer = await send("PUT", "/api/v2/rdvn/gift/BOOKGIFT", sent, { authorization: "" });
    expect([answer.status, club.state.accounts]).toEqual([401, before]);
  });

  it("sends the member's claims as the first cookie", async () => {
    const { headers } = await open().send("GET", "/api/v1/account/check_token");
    // The cookie's value has three parts divided by dots, and the claims are the middle one, as
    // base64url. That alphabet has no equals sign before the padding, so splitting at "=" leaves
    // the part whole.
    const [, claims] = headers.getSetCookie()[0]!.split("=")[1]!.split(".");
    expect(JSON.parse(Buffer.from(claims!, "base64url").toString())).toMatchObject({
      sub: 42,
      pol: "Member",
      cre: 3,
    });
  });

  it("refuses card numbers and keeps none in its log", async () => {
    const { send, club } = open();
    // Each refusal is reported on the console. The spy keeps that out of the test's output and
    // lets the last line count one report for each of the two requests.
    const error = jest.spyOn(console, "error").mockImplementation(() => {});
    expect((await send("POST", "/svc/commerce/addPayment", { nonce: "4242 4242 4242 4242" })).status).toBe(
      400,
    );
    expect((await send("GET", "/api/v1/promo/4242424242424242")).status).toBe(400);
    // Looks for a mere group of four digits, so a number that is kept in part, or with its spaces,
    // fails too. The log covers both the body and the path.
    expect(JSON.stringify(club.requests)).not.toMatch(/4242/);
    expect(error).toHaveBeenCalledTimes(2);
  });
});

describe("the box", () => {
  const box = "/api/v1/box";

  it("pays with credits first, ships once and starts a new box", async () => {
    // Two credits for three books, and two boxes so far, so that this shipment is the third and
    // lifts the member to "Friend".
    const { send, member } = open({ account: { credits: 2, loyaltyStats: { boxes: 2 } } });
    await send("PUT", `${box}/9002?add&withMessages`, { promoProducts: null, experiment: [] });
    await send("PUT", `${box}/9006?add&withMessages`, { promoProducts: null, experiment: [] });
    // The pick comes last but goes to the front of the items and takes the first credit. Book 9002
    // takes the second, which leaves 9006 to be paid for.
    const { body: picked } = await send("PUT", `${box}/9001?selection&withMessages`, {});
    expect(
      picked.box.items.map((item: { creditApplied: boolean; price: number }) => [
        item.creditApplied,
        item.price,
      ]),
    ).toEqual([
      [true, 0],
      [true, 0],
      [false, 14.99],
    ]);
    // 14.99 and the tax on it, rounded to 1.20.
    expect(picked.box.total).toBe(16.19);

    const { body: shipped } = await send("PUT", `${box}?ship&withMessages`, { isPostEnroll: false });
    // The answer to a shipment holds the box that was shipped. The new, empty one shows only when
    // the box is next fetched.
    expect(shipped.box.id).toBe(picked.box.id);
    expect(shipped.account).toMatchObject({
      credits: 0,
      loyaltyTier: "Friend",
      loyaltyStats: { boxes: 3, loyaltyTier: "Friend" },
      cycleActions: {
        cycleResponseIsShipment: true,
        canShip: false,
        shipmentTransactionDetails: { id: picked.box.id },
      },
    });
    // The month has had its answer, so a second shipment is refused and the history keeps the
    // three products of the first.
    expect((await send("PUT", `${box}?ship&withMessages`, {})).status).toBe(400);
    expect(member().history[130]?.box?.products).toHaveLength(3);
    expect((await send("GET", box)).body).toMatchObject({ items: [], total: 0 });
    // The shipped box's id is also the key to its receipt, which must show the same total as a
    // formatted price.
    const quote = await send("GET", `/api/v1/quote/shipment?accountHistoryId=${shipped.box.id}`);
    expect(quote.body.lines.total.price).toBe("$16.19");
  });

  // Each row gives the member, what goes into the box ("add", "selection" or "both") and the
  // refusal expected. In the last two rows the one credit pays for the pick, so the add-on costs
  // money and needs a card that works.
  it.each([
    ["without a pick", {}, "add", "Pick your book of the month before you ship your box."],
    ["without a credit and a card", { card: null, account: { credits: 0 } }, "selection", "payment"],
    ["with a card that fails", { card: { isRefused: true }, account: { credits: 1 } }, "both", "payment"],
    ["without a card", { card: null, account: { credits: 1 } }, "both", "payment"],
  ])("ships nothing %s", async (_, given, command, message) => {
    const { send, member } = open(given);
    if (command !== "add") await send("PUT", `${box}/9001?selection&withMessages`, {});
    if (command !== "selection") await send("PUT", `${box}/9002?add&withMessages`, {});
    expect((await send("PUT", `${box}?ship&withMessages`, {})).body).toBe(message);
    // A refused shipment must not count as the month's answer, or the member couldn't try again.
    expect(member().account.cycleActions?.hasCycleResponse).toBe(false);
  });

  it.each([
    ["US", 16.99],
    ["CA", 22.99],
  ])("sells the month’s book to a member in %s without a credit for $%d", async (countryCode, price) => {
    // The renewal plan is a yearly one, whose price isn't that of a book.
    const { send } = open({ account: { countryCode, credits: 0, renewalPlan: { price: 179.99 } } });
    // Without a credit the pick costs the monthly plan's price in the member's currency. Were it
    // taken from the renewal plan, the line would say 179.99.
    await send("PUT", `${box}/9001?selection`, {});
    const { body } = await send("PUT", `${box}?ship`, {});
    // The first line is the goods before tax; the tax has a line of its own after it.
    expect(body.box.lines[0]).toEqual({ amount: price, resourceType: "Product" });
    expect(body.account.credits).toBe(0);
  });

  // A paused or lapsed member may add one book whatever the tier: the first row has a BFF and
  // still allows 1. Otherwise the tier decides, with 2 for a new member and 4 for a Friend.
  it.each([
    [1, { policy: { type: "Rejoin", subType: "Pause" }, loyaltyTier: "BFF" }],
    [1, { policy: { type: "Rejoin", subType: "Rejoin C" }, loyaltyTier: "Friend" }],
    [2, { loyaltyTier: "New Member" }],
    [4, { loyaltyTier: "Friend" }],
  ])("takes %d add-ons at most with %j", async (allowed, account) => {
    const { send, member } = open({ account });
    const add = async (id: number) => (await send("PUT", `${box}/${id}?add`, {})).status;
    // One more than allowed, so that the last is the one refused. With 4 allowed, that is the
    // magazine 501, which counts as an add-on when bought alone.
    const books = [9002, 9003, 9004, 9006, 501].slice(0, allowed + 1);
    for (const id of books.slice(0, allowed)) expect(await add(id)).toBe(200);
    // Adding 9002 again is accepted in a full box because it replaces its own line; the number of
    // items stays the same.
    expect([await add(books[allowed]!), await add(9002)]).toEqual([400, 200]);
    expect(member().box.items).toHaveLength(allowed);
  });

  it("lists for the add-on coupon only what would cost something", async () => {
    const { send } = open();
    // With litMagSubIntro the issue comes with the magazine's subscription. It is among the items
    // but not among the books that the coupon looks at.
    await send("PUT", `${box}/501?add`, { litMagSubIntro: true });
    const { body } = await send("PUT", `${box}/9002?add`, {});
    const ids = (items: BoxItem[]) => items.map(({ product }) => product.id);
    expect([ids(body.box.items), ids(body.box.books)]).toEqual([[501, 9002], [9002]]);
    // Without the flag the same issue is an ordinary add-on. The new line replaces the old one and
    // goes to the end, so 501 now follows 9002 and is listed among the books.
    const bought = (await send("PUT", `${box}/501?add`, {})).body.box;
    expect(ids(bought.books)).toEqual([9002, 501]);
  });

  it("skips a month, keeps the add-ons and takes the skip back", async () => {
    const { send, member } = open();
    await send("PUT", `${box}/9001?selection&withMessages`, {});
    await send("PUT", `${box}/9002?add&withMessages`, {});
    // Skipping takes the pick out of the box, and only 9002 stays for a later month.
    const { body } = await send("PUT", `${box}?skip&withMessages`, {});
    expect(body.account.cycleActions).toMatchObject({ cycleResponseIsSkip: true, canShip: false });
    expect(body.box.items).toHaveLength(1);
    expect(member().history[130]?.box?.type).toBe("Skip");
    expect((await send("PUT", `${box}?unskip&withMessages`, {})).body.account.cycleActions.canShip).toBe(
      true,
    );
    // Once the skip has been taken back there is none left to undo.
    expect((await send("PUT", `${box}?unskip&withMessages`, {})).status).toBe(400);
  });
});

/**
 * The end of the payment method's id becomes the last four digits of the card on file, which the
 * next test checks as "1881".
 */
const card = { stripeInfo: { paymentMethodId: "pm_visa_1881" } };

it("prices a plan with a promotion, and charges a prospect who joins once for it", async () => {
  const { send, member } = open({ account: { policy: { type: "User" }, credits: 0 }, card: null });
  // An unknown code is no error; the answer is an empty result.
  expect((await send("GET", "/api/v1/promo/NOPE/11?trackId=1")).body).toBeNull();
  const { body: promo } = await send("GET", "/api/v1/promo/TEN/11?trackId=1");
  const quote = await send("GET", `/api/v1/quote/subscription?planId=11&promoId=${promo.id}&countryCode=US`);
  expect(quote.body.lines).toMatchObject({
    subscription: { price: "$16.99" },
    promo: { code: "TEN", price: "$9.99" },
  });
  const plan = { id: 11 };
  // With no card on file and none sent, joining is refused with 402. The same request then works
  // with a card, so the refusal hasn't made the prospect a member.
  expect((await send("POST", "/api/v1/account/join", { plan })).status).toBe(402);
  await send("POST", "/api/v1/account/join", { plan, promoCode: promo.code, ...card });
  // The purchase is filed under the current cycle and then under the plan's id, with both the full
  // and the reduced price. The plan brings the one credit.
  expect(member()).toMatchObject({
    card: { last4: "1881" },
    history: {
      130: { subscriptionPurchases: { 11: { type: "enrollment", promoPrice: "$9.99", price: "$16.99" } } },
    },
    account: {
      credits: 1,
      policy: { type: "Member" },
      renewalPlan: { id: 11 },
      cycleActions: { canShip: true },
    },
  });
});

it.each([
  ["joins", "POST", "/api/v1/account/join", { plan: { id: 11 }, ...card }],
  ["redeems a gift", "PUT", "/api/v2/rdvn/gift/BOOKGIFT", {}],
])("makes a prospect who signs up and %s a New Member", async (_, method, path, body) => {
  const { send, club } = open();
  await send("POST", "/api/v1/account", { account: { email: "new@example.com" } });
  const { account } = club.memberByEmail("new@example.com")!;
  // Lets the token "robin" stand for the new prospect, so that the request under test comes from
  // that account and not from member 42.
  club.state.sessions.robin = account.id;
  await send(method, path, body);
  // The account was fetched before the request, so this also relies on the club changing it in
  // place. The tier is held in two places, and both must change.
  expect(account).toMatchObject({ loyaltyTier: "New Member", loyaltyStats: { loyaltyTier: "New Member" } });
});

it("offers whose gift has ended a plan that they can buy", async () => {
  const policy = { type: "Rejoin", subType: "Rejoin F" };
  const { send } = open({ account: { policy, lastPlan: giftPlans[0] } });
  const { body: plan } = await send("GET", "/api/v2/rdvn/plan/account-rejoin-plan?exp138=0");
  // Joining with a gift plan is refused, as the table further down shows. The plan suggested to a
  // member whose last one was a gift must therefore be another, and joining with it must work.
  expect((await send("POST", "/api/v1/account/join", { plan, ...card })).status).toBe(200);
});

it("adds to a plan’s price what its credits don’t pay for in the first box", async () => {
  const { send } = open({ account: { policy: { type: "User" }, credits: 0 } });
  await send("PUT", "/api/v1/box/9001?selection", {});
  await send("PUT", "/api/v1/box/9002?add", {});
  const subtotalOf = async (plan: number) =>
    (await send("GET", `/api/v1/quote/subscription?planId=${plan}&countryCode=US`)).body.lines.subtotal.price;
  // The pick is covered by the plan. Plan 11 leaves the add-on to be paid, 16.99 + 14.99 = 31.98,
  // while the credits of plan 12 cover it too and the price stays at 179.99.
  expect([await subtotalOf(11), await subtotalOf(12)]).toEqual(["$31.98", "$179.99"]);
});

it("sells an audiobook once, for a credit that the fifth Hearbit gives back", async () => {
  // The audiobook takes the only credit and earns two Hearbits. That makes 3 + 2 = 5, which gives
  // a credit back, so the member ends with 1 again.
  const { send, member } = open({ account: { credits: 1, loyaltyStats: { earnings: 3 } } });
  const { body: page } = await send("GET", "/api/v1/pdp/book/2145");
  const order = { digitalAssetId: page.audiobook.id, withAccount: true, isAudioBookSelection: true };
  const path = "/api/v2/rdvn/digitalAssetPurchase";
  // The same order is refused for a Canadian and accepted for an American, with nothing else
  // changed in between.
  member().account.countryCode = "CA";
  expect((await send("POST", path, order)).status).toBe(400);
  member().account.countryCode = "US";
  expect((await send("POST", path, order)).body).toMatchObject({
    audioBooks: [{ pdpId: 2145, title: "The Salt Road" }],
    account: { credits: 1, loyaltyStats: { earnings: 5 } },
    earnings: 2,
  });
  // The credit that came back would pay for it, so the refusal is due to the audiobook being owned
  // already.
  expect((await send("POST", path, order)).status).toBe(400);
  expect(member().account.credits).toBe(1);
  // The audiobook was June's selection, so June's box can no longer ship.
  expect(member().account.cycleActions).toMatchObject({ cycleResponseIsAudiobook: true, canShip: false });
  expect(member().history[130]).toMatchObject({
    label: "June",
    audioBookPurchases: [{ audiobook: { title: "The Salt Road", creditApplied: true } }],
  });
});

describe("the reading challenge", () => {
  const rate = (rating: string, review = "") => ({ rating, review, isNewRating: true });

  it("completes a badge and a tier with one rating, and doesn't count a second one of the same book", async () => {
    // The feature makes 2025 the current year; without it ratings would count for 2024.
    const { send, club } = open({}, { appFeatures: [{ feature: "Reading Challenge 2025" }] });
    const bff = club.memberByEmail("bff@example.com")!;
    club.state.sessions.robin = bff.account.id;
    // An unrated book on the seeded member's shelf that already waits for the badge, which stands
    // at 14 of 15.
    const [unread] = bff.bookshelf.filter(({ rating }) => !rating);
    const path = `/api/v1/reading_challenge/${unread!.pdpId}/rating`;
    const boss = (body: { readingChallenge: ReadingChallenge }) =>
      Object.values(body.readingChallenge[2025]![1]!.badges!)[0]!.readingChallengeStats;

    // A rating outside the known ones is refused, and the badge stays where it was.
    expect((await send("PUT", path, rate("splendid"))).status).toBe(400);
    // A book that wasn't read doesn't count, but it goes on waiting. That is why the next rating
    // of the same book can bring the badge to 15.
    expect(boss((await send("PUT", path, rate("didn't read"))).body).current).toBe(14);
    const { body } = await send("PUT", path, rate("loved"));
    expect(boss(body)).toMatchObject({ current: 15, completed: true });
    expect(body.bookshelf[0]).toMatchObject({ pdpId: unread!.pdpId, rating: "loved" });
    // The book has been counted, so a changed rating leaves the badge at 15.
    expect(boss((await send("PUT", path, rate("liked"))).body).current).toBe(15);

    const { body: messages } = await send("GET", "/api/v1/account_message");
    const popup = messages.find(({ message }: AccountMessage) => message.endsWith("2025 Tier 1 Popup"));
    expect(popup.messageList).toEqual([{ active: true }]);
    const { body: seen } = await send("PUT", "/api/v1/account_message", { messageId: popup.id });
    // A message that has been seen stays in the list and only becomes inactive.
    expect(seen).toContainEqual({ ...popup, messageList: [{ active: false }] });
  });

  it("begins when a prospect signs up", async () => {
    const { send } = open({}, { appFeatures: [{ feature: "Reading Challenge 2025" }] });
    const account = { email: "new@example.com", countryCode: "US" };
    const created = await send("POST", "/api/v1/account", { account }, { authorization: "" });
    const cookie = created.headers.getSetCookie()[0]!.split(";")[0]!;
    const visitor = { authorization: "", cookie };
    await send("PUT", "/api/v1/account", { ...created.body, password: "abcdef1!" }, visitor);
    const { body } = await send("PUT", "/api/v1/reading_challenge/1403/rating", rate("loved"), visitor);
    // An account with a password is enough to get the year's badges; this visitor hasn't joined
    // with a plan or received a box.
    expect(Object.keys(body.readingChallenge[2025][1].badges)).toHaveLength(7);
  });

  it("shows others a member's review, as last changed", async () => {
    const { send } = open({ account: { firstName: "Robin", lastName: "Ashdown" } });
    const reviews = async (rating: string) => (await send("GET", `/api/v1/review/1403/${rating}/5`)).body;
    await send("PUT", "/api/v1/reading_challenge/1403/rating", rate("liked", "Warm."));
    await send("PUT", "/api/v1/reading_challenge/1403/rating", rate("loved", "Warm, and wise."));
    const written = { first_name: "Robin", last_name: "A", rating: "loved", review: "Warm, and wise." };
    // Others see only the first letter of the last name, and the second rating has replaced the
    // first.
    expect((await reviews("all"))[0]).toMatchObject(written);
    expect(await reviews("all")).toHaveLength(5);
    // The member's review has moved to "loved", so the list of "liked" ones must no longer hold
    // it.
    expect(await reviews("liked")).not.toContainEqual(expect.objectContaining({ first_name: "Robin" }));
  });

  it("gives a prize once, and only to a member who has won it", async () => {
    const won = "Reading Challenge 2024 Tier 1";
    // No feature is given, so 2024 is the year under way here.
    const { send, member } = open();
    const claim = (promo: number, productId: number) =>
      send("PUT", `/api/v1/box/promo/${promo}`, { productId, memo: "Reading Challenge Prize" });
    const { body: promo } = await send("GET", "/api/v1/promo/RC2024A");
    expect((await claim(promo.id, 22280)).body).toBe("That prize has yet to be won.");
    // The active message is the proof of the prize. Setting it stands in for completing the tier.
    await send("PATCH", "/_club/state", {
      accounts: { 42: { messages: [{ message: won, messageList: [{ active: true }] }] } },
    });
    // Each pair is wrong in one way: a book that is no prize, a product that this promotion
    // doesn't give, and the right product under another promotion's id.
    for (const [id, product] of [
      [promo.id, 9001],
      [promo.id, 22310],
      [33, 22280],
    ])
      expect((await claim(id, product)).status).toBe(400);
    // A prize can't be had by way of an ordinary add-on either, even by a member who has won it.
    expect((await send("PUT", "/api/v1/box/22280?add&withMessages", {})).status).toBe(400);
    expect((await claim(promo.id, 22280)).status).toBe(200);
    await send("PUT", "/api/v1/box/9001?selection&withMessages", {});
    // A credit pays for the pick and the prize is free, so nothing is left to charge.
    expect((await send("PUT", "/api/v1/box?ship&withMessages", {})).body.box.total).toBe(0);
    expect(member().messages).toMatchObject([{ message: won, messageList: [{ active: false }] }]);
    // The box with the prize has shipped and the new one is empty, so it is the used message that
    // refuses a second claim.
    expect((await claim(promo.id, 22280)).status).toBe(400);
  });
});

describe("what only some members may have", () => {
  const tier = (loyaltyTier: string) => ({ account: { loyaltyStats: { loyaltyTier } } });
  const yrvn = { appFeatures: [{ feature: "YRVN 2024", status: "Active" }] };
  const votes = { votes: [{ pdpId: 1410, voteRank: 1 }] };
  // Sends no card of its own, so the one on file pays. That is why the same gift is refused with
  // 402 when the member has none.
  const gift = { gift: { plan: { id: 21 }, deliveryMethod: "email" }, payment: { nonce: null } };
  const noCard = { card: null };
  const asset = "/api/v2/rdvn/digitalAssetPurchase";
  // The coupon pays only for audiobooks that are offered free: the table redeems 7145 with it, but
  // not 7147.
  const free = { account: { coupons: [{ type: "Free Audiobook", status: "Unused" }] } };

  // The columns are the title, the status expected, the method, path and body, then what the
  // member has and, where needed, the club's state. Many rows differ from a neighbour in one thing
  // only, so that the status can be put down to it: the vote after the ballot is the Friend's vote
  // without the feature.
  it.each<[string, number, string, string, unknown, unknown, unknown?]>([
    ["a vote of a Friend", 200, "POST", "/api/v2/rdvn/yrvn/2025", votes, tier("Friend"), yrvn],
    ["a vote of a new member", 422, "POST", "/api/v2/rdvn/yrvn/2025", votes, tier("New Member"), yrvn],
    ["a vote after the ballot", 422, "POST", "/api/v2/rdvn/yrvn/2025", votes, tier("Friend")],
    [
      "a vote for no book",
      400,
      "POST",
      "/api/v2/rdvn/yrvn/2025",
      { votes: [{ pdpId: 0 }] },
      tier("BFF"),
      yrvn,
    ],
    ["a gift", 200, "POST", "/api/v2/rdvn/gift", gift, {}],
    ["a gift without a card", 402, "POST", "/api/v2/rdvn/gift", gift, noCard],
    ["a gift of a monthly plan", 400, "POST", "/api/v2/rdvn/gift", { gift: { plan: { id: 11 } } }, {}],
    [
      "a gift at a newcomer’s price",
      400,
      "POST",
      "/api/v2/rdvn/gift",
      { gift: { ...gift.gift, promo: "TEN" } },
      {},
    ],
    ["a used gift", 409, "PUT", "/api/v2/rdvn/gift/OLDGIFT", {}, {}],
    [
      "a gift plan to join with",
      400,
      "POST",
      "/api/v1/account/join",
      { plan: { id: 21 } },
      { account: { policy: { type: "User" } } },
    ],
    ["a second joining", 409, "POST", "/api/v1/account/join", { plan: { id: 11 } }, {}],
    ["a plan that is not on offer", 400, "PUT", "/api/v1/account/renewInto/15?overridePlans=false", {}, {}],
    ["a plan of the offer", 200, "PUT", "/api/v1/account/renewInto/15?overridePlans=true", {}, {}],
    [
      "a fourth audiobook",
      400,
      "POST",
      asset,
      { digitalAssetId: 7145 },
      { account: { audiobooksPurchasedThisCycle: 3 } },
    ],
    ["a free audiobook", 200, "POST", `${asset}/redeem`, { digitalAssetId: 7145 }, free],
    ["an audiobook that is not free", 400, "POST", `${asset}/redeem`, { digitalAssetId: 7147 }, free],
    ["somebody else’s audiobook", 404, "GET", `${asset}/audiobook/7147?isZip=true`, undefined, {}],
    [
      "a second subscription",
      409,
      "POST",
      "/api/v2/rdvn/lit-mag/subscribe",
      {},
      { account: { litMagPolicy: { type: "Member" } } },
    ],
    [
      "a second free issue",
      400,
      "PUT",
      "/api/v1/box/501?add",
      { litMagSubIntro: true },
      { account: { litMagPolicy: { isIntroOfferQualified: false } } },
    ],
    ["a member’s deletion", 409, "PUT", "/api/v1/account/markDeleteAccount", {}, {}],
    [
      "a poll’s answer that is none",
      400,
      "PUT",
      "/api/v1/dynamic_homepage/accountPollAnswers/31",
      { pollAnswerId: 5 },
      {},
    ],
  ])("%s: %d", async (_, status, method, path, body, given, state = {}) => {
    const { send } = open(given, state as Partial<ClubState>);
    expect((await send(method, path, body)).status).toBe(status);
  });

  it("gives no discount on a plan for a prize’s code", async () => {
    const { send } = open();
    expect((await send("GET", "/api/v1/promo/RC2025A/11?trackId=1")).body).toBeNull();
    // The quote takes no notice of the promotion's id and charges the full 16.99 with 1.36 tax.
    const quote = await send("GET", "/api/v1/quote/subscription?planId=11&promoId=61&countryCode=US");
    expect(quote.body.lines.total.price).toBe("$18.35");
  });
});

it("serves a bought audiobook as one archive of the announced size, and as files with signed addresses", async () => {
  const { send } = open({ audiobooks: [7148] }, { downloadBytesPerSecond: null });
  const path = "/api/v2/rdvn/digitalAssetPurchase";
  const [{ fileSize }] = (await send("GET", path)).body;
  const packed = await send("GET", `${path}/audiobook/7148?isZip=true`);
  // The list announces the size before the download, so the archive must have exactly that many
  // bytes.
  expect(Number(packed.headers.get("content-length"))).toBe(fileSize);
  const { body: address } = await send("GET", `${path}/signedUrl/7148?fileName=SaltWinter_01.mp3`);
  // The answer is a full address, but the app in memory is asked only for its path and query,
  // which carry the signature.
  const local = new URL(address);
  // Signed out on purpose: the signature alone must open the file.
  const visitor = { authorization: "" };
  const part = await send("GET", local.pathname + local.search, undefined, {
    ...visitor,
    range: "bytes=0-3",
  });
  // Four bytes were asked for, hence 206 for partial content. "RIFF" is how a WAV file begins,
  // whatever the file's name says.
  expect([part.status, part.body]).toEqual([206, "RIFF"]);
  // The signature belongs to one file name, so it must not open the next recording.
  const other = local.pathname.replace("_01", "_02") + local.search;
  expect((await send("GET", other, undefined, visitor)).status).toBe(403);
});

it("names the buttons of the magazine’s cards by what they do for this member", async () => {
  const { send } = open();
  const path = "/api/v2/rdvn/lit-mag";
  const firstButtons = async (visitor = {}) => {
    const { body } = await send("GET", `${path}/carousel`, undefined, visitor);
    // Turned into text because a set compares objects by identity. Equal buttons then fall
    // together, and a set of one means that every card has the same button.
    return new Set(body.map((card: LitMagCarouselCard) => JSON.stringify(card.primaryCtaCopy)));
  };
  const named = (text: string) => new Set([expect.stringContaining(text)]);
  // The button changes twice: a visitor is offered the box, a member without the subscription is
  // told about it first, and a subscriber is offered the box again.
  expect(await firstButtons({ authorization: "" })).toEqual(named("Add to box"));
  expect(await firstButtons()).toEqual(named("Learn more"));
  await send("POST", `${path}/subscribe`, {});
  expect(await firstButtons()).toEqual(named("Add to box"));
});

it("has a page behind the tracking link of every delivered box", async () => {
  const { send, club } = open();
  club.state.sessions.robin = club.memberByEmail("friend@example.com")!.account.id;
  const { body: history } = await send("GET", "/api/v2/rdvn/account_history/displayed");
  // The history is keyed by cycle, so this is last month's box, which has been delivered by now.
  const { trackingLink } = history[club.currentCycle.id - 1].box.status;
  expect((await send("GET", trackingLink)).body).toContain("Your parcel");
});

it("leaves out features for Americans when a Canadian asks", async () => {
  const appFeatures: AppFeature[] = [
    { feature: "Addons", population: "All" },
    { feature: "Audio Books", population: "US" },
  ];
  const { send, member } = open({}, { appFeatures });
  const features = async () => (await send("GET", "/api/v1/app_feature")).body;
  expect(await features()).toEqual(appFeatures);
  member().account.countryCode = "CA";
  // Only the feature for all populations is left; the one for "US" is gone.
  expect(await features()).toEqual(appFeatures.slice(0, 1));
});

it("answers every request of the signed-out app", async () => {
  const { send } = open();
  const paths = [
    "v1/store",
    "v1/app_feature/",
    "v1/experiment/",
    "v1/analytics/",
    "v1/message/account_status",
    "v1/promo/banner",
    "v1/termsOfUse/account/US",
    "v1/productMessage/9001?parse=true&isMember=false",
    "v1/review/1401/all/5",
    "v1/dynamic_homepage?region=US",
    "v0/account/rafSkipRenewalOfferData",
    "v2/rdvn/gift/landing?parsed=true&region=US",
    "v2/rdvn/category?list=current-features,nowhere&filter=hardcovers",
    "v2/rdvn/lit-mag/500?parsed=true",
    "v2/rdvn/yrvn/yrvn_finalists/2024",
  ];
  const refused = await Promise.all(
    paths.map(async (path) => {
      // The token belongs to no session, as when the app still sends an old one. Pages that need
      // no sign-in must answer all the same.
      const { status } = await send("GET", `/api/${path}`, undefined, { authorization: "ended" });
      return status === 200 ? [] : [`${status} ${path}`];
    }),
  );
  // Failures are gathered as status and path, so one run names every request that was refused.
  expect(refused.flat()).toEqual([]);
});

it("draws the badges that nobody has earned yet, each in its own shape", async () => {
  const { app } = createApp();
  for (const [file, size] of [
    ["svgs/rc2024/write_up_wizard_locked_final.svg", "0 0 60 60"],
    ["Reading_Challenge/horsesmouth_locked.svg", "0 0 106 127"],
  ]) {
    // Asked without any token: pictures are served to everybody.
    const drawing = await (await app.request(`/static/${file}`)).text();
    expect(drawing).toContain(`viewBox="${size}"`);
    expect(drawing).toContain(ColorPalette.rcIncompleteStroke);
  }
});

it("has every picture and recording that it is asked for", async () => {
  const { app } = createApp();
  // The type tells what is really sent, not what the name ends in: covers named .jpg come as PNG,
  // and previews named .mp3 as WAV. Even a path made up for this test gets a drawing.
  for (const [path, type] of [
    ["covers/list/SaltRoad_CA_1.jpg", "image/png"],
    ["covers/list/Vert_NeverHeardOfIt.png", "image/png"],
    ["audiobook_covers/SaltRoad_Audio.jpg", "image/png"],
    ["Readicons/Happy.svg", "image/svg+xml"],
    ["some/where/else.svg", "image/svg+xml"],
    ["audiobook_previews/SaltRoad_Preview.mp3", "audio/wav"],
  ]) {
    const answer = await app.request(`/static/${path}`);
    // The path is compared along with the type so that a failure shows which file it was.
    expect([path, answer.headers.get("content-type")]).toEqual([path, type]);
    expect((await answer.arrayBuffer()).byteLength).toBeGreaterThan(100);
  }
});
