/*
 * Runs the reviews section against a fake server, from the first list through filters, further
 * pages and failures. `show` renders the section and waits for the first answers; `press` and
 * `marked` then act on the buttons and read which one is selected. A request without a prepared
 * answer fails, which the failure test relies on.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { logger } from "@/services/logger";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { Reviews } from "./Reviews";

/**
 * The text carries the rating and the index, so a test can tell which list is on the screen.
 */
const reviews = (count: number, rating = "loved") =>
  Array.from({ length: count }, (_, i) => ({
    first_name: "Ana",
    last_name: "Smith",
    rating,
    city: "Troy",
    state: "NY",
    review: `${rating} ${i}`,
  }));

const ratingsDistribution = { loved: 435, liked: 394, disliked: 68, "didn't read": 13 };

/**
 * `answers` adds to the default answers or replaces them by request.
 */
const show = async (answers = {}) => {
  const club = fakeClub({
    "GET pdp/book/7": { pdpId: 7, ratingsDistribution },
    "GET review/7/loved/5": reviews(5),
    ...answers,
  });
  render(<Reviews pdp={{ pdpId: 7 }} />);
  // Lets the pending reads finish before the test looks at the screen.
  await act(async () => {});
  return club;
};

const press = async (name: string) => {
  fireEvent.press(screen.getByRole("button", { name }));
  await act(async () => {});
};
const marked = () =>
  screen.queryAllByRole("button", { selected: true }).map((b) => b.props.accessibilityLabel);

beforeEach(() => {
  jest.spyOn(logger, "warn").mockImplementation(() => {});
});

// 435 + 394 + 68 makes 897 rated books, and 13 unread ones bring the total to 910. 435 / 897
// rounds to 48%, whereas 435 / 910 would also give 48%, but 394 / 910 would give 43% instead of
// 44%.
test("the percentages leave out books not read, the total counts them", async () => {
  await show();
  screen.getByText("Member ratings (910)");
  for (const share of ["48%", "44%", "8%"]) screen.getByText(share);
  expect(screen.getAllByText("Ana S.")).toHaveLength(5);
});

// Neither the "liked" list nor the longer "loved" list has an answer at first, so both presses
// fail.
test("after a failure the list, the selected rating and the button are as before", async () => {
  const club = await show();
  await press("Like 44%");
  expect(marked()).toEqual(["Love 48%"]);
  await press("Load more");
  expect(screen.getAllByText("Ana S.")).toHaveLength(5);

  // The failed step put the limit back to 5, so the second press asks for 10 again and not for 15.
  club.answer({ "GET review/7/loved/10": reviews(10) });
  await press("Load more");
  expect(screen.getAllByText("Ana S.")).toHaveLength(10);
  expect(club.log.map(({ request }) => request).filter((r) => r.includes("review"))).toEqual([
    "GET review/7/loved/5",
    "GET review/7/liked/5",
    "GET review/7/loved/10",
    "GET review/7/loved/10",
  ]);
});

test("pressing the selected rating again shows all; a rating that nobody gave hides the section", async () => {
  await show({ "GET review/7/all/5": reviews(5, "liked"), "GET review/7/disliked/5": [] });
  await press("Love 48%");
  expect(marked()).toEqual([]);
  screen.getByText("“liked 0”");
  // The section disappears although "disliked" has a count of 68, since the empty list decides.
  await press("Dislike 8%");
  expect(screen.queryByText(/Member ratings/)).toBeNull();
});

test("a record that cannot be read shows nothing", async () => {
  await show({ "GET pdp/book/7": new Refusal(500, "Down.") });
  expect(screen.toJSON()).toBeNull();
});
