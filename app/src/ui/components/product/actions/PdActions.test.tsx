import { NavigationRouteContext } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { createAppStore } from "@/store";
import { setEntryPoint } from "@/store/actions";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { Account, Pdp } from "@/types";
import { PdActions } from "./PdActions";

jest.mock("@/navigation/useAppNavigation");
jest.mock("@/services/analytics/analyticsService");

const navigate = jest.fn();
jest.mocked(useAppNavigation).mockReturnValue({ navigate } as never);

const book: Pdp = { pdpId: 1401, title: "The Salt Road", products: [{ productId: 9001, isInStock: true }] };
const box = { items: [{ product: { id: 9001 }, isSelection: true }] };

const draw = (account: Partial<Account>, { entryPoint = "", route = "darire", origin = "" } = {}) => {
  const store = createAppStore({ store: { isPickingPeriodOpen: account.policy?.type !== "Rejoin" } });
  store.dispatch(setEntryPoint(entryPoint));
  render(
    <Provider store={store}>
      <AccountContext.Provider value={{ account } as AccountContextValue}>
        <NavigationRouteContext.Provider value={{ key: route, name: route, params: { origin } }}>
          <PdActions pdp={book} forDaRire={route === "darire"} />
        </NavigationRouteContext.Provider>
      </AccountContext.Provider>
    </Provider>,
  );
};
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const member: Partial<Account> = { id: 1, policy: { type: "Member" } };

beforeEach(() => jest.clearAllMocks());

test("two taps make one pick, then the box opens", async () => {
  const answer = later();
  const club = fakeClub({ "PUT box/9001": answer.promise, "GET quote/shipment": {} });
  draw(member);
  const button = screen.getByRole("button", { name: "Make my RDVN" });
  act(() => {
    button.props.onClick?.();
    button.props.onClick?.();
  });
  await act(async () => answer.resolve({ box }));
  expect(club.log.filter(({ request }) => request.startsWith("PUT"))).toEqual([
    { request: "PUT box/9001?selection&withMessages", body: {} },
  ]);
  expect(logEvent).toHaveBeenCalledWith("clicked_make_rdvn", { productId: 9001, pdpTitle: "The Salt Road" });
  expect(navigate.mock.calls).toEqual([["boxPreview", { modalType: "", modalMessage: "" }]]);
  expect(screen.getByRole("button", { name: "Already picked" })).toBeDisabled();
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
  draw(member);
  await act(async () => press("Make my RDVN"));
  expect(navigate.mock.calls).toEqual(expected);
  expect(logEvent).not.toHaveBeenCalled();
  expect(screen.getByRole("button", { name: "Make my RDVN" })).toBeEnabled();
});

test.each([
  ["pdp", "wishlist", "added_to_box_from_wishlist"],
  ["pdp", "search", "clicked_add_to_cart"],
  ["litMagPdp", "wishlist", "add_to_box_lit_mag"],
])("an add from %s with the origin %s is reported as %s", async (route, origin, event) => {
  fakeClub({ "PUT box/9001": { box }, "GET quote/shipment": {} });
  draw(member, { route, origin });
  await act(async () => press("Add to box"));
  expect(jest.mocked(logEvent).mock.calls.map(([name]) => name)).toEqual([event]);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test.each([
  ["bff2", ["BFFRejoinStack", { screen: "bffRejoinShipping" }]],
  ["", ["RejoinStack", { screen: "rejoin" }]],
])("a lapsed member who came by the link '%s' rejoins there", (entryPoint, destination) => {
  draw({ id: 1, policy: { type: "Rejoin", subType: "Rejoin A" } }, { entryPoint, route: "pdp" });
  press("Rejoin");
  expect(navigate).toHaveBeenCalledWith(...destination);
});
