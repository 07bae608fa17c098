/*
 * Drives the product buttons through a rendered app with a fake server, and checks three results
 * of a press: the request sent, the event logged and the page opened. The helper sets the account,
 * route, origin and entry point that together decide which button appears. Requests are answered
 * either at once or by a promise the test resolves itself, which lets it act while a request is
 * still open.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { setEntryPoint } from "@/store/actions";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Pdp } from "@/types";
import { PdActions } from "./PdActions";

const book: Pdp = { pdpId: 1401, title: "The Salt Road", products: [{ productId: 9001, isInStock: true }] };
/**
 * Holds the product of the book above, so once this answer is stored the book's button becomes
 * "Already picked".
 */
const box = { items: [{ product: { id: 9001 }, isSelection: true }] };

/**
 * Picking is closed for a "Rejoin" account, because the plain "Rejoin" button is offered only
 * then; other accounts get an open period.
 */
const draw = (account: Partial<Account>, { entryPoint = "", route = "darire", origin = "" } = {}) => {
  const app = renderInApp(<PdActions pdp={book} forDaRire={route === "darire"} />, {
    account,
    route,
    params: { origin },
    state: { store: { isPickingPeriodOpen: account.policy?.type !== "Rejoin" } },
  });
  // The entry point goes into the store after the first render, and act lets the view take it in
  // before a test presses anything.
  act(() => void app.store.dispatch(setEntryPoint(entryPoint)));
  return app;
};
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const member: Partial<Account> = { id: 1, policy: { type: "Member" } };

test("two taps make one pick, then the box opens", async () => {
  const answer = later();
  const club = fakeClub({ "PUT box/9001": answer.promise, "GET quote/shipment": {} });
  const { went } = draw(member);
  // The button is taken from one render and its handler called twice inside one act, so the second
  // call arrives before a new render could disable it.
  const button = screen.getByRole("button", { name: "Make my RDVN" });
  act(() => {
    button.props.onClick?.();
    button.props.onClick?.();
  });
  await act(async () => answer.resolve({ box }));
  expect(club.log.filter(({ request }) => request.startsWith("PUT"))).toEqual([
    { request: "PUT box/9001?selection&withMessages", body: {} },
  ]);
  // The event and the navigation both belong to the success callback, so they are expected after
  // the answer has been resolved.
  expect(logEvent).toHaveBeenCalledWith("clicked_make_rdvn", { productId: 9001, pdpTitle: "The Salt Road" });
  expect(went()).toEqual([["boxPreview", { modalType: "", modalMessage: "" }]]);
  expect(screen.getByRole("button", { name: "Already picked" })).toBeDisabled();
});

test("two books of a list that are pressed quickly one after the other are both added", async () => {
  const club = fakeClub({ "PUT box/": { box }, "GET quote/shipment": {} });
  const another = { pdpId: 1402, products: [{ productId: 9002, isInStock: true }] };
  const list = (
    <>
      <PdActions pdp={book} />
      <PdActions pdp={another} />
    </>
  );
  renderInApp(list, { account: member, route: "tbr" });
  await act(async () => {
    for (const button of screen.getAllByRole("button", { name: "Add to box" })) fireEvent.press(button);
  });
  expect(club.count("PUT box/")).toBe(2);
});

test.each([
  [
    "a refusal shows on the box",
    new Refusal(400, "Too late."),
    [["boxPreview", { modalType: "error", modalMessage: "Too late." }]],
  ],
  ["a lost sign-in leaves the member on the sign-in page", new Refusal(403, "Who?"), []],
])("%s", async (_case, refusal, expected) => {
  fakeClub({ "PUT box/9001": refusal });
  const { went } = draw(member);
  await act(async () => press("Make my RDVN"));
  expect(went()).toEqual(expected);
  // Events are logged from the success callbacks, so a refused request reports nothing.
  expect(logEvent).not.toHaveBeenCalled();
  expect(screen.getByRole("button", { name: "Make my RDVN" })).toBeEnabled();
});

test.each([
  ["pdp", "wishlist", "added_to_box_from_wishlist"],
  ["pdp", "search", "clicked_add_to_cart"],
  ["litMagPdp", "wishlist", "add_to_box_lit_mag"],
])("an add from %s with the origin %s is reported as %s", async (route, origin, event) => {
  fakeClub({ "PUT box/9001": { box }, "GET quote/shipment": {} });
  const { went } = draw(member, { route, origin });
  await act(async () => press("Add to box"));
  // Comparing the whole list of names also catches a second event for the same add. The last row
  // shows that the magazine's route outranks the wishlist origin.
  expect(jest.mocked(logEvent).mock.calls.map(([name]) => name)).toEqual([event]);
  expect(went()).toHaveLength(1);
});

test.each([
  ["bff2", ["bffRejoinShipping"]],
  ["", ["rejoin"]],
])("a lapsed member who came by the link '%s' gets its page to rejoin", (entryPoint, destination) => {
  const lapsed: Partial<Account> = { policy: { type: "Rejoin", subType: "Rejoin A" } };
  const { went } = draw(lapsed, { entryPoint, route: "pdp" });
  press("Rejoin");
  // There is no await between press and check: the navigation has to happen at once.
  expect(went()).toEqual([destination]);
});
