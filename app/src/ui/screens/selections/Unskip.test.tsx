/*
 * Tests the unskip sheet, its provider and the success page together, on a real store and a real
 * navigator. `draw` renders them and opens the sheet; each test then confirms, moves the fake
 * clock and checks the requests, the store's temporary data and the texts on screen.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { navigationRef } from "@/navigation/navigationRef";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { UnskipProvider, useUnskip } from "@/providers/UnskipProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { createAppStore } from "@/store";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { Button } from "@/ui/elements/form/Button";
import { Unskip } from "./Unskip";
import { UnskipSuccessModal } from "./UnskipSuccessModal";

/**
 * The sheet has no button of its own to open it, so this screen asks the provider for it.
 */
const Opener = () => {
  const { showUnskipModal } = useUnskip();
  return <Button onPress={() => showUnskipModal(true)}>Open</Button>;
};

const Stack = createStackNavigator();

/** Draws the sheet and the success page at the app's root, outside any screen, as the app does. */
const draw = (isSkipped = true) => {
  const store = createAppStore();
  // Both flags move together: with `isSkipped` false the account has no answer for the month, and
  // there is no skip to take back.
  const account = { id: 1, cycleActions: { hasCycleResponse: isSkipped, cycleResponseIsSkip: isSkipped } };
  // Holds just the two fields that the sheet reads. `setAccount` does nothing, so the account
  // stays skipped throughout a test.
  const context = { account, setAccount: () => {} } as unknown as AccountContextValue;
  render(
    <Provider store={store}>
      <AccountContext.Provider value={context}>
        <UnskipProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="home" component={Opener} />
            </Stack.Navigator>
            <Unskip />
            <UnskipSuccessModal />
          </NavigationContainer>
        </UnskipProvider>
      </AccountContext.Provider>
    </Provider>,
  );
  // Opens the sheet here, so that a test can confirm straight away.
  fireEvent.press(screen.getByRole("button", { name: "Open" }));
  return store;
};
/**
 * Found by its accessibility label, since the text on the button is just "Unskip".
 */
const confirm = () => fireEvent.press(screen.getByRole("button", { name: "Confirm unskip" }));
/**
 * Moves the clock inside `act` and lets promises settle on the way; with 0 it only lets finished
 * work reach the screen.
 */
const settle = (ms = 0) => act(async () => jest.advanceTimersByTimeAsync(ms));
/**
 * The sheet's fixed text, not the club's own "No.".
 */
const failure = "Your skip couldn’t be taken back. Please try again.";

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, "warn").mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

test("two taps take the skip back once; a second later the success page opens, until it is closed", async () => {
  const answer = later();
  const club = fakeClub({ "PUT box": answer.promise });
  const store = draw();
  // Both taps come before the club answers, so the second one meets an unskip that is still
  // pending and must not send another request.
  confirm();
  confirm();
  answer.resolve({ box: { id: 1, items: [] }, account: { cycleActions: {} } });
  // Just short of the second: the flag is already in the store but the page is not open yet. The
  // next wait brings the total to 1900 ms, past the second.
  await settle(900);
  expect(club.count("PUT box?unskip")).toBe(1);
  expect(store.getState().tempData).toEqual({ unskipSuccess: true });
  expect(logEvent).toHaveBeenCalledWith("clicked_confirm_unskip");
  expect(screen.queryByText("You’ve unskipped this month.")).toBeNull();

  await settle(1000);
  expect(screen.getByText("You’ve unskipped this month.")).toBeTruthy();
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  await settle(2000);
  expect(screen.queryByText("You’ve unskipped this month.")).toBeNull();
  expect(store.getState().tempData).toEqual({});
});

// `commands` is how many PUT requests should go out. A refusal needs one, while a month that isn't
// skipped must fail without asking the club.
test.each([
  ["the club refuses", true, 1],
  ["the month is not skipped", false, 0],
])("when %s the sheet shows the failure and no success page follows", async (_why, isSkipped, commands) => {
  const club = fakeClub({ "PUT box": new Refusal(400, "No.") });
  const store = draw(isSkipped);
  confirm();
  await settle(2000);
  expect(club.count("PUT")).toBe(commands);
  expect(screen.getByText(failure)).toBeTruthy();
  // Null means that nothing was ever written, whereas closing the success page leaves an empty
  // object.
  expect(store.getState().tempData).toBeNull();
  expect(logEvent).not.toHaveBeenCalled();

  // Opening the sheet again must clear the old failure.
  fireEvent.press(screen.getByRole("button", { name: "Open" }));
  await settle();
  expect(screen.queryByText(failure)).toBeNull();
});
