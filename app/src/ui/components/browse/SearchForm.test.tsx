/*
 * Runs `SearchForm` against a fake club with prepared answers, under fake timers, so that the
 * delay before a search can be stepped through. `open` renders the form and focuses the field. The
 * tests then type, move the clock with `wait` and look at the screen, the log and the requests.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { SearchForm, type SearchFormProps } from "./SearchForm";

jest.mock("@/services/logger");

const hint = "Search by title, author, or genre";
const book = (pdpId: number, title: string) => ({ pdpId, title, products: [{ productId: pdpId }] });
/**
 * Expects a term that is encoded already: "salt &#1" has to be given as "salt%20%26%231".
 */
const search = (term: string) => `GET search/query?s=${term}&onlyCanada=false&formatFilter=hardcovers`;

const open = (props: SearchFormProps = {}, answers = {}) => {
  const club = fakeClub({ "GET category": [], ...answers });
  const app = renderInApp(
    <RequestQueueProvider>
      <SearchForm noAutoFocus {...props} />
    </RequestQueueProvider>,
  );
  const field = screen.getByLabelText(hint);
  // The form ignores text that arrives while the field isn't focused, so without this event typing
  // would do nothing.
  fireEvent(field, "focus");
  return { ...app, club, field };
};
/**
 * The async timer function lets promises settle between timers, and `act` applies the state
 * updates that follow.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a pause in typing starts one search, a shortened or cancelled term none", async () => {
  const { club, field } = open({}, { [search("salt%20%26%231")]: { pdp: [], genre: [] } });
  // The texts come 150 ms apart. With the 200 ms after the loop, the last one has rested for 350
  // ms, and it alone is searched for.
  for (const term of ["s", "sal", "salt", "salt &#1"]) {
    fireEvent.changeText(field, term);
    await wait(150);
  }
  await wait(200);
  screen.getByText("Drats, we can't find that.");
  expect(logEvent).toHaveBeenCalledWith("search", { search_term: "salt &#1" });

  // Cutting "low" to "lo" and cancelling "low" are each followed by 300 ms, yet the count below is
  // still the one request from before.
  fireEvent.changeText(field, "low");
  fireEvent.changeText(field, "lo");
  await wait(300);
  fireEvent.changeText(field, "low");
  fireEvent.press(screen.getByText("Cancel"));
  await wait(300);
  expect(club.count("GET search")).toBe(1);
  // The handler reads the term from the ref, which "Cancel" has reset by now, so "low" isn't
  // logged.
  fireEvent(field, "blur");
  expect(logEvent).toHaveBeenCalledWith("searched_for", { searchTerm: "" });
});

test("only the response to the newest search counts", async () => {
  const late = later();
  const onFocusAction = jest.fn();
  const { field } = open(
    { searchType: "forRate", onFocusAction },
    {
      [search("sal")]: late.promise,
      [search("salt")]: { pdp: [2], genre: ["mystery"] },
      "GET pdp": [book(2, "Salt Winter")],
    },
  );
  // This search stays unanswered until `late` resolves, which happens after the second one has
  // shown its title.
  fireEvent.changeText(field, "sal");
  await wait(300);
  fireEvent.changeText(field, "salt");
  await wait(300);
  screen.getByText("Salt Winter");
  await act(async () => late.resolve({ pdp: [1], genre: [] }));
  screen.getByText("Salt Winter");
  // The first call comes from the focus event, before any results, the second from the answer to
  // "salt". The late answer adds no third.
  expect(onFocusAction.mock.calls).toEqual([
    ["inFocus", []],
    ["inFocus", [2]],
  ]);
});

test("a failed search finds nothing, and a chosen title goes to `searchResultAction`", async () => {
  const searchResultAction = jest.fn();
  const { field, went } = open(
    { searchType: "forRate", searchResultAction },
    {
      [search("down")]: new Refusal(500, "Down."),
      [search("salt")]: { pdp: [2] },
      "GET pdp": [book(2, "Salt Winter")],
    },
  );
  // The refusal ends in the same message as a search without results, and the next search works as
  // usual.
  fireEvent.changeText(field, "down");
  await wait(300);
  screen.getByText("Drats, we can't find that.");
  fireEvent.changeText(field, "salt");
  await wait(300);
  fireEvent.press(screen.getByText("Salt Winter"));
  expect(searchResultAction).toHaveBeenCalledWith(expect.objectContaining({ pdpId: 2 }));
  expect(went()).toEqual([]);
});
