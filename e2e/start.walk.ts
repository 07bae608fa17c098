/*
 * Follows the app from its opening to a usable first page, for a visitor, a member abroad, a
 * member with a notice about their account and today's club. Besides the texts on the page, the
 * walks check the club's log of requests: which were sent, how often and with which token.
 * Requests that follow the first view can come late, so those checks sit inside until.
 */
import assert from "node:assert/strict";
import { todaysClub } from "../club/seed/today";
import { walk } from "./harness/walk";

/** Each of them once, in any order: the app sends them together. */
const eachOnce = (lines: string[], expected: string[]) =>
  assert.deepEqual(lines.filter((line) => expected.includes(line)).sort(), [...expected].sort());
/**
 * The smallest tree that holds one paragraph: a root, a p and its text.
 */
const text = (words: string) => [
  { nodeType: "ROOT", children: [{ nodeType: "p", children: [{ nodeType: "TEXT", text: words }] }] },
];

walk("a visitor signs in and finds the month", async (walker) => {
  const { month, open, press, fill, see, until, asked, club, page } = walker;
  month();
  await open();
  await see("Fiction,");
  await see("Get started");
  assert.equal(asked("GET store?getFields=emergency").length, 1);
  // Without a token there is no account to check and no month to load, so neither may be asked for
  // yet.
  assert.deepEqual([...asked("GET account/check_token"), ...asked("GET cycle/")], []);
  assert.ok(club.requests.every(({ headers }) => !headers.authorization));
  await page.evaluate(`localStorage.setItem("hasLoggedInBefore", "true")`);

  await press("Get Started Button");
  await see("First things first.");
  await fill("Enter Email", "member@example.com");
  await press("Continue CTA");
  await see("Well hello again.");
  await fill("Enter Password", "bookclub1!");
  await press("Continue CTA");
  await see("June books");
  await page.getByRole("tab", { name: "June" }).waitFor();

  // The body is compared whole, so an added or missing field fails as well; rememberMe is the text
  // "true", not a boolean.
  const signIn = club.requests.findIndex(({ path }) => path.endsWith("account/token_auth"));
  assert.deepEqual(club.requests[signIn]?.body, {
    email: "member@example.com",
    password: "bookclub1!",
    fbId: null,
    fbToken: null,
    rememberMe: "true",
  });
  const token = await page.evaluate(`localStorage.getItem("token")`);
  // Starts at the account status, since earlier requests could be sent before there was a token.
  // From there on each one must carry exactly the token that the browser has stored.
  const load = club.requests.slice(club.requests.findIndex(({ path }) => path.includes("account_status")));
  assert.ok(load.every(({ headers }) => headers.authorization === token));
  const { id } = club.currentCycle;
  // The months on both sides are loaded too: for a current id of 50 these are 51 and 49, each
  // asked for once.
  await until(() => eachOnce(asked(), [`GET cycle/${id + 1}`, `GET cycle/${id - 1}`]));
});

walk("a signed-in member's start uses the account's country", async (walker) => {
  const { month, open, press, see, signIn, until, asked, club } = walker;
  month();
  await signIn("canada@example.com");
  await open();
  await see("June books");
  const { id } = club.memberByEmail("canada@example.com")?.account ?? {};
  await until(() => {
    eachOnce(asked(), [
      "GET store?getFields=emergency",
      "GET account/check_token",
      `GET account/login?member_id=${id}`,
      "GET message/account_status",
      "GET store?getFields=pickingPeriodOpen,maintenance,emergency",
    ]);
    // The theme may be asked for more than once, so only the latest request has to be the Canadian
    // one.
    assert.match(asked("GET store?getFields=theme").at(-1) ?? "", /themeCA$/);
  });
  await press("To be read");
  await press("HamburgerMenu");
  await see(/\d credits?/);
});

walk(
  "a member can leave the notice about their account by logging out, however slow the club is",
  async (walker) => {
    const { open, press, see, signIn, until, asked, club, page } = walker;
    await signIn("member@example.com");
    const member = club.memberByEmail("member@example.com");
    // Also narrows the type, so that the status can be set without another check.
    assert.ok(member);
    member.status = {
      origin: "Cancelled",
      hed: text("We miss you"),
      dek: text("Come back any time."),
      linkText: "Visit us",
      link: "https://www.readvane.example/plans",
    };
    await open();
    await see("We miss you");
    await see("Come back any time.");
    await see("Visit us");
    // The notice takes the place of the whole app, tabs included.
    assert.equal(await page.getByRole("tab").count(), 0);

    // The club takes 20 seconds over its answer, so the start page must come without waiting for
    // it.
    club.rules = [{ path: "/api/v1/account/revoke_token", delayMs: 20_000 }];
    await press("Log out");
    await see("Get started");
    await until(async () => {
      assert.equal(asked("DELETE account/revoke_token").length, 1);
      // Only the keys that identify the member have to be gone; other stored settings may stay.
      const keys = await page.evaluate<string[]>(`Object.keys(localStorage)`);
      assert.deepEqual(
        keys.filter((key) => ["token", "accountId", "jwt"].includes(key)),
        [],
      );
    });
  },
);

walk("today's club opens without a single error in the browser's console", async (walker) => {
  const { club, signIn, open, see, page } = walker;
  const errors: string[] = [];
  // Listens before the page is opened, or the errors of its start would be missed.
  page.on("console", (message) => {
    if (message.type() === "error") errors.push(`${message.text()} ${message.location().url}`);
  });
  club.reset(todaysClub);
  await signIn("member@example.com");
  // The wait begins before the page opens, because a response that came earlier would not be
  // noticed.
  const eventLog = page.waitForResponse(/_club\/events/);
  await open();
  await see(`${club.currentCycle.label} books`);
  await eventLog;
  assert.ok(club.events.length, "The event log has not arrived");
  assert.deepEqual(errors, []);
});
