/*
 * Follows a member from a book's page to its audiobook sheet or request sheet, with a fake club in
 * place of the server. `show` renders the block inside the providers it reads and takes the parts
 * that a test wants to vary: account, audiobook operations, experiment and product record. `press`
 * then drives the interface by role and name, and lets pending promises settle before the test
 * looks at the result.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AudiobooksContext, type AudiobooksContextValue } from "@/providers/AudiobooksProvider";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account, Pdp, PdpLinkedFormat } from "@/types";
import { getAudiobookPdpIdFromPdp, HardcoverLinkedAudiobookBlock } from "./HardcoverLinkedAudiobookBlock";

type Type = NonNullable<PdpLinkedFormat["attributes"]>["pdpType"];
/**
 * Builds a book from pairs of product id and format. The book's own id stays 4, the id used for
 * the hardcover below.
 */
const editions = (...pairs: [number, Type][]): Pdp => ({
  pdpId: 4,
  title: "Salt",
  bookPdps: pairs.map(([pdpId, pdpType]) => ({ pdpId, attributes: { pdpType } })),
});
const both = editions([4, "hardcover"], [5, "audiobook"]);
const printed = editions([4, "hardcover"]);

// The third case gives both formats the id 4: an audiobook on the hardcover's own page counts as
// none. The second shows that no hardcover is needed.
test.each([
  [both, 5],
  [editions([5, "audiobook"]), 5],
  [editions([4, "audiobook"], [4, "hardcover"]), null],
  [printed, null],
  [undefined, null],
])("the audiobook of a book", (pdp, id) => expect(getAudiobookPdpIdFromPdp(pdp)).toBe(id));

/**
 * A member who is able to buy. The 10 earnings are a multiple of five, which matters to the test
 * that looks for the free credit text.
 */
const member = {
  policy: { type: "Member" },
  credits: 2,
  cycleActions: { hasCycleResponse: true },
  loyaltyStats: { earnings: 10 },
} as Partial<Account>;
/**
 * Two ids are in play: 5 is the product page that the club is asked for, 7 the audiobook that is
 * bought and listed in the library.
 */
const audiobook = { pdpId: 5, title: "Salt", productType: "audiobook", audiobook: { id: 7 } };

interface Around {
  account?: Partial<Account>;
  audiobooks?: Partial<AudiobooksContextValue>;
  isExp118?: boolean;
  record?: unknown;
}

/**
 * `record` is the club's answer for product 5. It may be a plain value, a function that returns a
 * promise, or a `Refusal` for a failing request.
 */
const show = (
  pdp: Pdp,
  { account = member, audiobooks, isExp118 = false, record = audiobook }: Around = {},
) => {
  const club = fakeClub({ "GET pdp/book/5": record, "POST klaviyo/track/1": "" });
  const feature = switchedOn("Audio Books");
  const app = renderInApp(
    <RequestQueueProvider>
      <MerchExp118Context value={{ showHardcoverMerch: isExp118 } as never}>
        <AudiobooksContext value={{ library: [], ...audiobooks } as never}>
          <HardcoverLinkedAudiobookBlock pdp={pdp} />
        </AudiobooksContext>
      </MerchExp118Context>
    </RequestQueueProvider>,
    {
      account,
      operations: { getActiveCouponByType: () => undefined },
      state: { ui: { appFeatures: [feature] }, store: { isPickingPeriodOpen: true } },
    },
  );
  return { ...app, club };
};
/**
 * The two openers are links and everything else is a button. The pattern is anchored at both ends,
 * so "Request audiobook format" counts as a button although it begins like a link.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(
    screen.getByRole(/^(View|Request) audiobook$/.test(String(name)) ? "link" : "button", { name }),
  );
  // An empty async `act` lets resolved promises run their callbacks and renders the outcome, for
  // example a finished request.
  await act(async () => {});
};

beforeEach(() => jest.useFakeTimers());

test("the sheet closes for the celebration of its order", async () => {
  const purchaseAudiobook = jest.fn(async () => ({ audioBooks: [], earnings: 1, totalEarnings: 11 }));
  const { store } = show(both, { audiobooks: { purchaseAudiobook } });
  await press("View audiobook");
  await press("Buy audiobook for 1 Credit");
  await press("Confirm purchase");
  // The purchase is made with the audiobook's id 7, not with the product id 5.
  expect(purchaseAudiobook).toHaveBeenCalledWith(7, true, false);
  expect(store.getState().tempData).toMatchObject({ earnings: 1, totalEarnings: 11 });
  // Gives the sheet time to close. The free credit text must be gone now, and opening the sheet
  // again brings it back, which shows that the earlier query was looking for a text that the sheet
  // does contain.
  act(() => jest.advanceTimersByTime(800));
  expect(screen.queryByText(/free credit|Confirm purchase/)).toBeNull();
  await press("View audiobook");
  screen.getByText("You’ve earned a free credit!");
});

// The sheet is opened while the request is still pending, so ownership has to be worked out again
// once the record brings the id 7 that the library holds.
test("a member who owns the book is not offered it again, however late the product loads", async () => {
  const late = later();
  show(both, { audiobooks: { library: [7] }, record: () => late.promise });
  await press("View audiobook");
  screen.getByLabelText("Loading");
  late.resolve(audiobook);
  await act(async () => {});
  screen.getByRole("button", { name: "View in library" });
  expect(screen.queryByText(/^Buy audiobook/)).toBeNull();
});

test("a product that fails to load shows an error", async () => {
  // The request is refused before the sheet opens, so the error has to be kept until then.
  show(both, { record: new Refusal(500, "Down.") });
  await act(async () => {});
  await press("View audiobook");
  screen.getByText("Uh oh! This content failed to load.");
});

test("a disabled button comes with the reason and a link to resume", async () => {
  // The account keeps its 2 credits, so it is the paused policy that disables the button and not a
  // lack of credit.
  const { went } = show(both, { account: { ...member, policy: { type: "Rejoin", subType: "Pause" } } });
  await act(async () => {});
  await press("View audiobook");
  expect(screen.getByRole("button", { name: "Buy audiobook" })).toBeDisabled();
  fireEvent.press(screen.getByText("Resume early."));
  expect(went()).toEqual([["rejoin"]]);
  expect(logEvent).toHaveBeenCalledWith(
    "go_to_plan",
    expect.objectContaining({ screenViewState: "is_pause", cta: "Resume_early." }),
  );
});

test("in experiment 118 the link leads to the audiobook's own page, and nothing can be asked for", async () => {
  const { went, unmount } = show(both, { isExp118: true });
  await press("View audiobook");
  expect(went()).toEqual([["audioPdp", expect.objectContaining({ itemId: 5, pageTitle: "Salt" })]]);
  expect(logEvent).not.toHaveBeenCalled();
  // The first render is removed so that the query below sees the second one alone, a book without
  // an audiobook.
  unmount();
  show(printed, { isExp118: true });
  expect(screen.queryByText("Request audiobook")).toBeNull();
});

test("a request is confirmed only after the club has accepted it", async () => {
  // The first answer is `false`, a refusal without an exception. The sheet must stay usable after
  // it, because the same button is pressed again once the answer is `true`.
  const requestAudiobook = jest.fn(async () => false);
  show(printed, { audiobooks: { requestAudiobook } });
  await press("Request audiobook");
  await press("Request audiobook format");
  expect(screen.queryByText("It’s on our list.")).toBeNull();
  requestAudiobook.mockResolvedValue(true);
  await press("Request audiobook format");
  screen.getByText("It’s on our list.");
  expect(screen.getByRole("button", { name: "Requested" })).toBeDisabled();
});
