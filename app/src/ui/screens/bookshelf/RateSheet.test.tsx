/*
 * Runs RateSheet with the steps for 2025 inside the real challenge provider, against a fake club
 * that answers by request. A test calls start, opens the form through the captured context with
 * openRating, and taps with press. It then checks the screen, the store or the requests in the
 * club's log.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import {
  ReadingChallenge2024Provider,
  useReadingChallenge2024,
} from "@/providers/ReadingChallenge2024Provider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { setWishlist } from "@/store/actions";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { closeKeyboard, openKeyboard } from "@/testing/fakeKeyboard";
import { renderInApp } from "@/testing/renderInApp";
import type { BookshelfReview, PolicyType } from "@/types";
import { RateSteps2025 } from "@/ui/components/reading_challenge/rc2025/RateSteps2025";
import { RateSheet } from "./RateSheet";

jest.mock("@/services/logger");
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shelfPath = "GET reading_challenge/bookshelf_rc";
const ratingPath = "PUT reading_challenge/7/rating";
const book: BookshelfReview = { pdpId: 7, pdpTitle: "Salt", bookType: "book", shipDate: "2025-05-01" };
/**
 * What the event about a short review carries: the book without its ship date.
 */
const facts = { pdpId: 7, pdpTitle: "Salt", bookType: "book" };
const review = "Wet, but in a good way.";

/**
 * Opener sets this again on each render, so read it afresh after an act instead of keeping a copy.
 */
let challenge: ReturnType<typeof useReadingChallenge2024>;
/**
 * Stands outside RateSheet on purpose. Inside, it would get the context that the sheet holds still
 * while it slides out, and not the current one.
 */
const Opener = () => {
  challenge = useReadingChallenge2024();
  return null;
};

/**
 * The given answers are spread last, so a test can replace any default, such as the shelf or the
 * club's reply to a rating.
 */
const start = (answers = {}, type: PolicyType = "Member") => {
  const club = fakeClub({
    [shelfPath]: { bookshelf: [book], readingChallenge: { 2025: {} } },
    "GET account_message": [],
    "GET reading_challenge/rc_rewards": {},
    "DELETE account_wishlist": [],
    // Sends the rating and review back on the shelf's book, as if the club had stored them.
    [ratingPath]: ({ rating, review: written }: BookshelfReview) => ({
      readingChallenge: { 2025: {} },
      bookshelf: [{ ...book, rating, review: written }],
    }),
    ...answers,
  });
  const app = renderInApp(
    <RequestQueueProvider>
      <ReadingChallenge2024Provider>
        <Opener />
        <RateSheet>
          <RateSteps2025 />
        </RateSheet>
      </ReadingChallenge2024Provider>
    </RequestQueueProvider>,
    {
      account: { policy: { type } },
      operations: { setAccount: jest.fn() },
    },
  );
  // Book 7 starts on the wishlist, so that a test can count whether saving a rating takes it off.
  act(() => void app.store.dispatch(setWishlist([7])));
  return { ...app, club };
};

const openRating = async (opened: BookshelfReview = book) => {
  await act(async () => {
    challenge.setActiveBook(opened);
    challenge.setRateStep("rate");
  });
  // Fails here, and not later in the test, if the form didn't open.
  screen.getByLabelText("Submit");
};
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
/**
 * The body of the first rating request, or undefined if none was sent.
 */
const sent = (club: ReturnType<typeof fakeClub>) =>
  club.log.find(({ request }) => request === ratingPath)?.body;

test("a rating that the club refuses leaves the form as it is; the next press saves it, once", async () => {
  const { club } = start({ [ratingPath]: new Refusal(500, "Down.") });
  await act(() => challenge.getReadingChallenge());
  act(() => challenge.setRateLocation("tbr"));
  await openRating();
  await press("Love");
  fireEvent.changeText(screen.getByLabelText("Text"), review);
  await press("Submit review");
  expect(screen.getByLabelText("Text").props.value).toBe(review);
  // A refused rating must not cost the member the wish: the book leaves the wishlist only once the
  // rating is saved.
  expect(club.count("DELETE")).toBe(0);

  // The answer is held back, so that the second press falls into the time in which the first is
  // still being saved.
  const answer = later();
  club.answer({ [ratingPath]: () => answer.promise });
  await act(async () => {
    fireEvent.press(screen.getByText("Submit review"));
    fireEvent.press(screen.getByText("Submit review"));
  });
  await act(async () => answer.resolve({ bookshelf: [{ ...book, rating: "loved", review }] }));
  screen.getByText("Your rating");
  screen.getByText(review);
  // One PUT was refused and one saved. The second press of the pair added none, or this would be
  // 3.
  expect(club.count("PUT")).toBe(2);
  expect(club.count("DELETE account_wishlist")).toBe(1);
});

test("saves the rating that is highlighted, not the book's former one", async () => {
  const { club } = start();
  await act(() => challenge.getReadingChallenge());
  // The book was "loved" before, so a form that ignored these params would highlight and send that
  // instead.
  act(() => challenge.setParams({ rating: "disliked" }));
  await openRating({ ...book, rating: "loved", review });
  screen.getByRole("button", { name: "Dislike", selected: true });
  await press("Submit review");
  // A book that already has a rating is sent with isNewRating false, and its old review goes along
  // unchanged.
  expect(sent(club)).toMatchObject({ rating: "disliked", review, isNewRating: false });
});

test("a review that is too short shows an error until it is long enough", async () => {
  const { club } = start();
  await openRating();
  await press("Like");
  const field = screen.getByLabelText("Text");
  // One character below the minimum of 20.
  fireEvent.changeText(field, "x".repeat(19));
  await press("Submit review");
  await press("Submit review");
  screen.getByText("Reviews must be at least 20 characters.");
  // Two presses with the same short review are logged once.
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledWith("Viewed_RC_RateModal_Review_Too_Short", facts);
  // Text of 201 characters is turned down as a whole: the field keeps its former 19 and doesn't
  // cut the new text to fit.
  fireEvent.changeText(field, "x".repeat(201));
  expect(field.props.value).toHaveLength(19);
  fireEvent.changeText(field, "x".repeat(20));
  // The error goes as soon as the text is long enough, without another press.
  expect(screen.queryByText("Reviews must be at least 20 characters.")).toBeNull();
  await press("Submit review");
  expect(sent(club)).toMatchObject({ rating: "liked", isNewRating: true });
});

test("a book that was not read is saved without its half-written review, and can be rated after all", async () => {
  const { club } = start();
  await openRating();
  // Three characters would stop a normal submit, but must not stop this answer.
  fireEvent.changeText(screen.getByLabelText("Text"), "Hm.");
  await press("I didn't read this");
  // The whole body is compared, so a review that slipped in would fail the test.
  expect(sent(club)).toEqual({ accountId: 1, pdpId: 7, rating: "didn't read", isNewRating: true });
  screen.getByText("You didn’t read this book.");
  await press("Rate this book");
  expect(screen.queryByText("I didn't read this")).toBeNull();
  // The former answer doesn't count as a rating, so one has to be chosen before the form can be
  // sent.
  expect(screen.getByLabelText("Submit")).toBeDisabled();
});

// Each row has the account's type, the ids on the shelf and whether the store is told of a first
// rating. That happens for a User with an empty shelf; one other book on it, or a Member's
// account, is enough to prevent it.
test.each<[PolicyType, number[], boolean]>([
  ["User", [], true],
  ["User", [8], false],
  ["Member", [], false],
])("%s with %j on the shelf, first rating: %s", async (type, shelf, isTold) => {
  const bookshelf = shelf.map((pdpId) => ({ pdpId }));
  const { store } = start({ [shelfPath]: { bookshelf } }, type);
  await act(() => challenge.getReadingChallenge());
  await openRating({ ...book, shipDate: undefined });
  await press("Love");
  await press("Submit review");
  // The comparison turns missing tempData into false, so that the rows can expect a plain boolean.
  expect(store.getState().tempData?.justRatedFistBook === true).toBe(isTold);
});

test("a shelf that loads late fills the open form with the book's rating and review", async () => {
  // The shelf answers only when the test resolves this, which is after the form has opened.
  const shelf = later();
  start({ [shelfPath]: () => shelf.promise });
  act(() => void challenge.getReadingChallenge());
  // Opened without a ship date, rating or review. The shelf's copy of the same book brings all
  // three, and with them the "Added by you" label goes.
  await openRating({ pdpId: 7, pdpTitle: "Salt", bookType: "book", images: [{ img: "salt" }] });
  screen.getByText("Added by you");
  await act(async () => shelf.resolve({ bookshelf: [{ ...book, rating: "loved", review }] }));
  screen.getByRole("button", { name: "Love", selected: true });
  expect(screen.getByLabelText("Text").props.value).toBe(review);
  expect(screen.queryByText("Added by you")).toBeNull();
});

test("the cover leads to the book's page and closes the sheet", async () => {
  const { went } = start();
  await openRating({ ...book, bookType: "audiobook" });
  fireEvent.press(screen.getByRole("link", { name: "Salt" }));
  // An audiobook has a route of its own; the type is changed here to prove that the link follows
  // it.
  expect(went()).toEqual([["audioPdp", { itemId: 7, origin: "challenge", isSelection: false }]]);
  // Clearing the step is enough to close the sheet. The book stays active, unlike after the
  // sheet's own close, which clears both.
  expect(challenge).toMatchObject({ rateStep: undefined, activeBook: { pdpId: 7 } });
});

test("the sheet grows over the keyboard while a review is written", async () => {
  start();
  await openRating();
  // Looks the panel up anew on each call, since its style changes with the keyboard. It sits two
  // levels above the content, so another wrapper in the modal would break this path.
  const panel = () => StyleSheet.flatten(screen.getByTestId("sheet-content").parent?.parent?.props.style);
  expect(panel()).not.toHaveProperty("height");
  openKeyboard({ isInFrame: true });
  // With the keyboard open the height is locked to the maximum; without it the panel has no height
  // of its own and follows its content.
  expect(panel().height).toBe(panel().maxHeight);
  closeKeyboard({ isInFrame: true });
  expect(panel()).not.toHaveProperty("height");
});
