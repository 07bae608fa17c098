/*
 * Renders the whole award page against a fake club and checks what the phases show to different
 * accounts, then the ballot, the vote button's place and the winner's button. `open` builds the
 * providers, the account, the feature flag and the club's answers, and waits for the first reads.
 * The tests then press buttons through `press` and look at the screen, the club's log, the store
 * and the recorded navigation. An answer for a later request has to be given with `club.answer`
 * before the press that asks for it.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { PlayerContext } from "@/providers/PlayerContextProvider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { UIProvider } from "@/providers/UIProvider";
import { YrvnProvider } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account, LoyaltyTier, PlayerContextValue, PolicySubType, PolicyType } from "@/types";
import { Yrvn } from "./Yrvn";

// Jest lifts this call above the imports, so `Text` has to be required inside the factory. The
// plain text stands in for the banner and lets the tests look for it by its words.
jest.mock("@/ui/components/promo/PromoBanner", () => {
  const { Text } = jest.requireActual("react-native");
  return { PromoBanner: () => <Text>the club’s banner</Text> };
});
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));

/**
 * A title's place gives its ids: Salt is 1, Glass 2, Moth 3 and Tin 4.
 */
const titles = ["Salt", "Glass", "Moth", "Tin"];
const books = titles.map((title, index) => ({
  pdpId: index + 1,
  title,
  authors: [`${title} Author`],
  products: [{ productId: index + 1, img: title, isInStock: true, hasCaLicense: true }],
}));
const category = { name: "", url: "", childType: "Product", children: [1, 2, 3, 4] };
const finalist = (index: number, isWinner?: boolean) => ({
  pdp: { id: index + 1, title: titles[index], author: `${titles[index]} Author` },
  img: `${titles[index]}.jpg`,
  quoteMember: { image: titles[index], quote: `I love ${titles[index]}.` },
  isWinner,
});
/**
 * The winner, Salt, stands second, so a page that simply took the first finalist would offer Glass
 * and fail the last test.
 */
const record = {
  books: [finalist(1, false), finalist(0, true), finalist(2)],
  winnerBlockHeader: "The book of the year",
  quotesHeader: "They say",
  canonHeader: "The canon",
  finalistsPageCopy: { hed: "The finalists are here", dek: "", img: "f" },
  winnerPageCopy: { hed: "The winner is here", dek: "", img: "w" },
};

const reader = (
  loyaltyTier: LoyaltyTier,
  type: PolicyType = "Member",
  subType?: PolicySubType,
  boxes = 5,
): Partial<Account> => ({
  id: 12345,
  policy: { type, subType },
  loyaltyStats: { loyaltyTier, boxes },
});

/**
 * With nothing given, a Friend opens the page with no status for the award.
 */
interface Options {
  phase?: string;
  account?: Partial<Account>;
  answers?: Record<string, unknown>;
  hasPlaylist?: boolean;
  state?: object;
}

const open = async ({ phase, account = reader("Friend"), answers, hasPlaylist, state }: Options = {}) => {
  // `answers` is spread last and so replaces a default answer to the same request.
  const club = fakeClub({
    // The nominees and the winners are asked for together.
    "GET category": [category, category],
    "GET pdp": books,
    ...Object.fromEntries(books.map((book) => [`GET pdp/book/${book.pdpId}`, book])),
    "GET yrvn/2025": { votes: [] },
    "GET yrvn/yrvn_finalists/2024": record,
    ...answers,
  });
  const player = { currentPlaylist: hasPlaylist ? { id: 1 } : undefined } as unknown as PlayerContextValue;
  // Without a phase the flag is left out altogether, so the page reads its status as undefined.
  const features = [
    switchedOn("BFF Ship YRVN"),
    ...(phase ? [switchedOn("YRVN 2024", { status: phase })] : []),
  ];
  const app = renderInApp(
    <PlayerContext.Provider value={player}>
      <RequestQueueProvider>
        <UIProvider>
          <YrvnProvider>
            <Yrvn />
          </YrvnProvider>
        </UIProvider>
      </RequestQueueProvider>
    </PlayerContext.Provider>,
    { account, state: { ui: { appFeatures: features }, ...state } },
  );
  // An answer can set state whose effects ask for more, so one flush may not be enough; four let
  // such chains settle before the test looks.
  for (let round = 0; round < 4; round++) await act(async () => {});
  return { ...app, club };
};

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole("button", { name }));
  await act(async () => {});
};

beforeEach(() => {
  jest.spyOn(logger, "warn").mockImplementation(() => {});
});

const whoVotes = "Only Friends and BFFs can vote for the 2024 Yearvane.";

// Each row holds its name, the phase, the account, the texts that must show and the texts that
// must not. Some rows differ in little: a New Member with 5 boxes is told who can vote, one with 2
// is offered the missing box.
test.each<[string, string | undefined, Partial<Account>, (string | RegExp)[], (string | RegExp)[]]>([
  [
    "a Soulmate who may vote",
    "Active",
    reader("Soulmate"),
    ["Yearvane", "Cast your vote.", "Vote for up to 3 nominees", "Winner gets a Plumet."],
    [whoVotes, "Who has joined the canon?"],
  ],
  ["a BFF whose card failed", "Active", reader("BFF", "Rejoin", "CC Fail"), ["Cast your vote."], []],
  [
    "a new member",
    "Active",
    reader("New Member"),
    [whoVotes, "Learn more", "Meet the 2024 nominees.", "Who has joined the canon?", "YRVN"],
    ["Cast your vote.", "Submit vote", "the club’s banner"],
  ],
  [
    "a member one box short of a Friend",
    "Active",
    reader("New Member", "Member", undefined, 2),
    [/^Ship your January box now/, "Ship box to vote"],
    [whoVotes],
  ],
  ["a lapsed Friend", "Active", reader("Friend", "Rejoin", "Rejoin C"), [whoVotes, "the club’s banner"], []],
  [
    "a voter while ballots are counted",
    "Phase1",
    reader("Friend"),
    ["Back soon. We’re counting ballots.", "Voting has closed.", "The 2024 nominees"],
    ["Pick your first choice", "Submit vote"],
  ],
  [
    "anybody else meanwhile",
    "Phase1",
    reader("New Member"),
    ["Meet the 2024 nominees."],
    ["Voting has closed.", whoVotes],
  ],
  [
    "the finalists",
    "Phase2",
    reader("New Member"),
    ["The finalists are here", "They say", "“I love Glass.”", "The canon"],
    ["Yearvane", "Best of the best."],
  ],
  [
    "the winner",
    "Phase3",
    reader("Friend"),
    ["The winner is here", "The book of the year", "Get this book", "Best of the best."],
    ["They say", "Choose a free finalist."],
  ],
  ["the winner, and a free finalist", "Phase3", reader("BFF"), ["Choose a free finalist."], []],
  [
    "the time after the season",
    "Inactive",
    reader("Friend"),
    ["And the Plumet goes to…", "Get this book"],
    [],
  ],
  ["a phase that nobody knows", undefined, reader("Friend"), ["Get this book"], ["Yearvane"]],
])("the award shows %s", async (_what, phase, account, shown, missing) => {
  await open({ phase, account });
  // `queryAllByText` accepts a text that appears more than once, where `getByText` would throw.
  for (const text of shown) expect(screen.queryAllByText(text)).not.toEqual([]);
  for (const text of missing) expect(screen.queryAllByText(text)).toEqual([]);
});

test("a ballot that isn't full is sent by the second press, and then shown as it was sent", async () => {
  const { club, store } = await open({ phase: "Active" });
  // The tab bar is hidden while the ballot can be sent, and is back once the votes are in.
  expect(store.getState().ui.hideNavigationTabBar).toBe(true);
  await press("Submit vote");
  screen.getByText(/^You haven’t selected any books\./);

  // Glass has id 2, which ends the event's name; picking a book also takes the warning away.
  await press(/Glass/);
  expect(logEvent).toHaveBeenCalledWith("clicked_first_nominee_2");
  expect(screen.queryByText(/^You haven’t/)).toBeNull();
  await press(/Salt/);
  // Glass was picked first, so moving the second choice up puts Salt on top.
  await press("Move choice 2 up");
  expect(screen.getAllByTestId("yrvn-vote-card-title").map(({ children }) => children[0])).toEqual([
    "Salt",
    "Glass",
  ]);
  await press("Submit vote");
  screen.getByText(/^You’ve only selected 2 books but/);
  // Takes out Salt, the first card. The ballot still waits for its second press, now with Glass
  // alone.
  fireEvent.press(screen.getAllByTestId("yrvn-vote-card-remove")[0]!);

  // Set before the confirming press: the vote is accepted, and the next read of the votes finds
  // Glass in first place.
  club.answer({ "POST yrvn/2025": {}, "GET yrvn/2025": { votes: [{ pdpId: 2, voteRank: 1 }] } });
  await press("Confirm submission");
  // All three places are sent, an empty one as `pdpId` 0.
  expect(club.log.find(({ request }) => request === "POST yrvn/2025")?.body).toEqual({
    votes: [2, 0, 0].map((pdpId, index) => ({ pdpId, voteRank: index + 1 })),
  });
  screen.getByText("Your votes are in.");
  screen.getByText("Thank you for voting, and may the best book win.");
  expect(screen.queryByTestId("yrvn-vote-button")).toBeNull();
  expect(store.getState().ui.hideNavigationTabBar).toBe(false);
});

test("with sound playing, the vote button stands in the page", async () => {
  await open({ phase: "Active", hasPlaylist: true });
  // The fixed button is drawn beside the ScrollView, so one found inside it has to be the inline
  // one.
  const page = within(screen.UNSAFE_getByType(ScrollView));
  page.getByTestId("yrvn-vote-button");
});

test("a member's press puts the winner into the box, anybody else's opens its page", async () => {
  const { went, club } = await open({ phase: "Phase3" });
  // No answer for the box is set yet, so this press fails.
  await press("Get this book");
  screen.getByText("Something went wrong. Please try again.");
  const line = { product: { id: 1, title: "Salt" } };
  club.answer({ "PUT box/1": { box: { id: 9, items: [line] } }, "GET quote/shipment": { lines: {} } });
  await press("Get this book");
  await act(async () => {});
  expect(screen.queryByText("Something went wrong. Please try again.")).toBeNull();
  // One entry only: the failed press went nowhere.
  expect(went()).toEqual([["boxPreview", { modalType: "", modalMessage: "" }]]);
  expect(screen.getByRole("button", { name: "Already in box" })).toBeDisabled();
  screen.unmount();

  const lapsed = await open({ phase: "Phase3", account: reader("Friend", "Rejoin") });
  await press("Get this book");
  expect(lapsed.went()).toEqual([["pdp", { itemId: 1, origin: "Yrvn" }]]);
  // A lapsed member's press must not touch the box.
  expect(lapsed.club.count("PUT")).toBe(0);
});
