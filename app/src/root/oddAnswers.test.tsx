/*
 * Runs the whole app against an in-process club server whose JSON answers have been damaged, and
 * checks that a page still shows its other parts. The table pairs a field and a path pattern with
 * a way to open a page and the words to wait for. The replaced `fetch` applies every matching row
 * throughout the test, not only the row whose turn it is, and notes in `leftOut` which rows took
 * effect. The session, stored values and `fetch` are set up before the single render; the loop
 * then opens the pages one after another in the same app.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import { openLink } from "@/navigation/openLink";
import { App } from "@/root/App";
import { stored } from "@/services/storedValues";
import { switchedOn } from "@/testing/switchedOn";
import { createApp } from "../../../club/app";

jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);

/**
 * Children can be nested arrays, so they are flattened before joining. `join` turns a null child
 * into empty text, so the word "null" appears here only if the page made text of it.
 */
const texts = () =>
  screen
    .queryAllByText(/./)
    .map(({ props }) => [props.children].flat(9).join(""))
    .join(" | ");

/**
 * Polls inside `act`, so that responses and state updates are processed between two looks. A
 * failure lists the texts on the page, which shows where the app got stuck.
 */
const see = async (words: string | RegExp) => {
  // The limit is computed once, in the loop's initializer, so the 30 seconds cover the whole wait
  // and not each round.
  for (const limit = Date.now() + 30_000; screen.queryAllByText(words).length === 0; ) {
    if (Date.now() > limit) throw new Error(`${words} is not on the page: ${texts()}`);
    await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  }
};

/**
 * Returns a function, so that the table can be built before the app exists and each link opens
 * only at its row's turn.
 */
const link = (path: string) => () => act(async () => openLink(path));
/**
 * The history must have loaded before there is a row to press, hence the wait between the two
 * steps.
 */
const openOrder = async () => {
  await act(async () => void navigateTo(rootNavigation, "AccountStack", { screen: "orderHistory" }));
  await see(/^Box/);
  await act(async () => fireEvent.press(screen.getAllByText(/^Box/)[0]!));
};
const openBadge = () => {
  const params = { badgeName: "Hot Taker" };
  return act(
    async () => void navigateTo(rootNavigation, "BookshelfStack", { screen: "badgeDetails2025", params }),
  );
};
const openGifts = () =>
  act(async () => void navigateTo(rootNavigation, "GiftPurchaseStack", { screen: "gift" }));

type OddAnswer = [
  field: string,
  answers: RegExp,
  open: () => Promise<unknown>,
  words: string | RegExp,
  instead?: unknown,
];

/**
 * Sets `field` to null, or to `instead`, in the responses whose path matches `answers`, then opens a page that uses the
 * field. `words` must still be there.
 */
const odd: OddAnswer[] = [
  ["trancheId", /store/, link("/"), "All books"],
  ["cadPrice", /plan|account|gift/, link("/my-account/my-membership"), "Current Plan"],
  ["additionalFees", /account_history/, openOrder, "SUMMARY"],
  ["products", /account_history/, openOrder, "SUMMARY"],
  ["total", /account_history/, openOrder, "$28.00", "28.00"],
  ["benefits", /gift\/landing/, openGifts, "Any questions?"],
  ["boxes", /account/, link("/relationship-status"), "You’ve shipped 0 boxes."],
  ["rcEligibleList", /reading_challenge/, openBadge, /^Books to rate and review/],
  ["images", /reading_challenge/, link("/rated-books"), /^All \(/],
  ["children", /category/, link("/all-books"), "Members’ most loved"],
  ["answers", /homepage/, link("/home"), "First lines we love"],
  ["pubDate", /podcast/, link("/TRLK"), /^Ten years on, Imogen Farraday/],
  ["products", /pdp\/swag/, link("/swag/3005"), "Product Detail"],
  ["authors", /lit-mag/, link("/quillet"), "All Issues:"],
  // "" stands for the whole response, which should be a list.
  ["", /promo\/banner/, link("/home"), "First lines we love", {}],
  ["", /account\/referral/, link("/refer-a-friend"), "Your referred friends.", {}],
];

test("a field missing from a response costs a page only the part that shows it", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  // The callback is never called, so no page gets an image's size.
  jest.spyOn(Image, "getSize").mockImplementation((() => {}) as never);
  const { app, club } = createApp({ state: { today: "2025-06-10" } });
  const { account } = club.memberByEmail("friend@example.com")!;
  account.countryCode = "CA";
  // The session key and the stored token must be the same text, and the stored id must belong to
  // that session's account.
  club.state.sessions.walker = account.id;
  const features = ["Loyalty Tier", "Reading Challenge 2025", "Addons"] as const;
  club.state.appFeatures = features.map((name) => switchedOn(name));
  await stored.token.write("walker");
  await stored.accountId.write(account.id);
  await stored.hasSeenTutorial.write(true);

  const leftOut = new Set<unknown>();
  global.fetch = (async (url: string, init: RequestInit) => {
    const path = url.replace(/^https?:\/\/[^/]*/, "");
    const answer = await app.request(path, { ...init, signal: undefined });
    if (!answer.headers.get("content-type")?.includes("json")) return answer;
    // Several rows can match one path. A path with "account_history" gets the rows for `cadPrice`,
    // `additionalFees`, `products`, `total` and `boxes` together.
    const rows = odd.filter(([, answers]) => answers.test(path));
    // The reviver visits inner values first and the whole response last, under the name "". It has
    // to be a `function`, because `this` is the object that holds the value, and an arrow function
    // would not receive it.
    const record = JSON.parse(await answer.text(), function (this: { url?: string }, name, value) {
      const row = rows.find(([field]) => field === name);
      // Only one category loses its books: the others must still be shown.
      if (!row || (name === "children" && this.url !== "popular-right-now")) return value;
      leftOut.add(row);
      // A reviver that returns undefined deletes the property, so a row without a fifth entry
      // yields null. The last row for `account_history` yields the text "28.00" instead, which the
      // page must still show as "$28.00".
      return row[4] ?? null;
    });
    // Passing the old answer as the options keeps its status and headers.
    return new Response(JSON.stringify(record), answer);
  }) as never;

  render(<App version="1.0.0" />);
  await see("To be read");
  for (const row of odd) {
    const [, , open, words] = row;
    await open();
    await see(words);
    // Without this check, a row would also pass if its field never occurred in a response.
    expect(leftOut).toContain(row);
    // The last part finds a price of nothing, such as "$0/month" or a lone "$0", but lets "$0.50"
    // through.
    expect(texts()).not.toMatch(/Oops!|failed to load|null|undefined|NaN|\$0(\/|$| )/);
    // The tabs are still there, although a book's or an issue's page covers them.
    expect(screen.getAllByText("To be read", { includeHiddenElements: true })).not.toEqual([]);
  }
}, 120_000);
