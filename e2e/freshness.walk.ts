/*
 * Checks that the app replaces missing or outdated content without the walk reloading the page.
 * Two tables drive the first two walks: `lostAnswers` makes a request fail and then visits the
 * page again, while `changes` alters the club between a text seen before and one seen after. For
 * each row `month` sets up the club, then `prepare` adjusts it, and only then does the member sign
 * in. `sleep` hides the page, waits for the change and shows the page again. The last three walks
 * use the same means for cases that need their own steps.
 */
import assert from "node:assert/strict";
import { changeBox } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

const BFF = "bff@example.com";
const features = [
  "Listen screen",
  "Audio Books",
  "Audiobooks 3.0",
  "Addons",
  "Dynamic home",
  "Reading Challenge 2025",
] as const;

/**
 * A page and the GET request that it loses on the first visit. The walk uses `question` twice: to
 * make the request fail, and to prove that the page made it.
 */
interface LostAnswer {
  path: string;
  /** The request that fails, without "/api/". */
  question: string;
  /** A text that would be wrong as long as the response is missing. */
  untrue?: RegExp;
  /**
   * Looked for only after the rule has been lifted and the page has been visited again.
   */
  shown: string | RegExp;
  /** Shown one visit later: on the open page it would push down the rest. */
  isKeptBack?: boolean;
  prepare?: (walker: Walker) => void;
}

const lostAnswers: Record<string, LostAnswer> = {
  "the library": {
    path: "/library",
    question: "v2/rdvn/digitalAssetPurchase",
    untrue: /^Listen to your purchased audiobooks here/,
    shown: /^Ready to download/,
  },
  "the referred friends": {
    path: "/refer-a-friend",
    question: "v1/account/referral",
    untrue: /^You earned 0 credits/,
    shown: /^You earned [1-9]/,
    // Takes over the friend's referrals, so that the true number isn't the 0 that a page without
    // the response might claim.
    prepare: ({ member }) => {
      member(BFF).referrals = member("friend@example.com").referrals;
    },
  },
  "the plan": {
    path: "/my-account/my-membership",
    question: "v1/plan/accountPlans",
    shown: "$14.99/credit",
  },
  "the award": {
    path: "/best-of-yearvane",
    question: "v2/rdvn/yrvn/yrvn_finalists",
    untrue: /^Here are the 2024 finalists/,
    shown: "And the finalists are...",
    // Copies an existing entry so that the new one has all its other fields, and changes just the
    // name and the status. If the list is empty, nothing is added.
    prepare: ({ club }) => {
      const [any] = club.state.appFeatures;
      if (any) club.state.appFeatures.push({ ...any, feature: "YRVN 2024", status: "Phase2" });
    },
  },
  "an episode": {
    path: "/TRLK/1",
    question: "v2/rdvn/trlkGuest/podcastEpisode",
    shown: "31 min",
  },
  "all months": {
    path: "/about-selections/past-months",
    question: "v2/rdvn/category/all-months-urls",
    shown: "May 2025",
  },
  "the magazine among all books": {
    path: "/all-books",
    question: "v2/rdvn/lit-mag/carousel",
    shown: "Meet Quillet.",
    isKeptBack: true,
  },
};

walk("a page whose request failed reads again when the member comes back to it", async (walker) => {
  const { page, club, month, signIn, open, follow, see, quiet, asked } = walker;
  for (const [name, one] of Object.entries(lostAnswers)) {
    const { path, question, untrue, shown, isKeptBack, prepare } = one;
    month({ features: [...features] });
    prepare?.(walker);
    await signIn(BFF);
    // 99 is meant to outlast the app's own retries, so the request keeps failing until the rules
    // are cleared below.
    club.rules = [{ method: "GET", path: `/api/${question}`, status: 500, text: "Out.", times: 99 }];
    await open(path);
    await quiet();
    // Rows without `untrue`, such as "the plan", skip this check: the value stays undefined and
    // the assertion holds.
    const isUntrue = untrue && (await page.getByText(untrue).filter({ visible: true }).count());
    assert.ok(!isUntrue, `${name} states what isn't known`);
    // Without this a row would prove nothing if its page stopped making the request. The path is
    // looked up in two forms, since `slice(3)` drops the version: `v1/plan/accountPlans` becomes
    // `plan/accountPlans`.
    assert.ok(
      asked(`GET api/${question}`).length + asked(`GET ${question.slice(3)}`).length,
      `${name} never asks`,
    );
    club.rules = [];
    // Leaves and returns inside the app, because a full load would read everything anew anyway.
    // Seeing "To be read" makes sure that the page was really left before it is opened again.
    const visitAgain = async () => {
      await follow("/tbr");
      await see("To be read");
      await follow(path);
    };
    await visitAgain();
    // The first return fetches the response but doesn't show it yet. `quiet` gives it time to
    // arrive, and the second return shows it.
    if (isKeptBack) {
      await quiet();
      await visitAgain();
    }
    await see(shown);
  }
});

/**
 * Something that changes at the club while the app is hidden, with the texts that tell the old
 * state from the new. `before` must not match what the page shows afterwards, and `after` must not
 * be there at the start, or the row would pass without any update.
 */
interface Change {
  path: string;
  /** What to press there to reach the page. */
  way?: string[];
  before: string | RegExp;
  /** Changes the club while the app is in the background, and maybe the browser's date. */
  happens: (walker: Walker) => unknown;
  after: string | RegExp;
  /**
   * Runs after `month` and before the sign-in, so the first load already includes it.
   */
  prepare?: (walker: Walker) => unknown;
}

/**
 * Moves the club from June to July 10 and clears what BFF did in the old cycle. Other accounts
 * keep their `cycleActions`.
 */
const nextMonth = ({ club, member }: Walker) => {
  club.patch({ today: "2025-07-10" });
  member(BFF).account.cycleActions = {};
};
/**
 * Selects 9001 and ships the box in whichever month the club has at the time: June when called
 * from `prepare`, July after `nextMonth`.
 */
const ship = (walker: Walker) => changeBox(walker, BFF, "/9001?selection", "?ship");

/** The plan renews on the first of the month, and is charged. */
const renew = (walker: Walker) => {
  // Has to come first, because `currentCycle` is read right after it and the charge belongs under
  // the new month. The charge is 20 plus 1 tax, 21 in total, which the order history shows as
  // "$21.00".
  nextMonth(walker);
  const { club, member } = walker;
  const { id, label } = club.currentCycle;
  const renewal = { type: "Renewal", orderId: 5150, summary: { subtotal: 20, tax: 1, total: 21 } };
  member(BFF).history[id] = { label, renewal };
  member(BFF).renewalDate = "2025-08-01T00:00:00.000Z";
};

const changes: Record<string, Change> = {
  "the parcel has left": {
    path: "/my-box",
    prepare: ship,
    before: "We’ve got your order.",
    // The month's shipping entry exists because `prepare` has shipped the box, which is why `!`
    // holds here.
    happens: ({ club, member }) =>
      Object.assign(member(BFF).shipping[club.currentCycle.id]!, {
        currentStatus: "Shipped",
        showTrackLink: true,
      }),
    after: "Track package",
  },
  "the next box has shipped from another device": {
    path: "/my-box",
    // June's header is replaced because a freshly shipped box says "We’ve got your order." in
    // either month. Without the change, `before` and `after` would be the same text.
    prepare: async (walker) => {
      await ship(walker);
      const { club, member } = walker;
      Object.assign(member(BFF).shipping[club.currentCycle.id]!, { header: "June’s box is here." });
    },
    before: "June’s box is here.",
    // The month must change before the box ships, or June's box would be shipped again instead of
    // July's.
    happens: async (walker) => {
      nextMonth(walker);
      await ship(walker);
    },
    after: "We’ve got your order.",
  },
  "a new month begins on the shipped box": {
    path: "/my-box",
    prepare: ship,
    before: "We’ve got your order.",
    happens: nextMonth,
    after: "July box preview",
  },
  "a new month begins, and the response with its banners is lost": {
    path: "/my-box",
    before: "June box preview",
    happens: (walker) => {
      nextMonth(walker);
      walker.club.rules = [{ path: "/api/v1/promo/banner", status: 503, text: "Busy." }];
    },
    after: "July box preview",
  },
  "a month has ended": {
    path: "/about-selections/past-months",
    before: "May 2025",
    happens: nextMonth,
    after: "June 2025",
  },
  "the feed has new cards": {
    path: "/home",
    before: "The June shortlist",
    // Searches the card's headline as JSON, so the word is found even if the headline is nested
    // data and not a plain string.
    happens: ({ club }) => {
      const card = club.state.homepage.cards.find(({ hed }) => JSON.stringify(hed).includes("shortlist"));
      Object.assign(card!, { hed: "Late news." });
    },
    after: "Late news.",
  },
  "the magazine has a new issue": {
    path: "/all-books",
    before: "Meet Quillet.",
    happens: (walker) => {
      nextMonth(walker);
      const json = [{ type: "text", copy: "Six more stories." }];
      walker.club.rules = [{ path: "/api/v2/rdvn/lit-mag/carousel", json }];
    },
    after: "Six more stories.",
  },
  "gifts have other prices": {
    path: "/all-books",
    way: ["Give a gift"],
    before: /\$49\.99/,
    // Each price in the track goes up by 1, so $49.99 becomes $50.99.
    happens: (walker) => {
      nextMonth(walker);
      for (const plan of walker.club.state.planSets["New Gift"]!.tracks![1]!) plan.price += 1;
    },
    after: /\$50\.99/,
  },
  "the plan was charged for the new month, and the first response with it is lost": {
    path: "/home",
    way: ["HamburgerMenu", "Order history"],
    before: "May",
    // The rule fails only the first reading of the history. The charge shows only if the app asks
    // once more.
    happens: (walker) => {
      renew(walker);
      walker.club.rules = [{ path: "/api/v2/rdvn/account_history/displayed", status: 503, times: 1 }];
    },
    after: "$21.00",
  },
  "the plan has renewed": {
    path: "/my-account/my-membership",
    before: "Renews 07/01/2025",
    happens: renew,
    after: "Renews 08/01/2025",
  },
  "a pause has ended": {
    path: "/my-account/my-membership",
    prepare: ({ member }) => Object.assign(member(BFF).account.policy!, { type: "Rejoin", subType: "Pause" }),
    before: "Skip any month in any plan.",
    happens: ({ member }) => Object.assign(member(BFF).account.policy!, { type: "Member", subType: null }),
    after: "Renews 07/01/2025",
  },
  "an audiobook was bought on another device, the first of this month as of the last": {
    path: "/audiobook/2165",
    // The count is 1 for June here and still 1 after the July purchase, so comparing it alone
    // would reveal nothing new. What differs is the month, the list of audiobooks and the
    // earnings, which go up by 1.
    prepare: ({ member }) => Object.assign(member(BFF).account, { audiobooksPurchasedThisCycle: 1 }),
    before: "Buy audiobook",
    happens: (walker) => {
      nextMonth(walker);
      const { account, audiobooks } = walker.member(BFF);
      audiobooks.push(7165);
      account.loyaltyStats!.earnings! += 1;
    },
    after: "Listen now",
  },
  // Must be the last one, since the browser keeps its changed date.
  "an audiobook was bought on the website": {
    path: "/library",
    prepare: ({ member }) => void member(BFF).audiobooks.pop(),
    before: "Salt Winter",
    // 86,400,000 ms is one day (24 × 60 × 60 × 1000). Only the browser's date jumps ahead and then
    // stands still; the club's date stays in June.
    happens: async ({ member, page }) => {
      member(BFF).audiobooks.push(7157);
      await page.clock.setFixedTime(Date.now() + 86_400_000);
    },
    after: "A Crown of Small Bones",
  },
};

/** Calls `happens` while the app is in the background. */
const sleep = async ({ page }: Walker, happens: () => unknown) => {
  const become = (state: string) =>
    page.evaluate(`Object.defineProperty(document, "visibilityState", { value: "${state}", configurable: true });
      document.dispatchEvent(new Event("visibilitychange"))`);
  await become("hidden");
  // Some changes are asynchronous. They must be complete before the page becomes visible, or the
  // app could read the old state and show it.
  await happens();
  await become("visible");
};

walk("changes at the club while the app was in the background show when it returns", async (walker) => {
  const { month, signIn, open, press, see } = walker;
  for (const { path, way = [], prepare, before, happens, after } of Object.values(changes)) {
    month({ features: [...features] });
    await prepare?.(walker);
    await signIn(BFF);
    await open(path);
    // These presses reach pages that lie behind a menu or a button of the opened one.
    for (const link of way) await press(link);
    await see(before);
    await sleep(walker, () => happens(walker));
    await see(after);
  }
});

walk(
  "last month's content goes by itself, even if the new month's response is lost at first",
  async (walker) => {
    const { club, month, signIn, open, see } = walker;
    // `times` says how many readings fail after the wake. With 1, the first is lost and the second
    // must bring the new issue.
    for (const [path, before, question, times, after] of [
      // The feed is read at the wake and at the arrival of the month.
      ["/home", "The June shortlist", "v1/dynamic_homepage", 2, "The July shortlist"],
      ["/my-box", "Quillet, issue 9", "v2/rdvn/lit-mag/upsell", 1, "Quillet, issue 10"],
    ] as const) {
      month({ features: [...features] });
      await signIn("member@example.com");
      await open(path);
      await see(before);
      await sleep(walker, () => {
        nextMonth(walker);
        club.rules = [{ path: `/api/${question}`, status: 503, times }];
      });
      // Nothing is pressed or visited after the wake, so the app has to repeat the failed request
      // on its own.
      await see(after);
    }
  },
);

walk("a vote whose response was lost shows on the next visit", async (walker) => {
  const { page, month, signIn, open, follow, see, gone, press, expectError } = walker;
  const failure = "Oops! Something went wrong. Please try again.";
  month();
  expectError("We lost the connection.");
  await signIn("member@example.com");
  await open("/home");
  // `fetch` delivers the vote to the club, and `abort` then hides the response from the page. The
  // vote counts, although the member is told that it failed.
  await page.route("**/accountPollAnswers/**", async (route) => {
    await route.fetch();
    await route.abort("connectionreset");
  });
  await press("On the train");
  await press("Submit");
  await see(failure);
  // Moves inside the app, so what it remembers of the failed vote survives. On return the club's
  // count must replace the error.
  await follow("/tbr");
  await see("To be read");
  await follow("/home");
  await see("You + 1000 members voted!");
  await gone(failure);
});

walk("a page that visitors see too is read again after the club has ended the sign-in", async (walker) => {
  const { club, month, signIn, open, see, gone } = walker;
  month({ features: [...features] });
  await signIn(BFF);
  await open("/about-selections/past-months");
  await see("May 2025");
  // Ends the sign-in and also changes the public list, which now holds 2024 alone. If 2025
  // disappears, the page has read the list again and hasn't kept the one from before.
  await sleep(walker, () => {
    club.state.sessions = {};
    club.rules = [{ path: "/api/v2/rdvn/category/all-months-urls", json: { 2024: ["march-2024"] } }];
  });
  await gone("2025");
  await see("2024");
});
