/*
 * Checks the list through what a member sees: the order of the titles, the spinner and links
 * during a removal, and the change of the month's book. The fake club holds its answer back until
 * the test resolves it, so the state in between can be checked. Presses are judged by the clock,
 * which is therefore mocked and moved on by hand.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { BoxItem, ProductType } from "@/types";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { BoxPreviewList, type BoxPreviewListProps } from "./BoxPreviewList";

const line = (id: number, productType: ProductType = "book"): BoxItem => ({
  product: { id, title: `Title ${id}`, productType },
});
/**
 * Draws the list for a member without the magazine subscription, in cycle 120. The test's props
 * are spread last, so they win over the defaults.
 */
const draw = (props: Partial<BoxPreviewListProps> = {}) =>
  renderInApp(<BoxPreviewList currentMonth="June" loyaltyTier="New Member" {...props} />, {
    account: { litMagPolicy: { type: "NonMember" } },
    state: { store: { currentCycle: { id: 120 } } },
  });
/**
 * Moves the clock on between the tests. Otherwise a test's first press would count as the second one of a double tap.
 */
let time = Date.now();
/**
 * `time` lives outside the tests and grows by a second per call, so a later test does not start at
 * an earlier test's moment. Called within a test, it makes the next press count on its own.
 */
const letTimePass = () => {
  time += 1000;
  jest.spyOn(Date, "now").mockReturnValue(time);
};
beforeEach(letTimePass);
afterEach(() => jest.mocked(Date.now).mockRestore());
/**
 * A title made of several JSX parts has an array as its children. Flattening and joining turns
 * parts such as "Other (", 3 and ")" into "Other (3)".
 */
const titles = () => screen.getAllByRole("header").map(({ props }) => [props.children].flat().join(""));

// The third entry is the titles in screen order, joined by commas. Without a finalist the offered
// magazine comes last; with one it moves up before the finalist. The counts may pass their limits:
// four goods read "(4/3)".
test.each<[string, Partial<BoxPreviewListProps>, string]>([
  ["an empty box", {}, "Your RDVN,Add-ons (0/2)"],
  [
    "every group",
    {
      addons: [line(1), line(2), line(3)],
      upsells: [line(4)],
      swag: [line(5), line(6), line(7), line(8)],
      reward: [line(9)],
      litMagSubIntroItem: [line(10, "litMag")],
    },
    "Your RDVN,Add-ons (3/2),Other,The goods (4/3),Prizes,QUILLET SUBSCRIPTION",
  ],
  [
    "the magazine before the free finalist",
    {
      litMagSubIntroItem: [line(10, "litMag")],
      freeYrvnSlot: <Text accessibilityRole="header">Finalist</Text>,
      swag: [line(5)],
    },
    "Your RDVN,Add-ons (0/2),QUILLET SUBSCRIPTION,Finalist,The goods (1/3)",
  ],
])("the blocks of %s", (_box, props, order) => {
  draw(props);
  expect(titles().join()).toBe(order);
});

test("a removal shows its spinner until the club has answered, and a refusal leaves the book", async () => {
  const answer = later();
  const club = fakeClub({ "PUT box/610": answer.promise });
  draw({ addons: [line(610), line(611, "litMag")] });
  fireEvent.press(screen.getAllByText("Remove")[0]!);
  expect(screen.getAllByText("Remove")).toHaveLength(1);
  expect(screen.getByRole("progressbar")).toBeOnTheScreen();
  // Until this line the removal is pending, which is why one link was missing above. The refusal
  // brings it back.
  await act(async () => answer.resolve(new Refusal(400, "Too late.")));
  await waitFor(() => expect(screen.getAllByText("Remove")).toHaveLength(2));
  // The second press of a double tap: the next book has moved under the finger, and must not be removed.
  fireEvent.press(screen.getAllByText("Remove")[1]!);
  // The clock has stood still since the first press, so this one is dropped and no second request
  // goes out.
  expect(club.count("PUT box")).toBe(1);

  // A second later the same press counts. The calls are compared as a whole list, which also shows
  // that the dropped press logged nothing.
  letTimePass();
  fireEvent.press(screen.getAllByText("Remove")[1]!);
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ["removed_addon_from_the_box"],
    ["remove_lit_mag", { path: "boxPreview", pdpId: 611 }],
  ]);
  await waitFor(() => expect(screen.getAllByText("Remove")).toHaveLength(2));
});

test("changing the month's book takes it out and opens the books at once", async () => {
  const answer = later();
  const club = fakeClub({ "PUT box/501": answer.promise });
  // The finalist slot takes any node, so it serves here to put a book's button on the same screen
  // as the link.
  const book = { pdpId: 1501, products: [{ productId: 501, isInStock: true }] };
  const { went } = draw({ selection: line(501), freeYrvnSlot: <PdActions forDaRire pdp={book} /> });
  fireEvent.press(screen.getByLabelText("change-rdvn-link"));
  // The second tap of a double tap: the books are open, and the button of one lies under the finger.
  fireEvent.press(screen.getByText("Make my RDVN"));
  // Checked before the club has answered: the books open without waiting for the removal.
  expect(went()).toEqual([["darire", { merchType: "hardcovers" }]]);
  await act(async () => answer.resolve({ box: { items: [] } }));
  // One request in total. Had the second tap counted, the book's button could have sent its own.
  expect(club.log.filter(({ request }) => request.startsWith("PUT"))).toEqual([
    expect.objectContaining({ request: expect.stringContaining("box/501?remove") }),
  ]);
});
