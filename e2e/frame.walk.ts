/*
 * Checks what surrounds the pages: the start page and tabs of different accounts, the routing of
 * links, and how the app gets through maintenance, an emergency, a lost connection and failed
 * loads. Faults come from three places: `club.rules` spoils the club's responses, the browser
 * context goes offline, and `page.route` aborts files of the app. Where a recovery is tested, the
 * walk first waits for the fault to show, then lifts it or lets it run out, and then waits for the
 * normal page.
 */
import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { walk } from "./harness/walk";

/** Leaves the page for another browser tab, and returns. */
const comeBack = async (page: Page) => {
  // The page isn't really hidden, so its state is overridden and the event is sent by hand.
  // `configurable` is needed because the second pass defines the same property again; without it
  // that would throw.
  for (const state of ["hidden", "visible"]) {
    await page.evaluate(`Object.defineProperty(document, "visibilityState", { value: "${state}", configurable: true });
      document.dispatchEvent(new Event("visibilitychange"))`);
  }
};

const tabs = (names: string[]) => names.join(" | ");

walk("every kind of member starts at their own page, with their own tabs", async (walker) => {
  const { month, signIn, open, see, until, page } = walker;
  month();
  for (const [name, first, shown] of [
    ["member", "June books", ["June", "All books", "To be read", "Challenge", "Listen"]],
    ["cardfail", "June books", ["June", "All books", "To be read", "Challenge", "Listen"]],
    ["prospect", "Happy June!", ["Community", "June", "All books", "To be read", "Challenge"]],
    ["gift", "Want a free book?", []],
    ["lapsed", "Resume your membership.", []],
  ] as const) {
    await signIn(`${name}@example.com`);
    await open();
    await see(first);
    // The names are compared as one string, so their order counts too. For `gift` and `lapsed` the
    // list is empty, and no tab may be visible. Tabs can appear after the first text, hence the
    // polling.
    await until(async () => {
      const labels = await page.getByRole("tab").filter({ visible: true }).allInnerTexts();
      if (tabs(labels) !== tabs([...shown])) throw new Error(`The tabs of ${name}@ are ${tabs(labels)}`);
    });
  }
});

walk("a member never meets the welcome page, however slow the event log is", async (walker) => {
  const { month, club, signIn, open, see, page } = walker;
  month();
  club.rules = [{ path: "/api/v1/analytics", delayMs: 5000, times: 99 }];
  await signIn("member@example.com");
  await open();
  await see("June books");
  // `count` looks once and doesn't wait, so it has to come after the home page is seen. The event
  // log is still held back for up to five seconds at that point.
  if (await page.getByText("Get started").count()) throw new Error("The welcome page is there");
});

walk("links lead to their screens inside the app", async ({ month, signIn, open, follow, see, page }) => {
  month();
  let tabsOpened = 0;
  // The walk's own page exists already and isn't counted; the counter rises only for tabs opened
  // from here on.
  page.context().on("page", () => tabsOpened++);
  await signIn("member@example.com");
  const links = [
    ["/the-salt-road-1401", "by Imogen Farraday"],
    ["/my-box", "June box preview"],
    ["/tbr/book/1402", "Glass Hours"],
    ["/relationship-status", "Hey, Robin!"],
  ] as const;
  for (const [link, text] of links) {
    await open(link);
    await see(text);
  }
  await open("/trlk");
  await see("June books");
  // Without a reload: only the browser's address changes.
  for (const [link, text] of links) {
    await follow(link);
    await see(text);
  }
  // The last link followed was `/relationship-status`, so one step back is `/tbr/book/1402`. This
  // holds only if moves inside the app leave entries in the browser's history.
  await page.goBack();
  await see("Glass Hours");
  if (tabsOpened) throw new Error("A link opened another tab");
});

walk("an id in a link cannot ask for anything but a book", async ({ signIn, open, see, asked }) => {
  await signIn("member@example.com");
  // `%2F` is an encoded slash. Decoded, the id reads `../../account/passwordReset?email=x`, which
  // would climb out of the book's path if it were put into a request as it is.
  await open("/book/..%2F..%2Faccount%2FpasswordReset%3Femail%3Dx");
  // The error has to be seen first: before that, a missing request could simply mean that the page
  // hasn't asked yet.
  await see("ProductDetail Error");
  if (asked("GET account/passwordReset").length) throw new Error("The link reached another endpoint");
});

walk("an emergency ends when the visitor comes back", async ({ club, open, see, page, asked }) => {
  club.patch({ store: { emergency: true } });
  club.rules = [{ path: "/api/v1/message/account_status", status: 500, text: "down", times: 9 }];
  await open();
  await see("BRB, pizza break.");
  if (asked("GET account/check_token").length) throw new Error("The app tried to sign in");
  // Nothing tells the open page that the flag is lifted. It has to ask again when it becomes
  // visible.
  club.patch({ store: { emergency: false } });
  await comeBack(page);
  await see("Get started");
});

walk("failed requests at the start are retried, in the end by the member's press", async (walker) => {
  const { club, open, see, until, asked, press, page } = walker;
  club.rules = [{ path: "/api/v1/store", status: 500, text: "down" }];
  await open();
  await see("Get started");

  // Empties the log so that the count below starts with the second load.
  club.requests = [];
  club.rules = [{ path: "/api/v1/store", status: 500, text: "down", times: 99 }];
  // Must come before `open`, so that the page's timers run on the controlled clock from the start
  // and the waits between retries take no real time.
  await page.clock.install();
  await open();
  // The last retry comes after "Try again" is visible. If it succeeded, the button would be gone before the press.
  await until(async () => {
    // Each try moves the page's clock on by one second, until the first request and its three
    // retries have been made, four in all.
    await page.clock.runFor(1000);
    assert.equal(asked("GET store?getFields=emergency").length, 4);
  });
  await see("Looks like something went wrong.");
  club.rules = [];
  await press("Try again");
  await see("Get started");
});

walk("without a connection only home is left, until it is back", async (walker) => {
  const { signIn, open, see, gone, quiet, press, page, expectError } = walker;
  expectError("We lost the connection.");
  expectError("Failed to fetch");
  await signIn("member@example.com");
  await open("/tbr/book/1401");
  await see("Quick take");
  // Lets the page finish loading first, so that going offline doesn't cut off its requests.
  await quiet();
  await page.context().setOffline(true);
  await see("Hm, there’s no internet connection.");
  // A press without a connection must leave the message in place.
  await press("Reload page");
  await see("Hm, there’s no internet connection.");
  await page.context().setOffline(false);
  await gone("Hm, there’s no internet connection.");
  // This walk doesn't call `month`, so the text is matched by its ending, whatever month it names.
  await see(/ books$/);
  await press("HamburgerMenu");
});

walk("in maintenance every tab but Listen is closed", async ({ club, signIn, open, see, until, page }) => {
  club.patch({ store: { maintenance: true } });
  await signIn("member@example.com");
  await open();
  await see("It’s that time of the month.");
  await see("Current");
  // A tab counts as open unless it is marked `aria-disabled="true"`. The joined names must be
  // exactly "Listen", so a second open tab fails the check, and so does having none.
  await until(async () => {
    const openTabs = await page.locator('[role="tab"]:not([aria-disabled="true"])').allInnerTexts();
    if (openTabs.join() !== "Listen") throw new Error(`These tabs are open: ${openTabs}`);
  });
});

walk("a member whose token couldn't be checked at first is signed in after a return", async (walker) => {
  const { month, club, signIn, open, see, page } = walker;
  month();
  // The request ahead, both tries of the start and both of the first retry: the welcome page stays for some seconds.
  club.rules = [{ path: "/api/v1/account/check_token", times: 5, status: 500, text: "down" }];
  await signIn("member@example.com");
  await open();
  await see("Get started");
  await comeBack(page);
  await see("June books");
});

walk("a reset link hands its token to the reset page and to nobody else", async (walker) => {
  const { club, open, see, until, page, events } = walker;
  await open("/reset-password?token=secret-1");
  await see(/Reset password|Link expired/);
  // Until the request arrives, `check` is undefined and `JSON.stringify` returns undefined too,
  // hence the second `?.`. The condition then fails and is tried again.
  await until(() => {
    const check = club.requests.find(({ path }) => path.includes("hasValidToken"));
    if (!JSON.stringify(check?.body)?.includes("secret-1")) throw new Error("The token was not checked");
  });
  // Looks at the address and the events only after the token has been used, when the page has had
  // its chance to pass it on.
  const told = [page.url(), JSON.stringify(events)].filter((text) => text.includes("secret-1"));
  if (told.length) throw new Error(`The token is in ${told}`);
});

walk("a chunk of the app that fails to load can be retried", async (walker) => {
  const { signIn, open, see, press, page } = walker;
  // Aborts the first `times` requests for a matching file and lets later ones through. The count
  // belongs to the one call, so the two uses below don't affect each other.
  const refuse = (file: RegExp, times: number) => {
    let refusals = times;
    return page.route(file, (route) => (refusals-- > 0 ? route.abort() : route.continue()));
  };
  await signIn("member@example.com");
  await refuse(/\/index-/, 1);
  await open();
  // The wait starts before the press, because the request may go out before `see` returns, and a
  // later wait would miss it.
  const ahead = page.waitForRequest(/area-/);
  await press("Try again");
  await see(/ books$/);
  await ahead;
  await refuse(/area-/, 2);
  await open("/my-box");
  await press("Try again");
  // The second refusal loads the page anew, and that page finds the file.
  await see(/ box preview$/);
});
