/*
 * Runs the whole to-be-read page against a fake club and a fake clock. `open` renders it with
 * given book ids, membership and answer for the books, then lets the first requests end. The tests
 * then press buttons and move the clock to look at the page on both sides of the removal's delay.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { Wishlist } from "./Wishlist";

jest.mock("@/services/logger");
// The banner and the product's buttons are drawn as nothing, so that only the list's own actions
// are found.
jest.mock("@/ui/components/promo/PromoBanner", () => ({ PromoBanner: () => null }));
jest.mock("@/ui/components/product/actions/PdActions", () => ({ PdActions: () => null }));

const books = [
  { pdpId: 1, title: "Salt Winter", authors: ["Ada Quill", "Ben Moss", "Cy Able"] },
  { pdpId: 2, title: "Glass Hours" },
];
/**
 * Moves the clock inside `act`, so promises settle and React renders before the next check.
 * Without a time it runs just what is already due.
 */
const settle = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * `found` answers the request for books; a `Refusal` in its place makes that request fail.
 */
const open = async (wishlistItems: number[], isMember = true, found: unknown = books) => {
  const club = fakeClub({ "GET pdp": found });
  const markMessageAsSeen = jest.fn();
  const app = renderInApp(
    <RequestQueueProvider>
      <Wishlist />
    </RequestQueueProvider>,
    {
      account: {},
      operations: { isMember, markMessageAsSeen, getActiveMessageByName: () => ({ message: "" }) },
      state: { wishlist: { wishlistItems } },
      route: "tbr",
    },
  );
  await settle(100);
  return { ...app, club, markMessageAsSeen };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a book is removed a second after the tap; the highlight is marked once", async () => {
  const { club, markMessageAsSeen } = await open([1, 2]);
  screen.getByText("by Ada Quill, Ben Moss and Cy Able");
  // The answer is the list that remains: book 1 is gone and 2 is left.
  club.answer({ "DELETE account_wishlist": [2] });
  fireEvent.press(screen.getAllByLabelText("Remove book")[0]!);
  screen.getByText("Removing...");
  // 900 ms is still within the one-second wait, and the further 200 ms go past it.
  await settle(900);
  expect(club.count("DELETE")).toBe(0);
  await settle(200);
  expect(club.log.at(-1)?.body).toEqual({ pdpId: 1 });
  expect(screen.queryByText("Salt Winter")).toBeNull();
  // Exactly one call, although the removal has changed the list since the first render.
  expect(markMessageAsSeen.mock.calls).toEqual([[24]]);
});

test("a failed removal leaves the book with its actions", async () => {
  await open([1]);
  // No answer to DELETE was set up in this test, so the removal does not succeed.
  fireEvent.press(screen.getByLabelText("Remove book"));
  await settle(1100);
  screen.getByLabelText("Mark as read");
  screen.getByText("Salt Winter");
});

test("books that can't be read leave no blank page", async () => {
  await open([1, 2], true, new Refusal(500, "Down."));
  screen.getByText("Refresh now");
});

test("an empty list leads members to the add-ons", async () => {
  const { went } = await open([]);
  // The switch between list and grid belongs to the header, which an empty list leaves out.
  expect(screen.queryByLabelText("Grid")).toBeNull();
  fireEvent.press(screen.getByText("See add-ons"));
  expect(went()).toEqual([["addons"]]);
});
