/*
 * Renders one box line inside the app against a faked club, taps it, and checks the requests sent,
 * the store and the pages opened. `draw` supplies the same member and cycles to the tests, and
 * `fakeClub` holds the replies. The replies are set before `draw`, because a mounted line may ask
 * for its product message at once. Tables cover the wording of empty and filled lines and the page
 * that opens from the jacket.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, BoxItem } from "@/types";
import { BoxCartItem, type BoxCartItemProps } from "./BoxCartItem";

/**
 * The start dates are midnight UTC. Read in local time west of Greenwich, 1 July would fall in
 * June, and the "7/1" expected below would fail.
 */
const cycles = {
  currentCycle: { id: 120, label: "June", startDate: "2025-06-01T00:00:00.000Z" },
  nextCycle: { id: 121, label: "July", startDate: "2025-07-01T00:00:00.000Z" },
};
const member: Partial<Account> = {
  credits: 3,
  policy: { type: "Member", addOnPrice: 14.99, canPayForAddOn: true },
  cycleActions: { canShip: true },
};
/**
 * `creditApplied` is what offers the cash checkbox here. `draw` passes no box, so `hasSpareCredit`
 * would count no used credit and return false.
 */
const addOn: BoxItem = {
  product: { id: 610, title: "Glass Hours" },
  price: 14.99,
  isAddon: true,
  creditApplied: true,
};

const draw = (props: BoxCartItemProps, closedRoutes?: string[]) =>
  renderInApp(
    <RequestQueueProvider>
      <BoxCartItem {...props} />
    </RequestQueueProvider>,
    { account: member, state: { store: cycles }, closedRoutes },
  );

test("a refused removal leaves the line; an accepted one is sent once, however often it is tapped", async () => {
  const answer = later<unknown>();
  const club = fakeClub({
    "GET productMessage/610": [],
    "PUT box/610": () => new Refusal(400, "Not now."),
  });
  const { store } = draw({ item: addOn });
  fireEvent.press(screen.getByText("Remove"));
  expect(screen.queryByText("Remove")).toBeNull();
  expect(await screen.findByText("Remove")).toBeOnTheScreen();
  // The event is logged when the removal starts, so it is expected even though the club refused.
  expect(logEvent).toHaveBeenCalledWith("remove_610_from_box", expect.objectContaining({ price: 14.99 }));

  club.answer({ "PUT box/610": answer.promise, "GET quote/shipment": { lines: {} } });
  // The link is looked up once and its handler called twice in one `act`. Both calls belong to the
  // same render, so a state change alone could not stop the second.
  const link = screen.getByText("Remove");
  act(() => {
    link.props.onPress();
    link.props.onPress();
  });
  await act(async () => answer.resolve({ box: { items: [] } }));
  await waitFor(() => expect(store.getState().box).toEqual({ items: [] }));
  // One request was refused and one accepted, so the double tap added a single request.
  expect(club.count("PUT box/610?remove")).toBe(2);
});

test("paying in cash asks the club, and a refusal takes the tick back", async () => {
  const club = fakeClub({ "GET productMessage/610": [], "PUT box/610": () => new Refusal(400, "No card.") });
  const { rerender } = draw({ item: addOn });
  fireEvent.press(screen.getByRole("checkbox", { name: "Pay $14.99", checked: false }));
  await waitFor(() => expect(club.count("PUT box/610?paymentType")).toBe(1));
  expect(club.log.find(({ request }) => request.includes("paymentType"))?.body).toEqual({
    paymentType: "cash",
  });
  expect(await screen.findByRole("checkbox", { checked: false, busy: false })).toBeOnTheScreen();

  // With a shipment pending, the tap is turned down without a request, so the count of PUTs stays
  // at 1.
  rerender(<BoxCartItem item={addOn} isPendingShip />);
  fireEvent.press(screen.getByRole("checkbox"));
  expect(screen.getByRole("checkbox", { checked: false })).toBeOnTheScreen();
  expect(club.count("PUT")).toBe(1);
});

test.each<[string, BoxCartItemProps, string[]]>([
  ["an open pick", { isSelection: true, canHaveRdvn: true }, ["Choose from the 7 best books of June."]],
  ["a later pick", { isSelection: true }, ["Check back soon.", "Pick your July book on 7/1."]],
  ["an add-on", {}, ["Take your pick from hundreds of amazing reads."]],
  [
    "goods with a long name",
    {
      isSwag: true,
      item: {
        isSwag: true,
        price: 20,
        product: {
          id: 3,
          title: "The Big Canvas Totebag of Summer",
          productType: "swag",
          attributes: { size: { value: "M" }, color: { value: "Red" } },
        },
      },
    },
    ["The Big Canvas ...", "M, Red", "$20"],
  ],
])("the copy of %s", async (_line, props, texts) => {
  // The seven children in this reply become the 7 in the open pick's text.
  fakeClub({ "GET category": [{ children: [1, 2, 3, 4, 5, 6, 7] }] });
  draw(props);
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen();
});

test.each<[string, BoxCartItemProps, unknown[][], string[]]>([
  ["a book", { item: addOn }, [["pdp", expect.objectContaining({ itemId: 610, isSelection: true })]], []],
  ["goods", { item: addOn, isSwag: true }, [["hatPdp", { itemId: 610 }]], []],
  ["a lapsed member's goods", { item: addOn, isSwag: true }, [["swagPdp", { itemId: 610 }]], ["hatPdp"]],
  [
    "the magazine",
    { item: { ...addOn, product: { ...addOn.product, productType: "litMag" } } },
    [["litMagPdp", expect.objectContaining({ itemId: 610, pageTitle: "", origin: "litMagBoxCartItem" })]],
    [],
  ],
])("the jacket of %s opens its page", (_line, props, pages, closedRoutes) => {
  fakeClub({});
  const { went } = draw(props, closedRoutes);
  fireEvent.press(screen.getByRole("button", { name: "Glass Hours" }));
  expect(went()).toEqual(pages);
});

// The empty `rcReward` object is still truthy, which is enough to leave the jacket without a
// button.
test("a prize opens nothing", () => {
  fakeClub({});
  draw({ item: { ...addOn, rcReward: {} } });
  expect(screen.queryByRole("button", { name: "Glass Hours" })).toBeNull();
});
