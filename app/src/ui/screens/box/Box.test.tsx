/*
 * Tests which content the box screen chooses, and with which title and params, for a given answer
 * to the month. The preview, cart, overview and shield are replaced by plain texts, so a test can
 * tell from one word what is in sight. openBox builds the store, the account and a fake club,
 * starts on a home screen and navigates to the box, as a member would. Tests then change the
 * store, the club's answers or the route's params and look again.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { navigationRef } from "@/navigation/navigationRef";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { BoxProvider } from "@/providers/BoxProvider";
import { createAppStore, type RootState } from "@/store";
import { setBox, setNewOrderHistory, setStore } from "@/store/actions";
import { fakeClub } from "@/testing/fakeClub";
import type { CycleActions, OrderHistory } from "@/types";
import { Box } from "./Box";
import type { BoxPreviewExp159 } from "./preview/BoxPreview";

type PreviewProps = ComponentProps<typeof BoxPreviewExp159>;
jest.mock("./preview/BoxPreview", () => ({
  // The text shows the two props that the tests on rejections need, and a press on it asks for the
  // cart, as the preview's own button would.
  BoxPreviewExp159: ({ modalMessage, errorCount, switchContent }: PreviewProps) => {
    // Jest lifts mocks above the imports, so a factory has to require what it uses itself.
    const { Text } = require("react-native");
    return (
      <Text onPress={() => switchContent("boxCart")}>{`preview ${modalMessage ?? ""} ${errorCount}`}</Text>
    );
  },
}));
jest.mock("./cart/BoxCart", () => ({
  BoxCartExp159: ({ isFutureCart }: { isFutureCart: boolean }) => {
    const { Text } = require("react-native");
    return <Text>{isFutureCart ? "next month's cart" : "cart"}</Text>;
  },
}));
jest.mock("./overview/BoxOverview", () => ({
  BoxOverview: () => {
    const { Text } = require("react-native");
    return <Text>overview</Text>;
  },
}));

jest.mock("@/ui/elements/shared/DoubleTapShield", () => ({
  DoubleTapShield: () => {
    const { Text } = require("react-native");
    return <Text>shield</Text>;
  },
}));

const Stack = createStackNavigator();
const Home = () => <Text>home</Text>;

/**
 * June is the current month and July the next. The ids match the keys of the orders below: 120 is
 * June, and 119 is the month before.
 */
const settings = {
  currentCycle: { id: 120, label: "June", startDate: "" },
  nextCycle: { id: 121, label: "July", startDate: "" },
  isPickingPeriodOpen: true,
};

/**
 * The default orders include a shipment for June, the current month. The state is spread over the
 * default store, so a test can replace the settings or the box.
 */
const openBox = async (
  cycleActions: CycleActions,
  state: Partial<RootState> = {},
  orders: OrderHistory = { 119: {}, 120: { box: { type: "Shipment" } } },
) => {
  const club = fakeClub({
    "GET box/box_status/": { status: { currentStatus: "Received" } },
    "GET account_history/displayed": orders,
  });
  const store = createAppStore({ store: settings, box: { id: 1, items: [] }, ...state });
  // The store begins with May's order alone. A screen that took any order history for a complete
  // one would never ask for June's.
  store.dispatch(setNewOrderHistory({ 119: { label: "May" } }));
  // Goes through fetch, so that the request lands in the club's log and can be counted, and then
  // fills the store with the answer.
  const refetchOrderHistory = jest.fn(async () => {
    const answer = await fetch("http://club/api/v2/rdvn/account_history/displayed");
    store.dispatch(setNewOrderHistory(await answer.json()));
  });
  // The cast allows a context of two fields in place of the full one.
  const context = { account: { id: 5, cycleActions }, refetchOrderHistory } as unknown as AccountContextValue;
  render(
    <Provider store={store}>
      <AccountContext.Provider value={context}>
        <BoxProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ animation: "none" }}>
              <Stack.Screen name="home" component={Home} />
              <Stack.Screen name="boxPreview" component={Box} />
            </Stack.Navigator>
          </NavigationContainer>
        </BoxProvider>
      </AccountContext.Provider>
    </Provider>,
  );
  // Waiting inside act lets the requests that the screen sends on opening finish before a test
  // looks.
  await act(async () => navigationRef.navigate("boxPreview" as never));
  return { club, store };
};
/**
 * Gives a boolean for absent text too, where getByText would throw.
 */
const inSight = (text: string) => screen.queryByText(text) !== null;
const title = () => navigationRef.getCurrentOptions() as { title?: string };
const params = () => navigationRef.getCurrentRoute()?.params;

test("a box that shipped through the website is read, although the store already has older orders", async () => {
  const { club } = await openBox({ hasCycleResponse: true, cycleResponseIsShipment: true });
  // Exactly one request: the older order in the store neither prevents it nor causes a second one.
  expect(club.count("GET account_history/displayed")).toBe(1);
  expect(club.count("GET box/box_status/")).toBe(1);
  expect(inSight("overview")).toBe(true);
  expect(title()).toMatchObject({ title: "June box" });
});

test("a member who has picked an audiobook reads so, also where audiobooks are no longer offered", async () => {
  // The order history is empty here, so the message has to come from the answer to the month
  // alone.
  await openBox({ hasCycleResponse: true, cycleResponseIsAudiobook: true }, {}, {});
  expect(inSight("You picked an audiobook this month!")).toBe(true);
  expect(inSight("Come back next month to ship a box.")).toBe(true);
});

test("once the month is answered, a box with books opens on the next month's tab", async () => {
  const items = [{ product: { id: 1 } }];
  await openBox({ hasCycleResponse: true, cycleResponseIsSkip: true }, { box: { id: 1, items } });
  // The params carry the choice of tab: both tabs exist, and this month's box is hidden behind the
  // next month's.
  expect(params()).toMatchObject({ hideBox: true, isDualView: true });
  expect(inSight("next month's cart")).toBe(true);
});

test("the tabs wait for the months that they are named after", async () => {
  // Without settings there are no labels for the months, though the answer and the books would
  // already call for tabs.
  const state = { store: null, box: { id: 1, items: [{ product: { id: 1 } }] } };
  const { store } = await openBox({ hasCycleResponse: true, cycleResponseIsSkip: true }, state);
  expect(screen.queryAllByRole("tab")).toEqual([]);
  await act(async () => void store.dispatch(setStore(settings)));
  expect(screen.getAllByRole("tab").map((tab) => tab.props.accessibilityLabel)).toEqual([
    "June box",
    "July box",
  ]);
  // The late settings don't change the choice: the next month's tab is still the open one.
  expect(inSight("next month's cart")).toBe(true);
});

test("the cart opens with the box and the price as the club has them now", async () => {
  const { club, store } = await openBox({});
  const items = [{ product: { id: 2 } }];
  const quote = { lines: { total: { price: "$16.19" } } };
  // Set after the screen has opened with an empty box, so the book and the price can reach the
  // store only if opening the cart reads them again.
  club.answer({ "GET box": { id: 1, items }, "GET quote/shipment": quote });
  expect(inSight("shield")).toBe(false);
  await act(async () => fireEvent.press(screen.getByText(/^preview/)));
  // A double tap on "Check out" must not ship what nobody has looked at.
  expect(inSight("shield")).toBe(true);
  expect(store.getState()).toMatchObject({ box: { items }, quote: { shipment: quote } });
  // The title loses the word "preview" once the cart is open.
  expect(title()).toMatchObject({ title: "June box" });
});

test("every rejection is noticed, also one with the same message", async () => {
  const { store } = await openBox({});
  expect(title()).toMatchObject({ title: "June box preview" });
  // Sends the same message each time, so the params alone can't tell the second rejection from the
  // first; the count has to.
  const refuse = () =>
    act(async () =>
      navigationRef.navigate(
        ...(["boxPreview", { modalType: "error", modalMessage: "No." }] as unknown as [never]),
      ),
    );
  await refuse();
  expect(inSight("preview No. 1")).toBe(true);
  // A new box between the two rejections must not reset the count, or the second would read 1
  // again.
  await act(async () => void store.dispatch(setBox({ id: 1, items: [] })));
  await refuse();
  expect(inSight("preview No. 2")).toBe(true);
  // The month has no answer yet, so there is no second tab, even though hideBox is set.
  expect(params()).toMatchObject({ hideBox: true, isDualView: false });
});
