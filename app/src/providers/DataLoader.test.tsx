/*
 * Runs the real providers around `DataLoader` against a fake club and checks what is shown, what
 * reaches the store and how often a request is sent. Each test calls `start` with the answers that
 * differ from `open`, then drives the app through the mocked lifecycle and network, and swaps
 * answers midway with `club.answer`. Pauses between retries last no time unless `countSeconds` has
 * been called; after that, time moves through `pass`. The mocks, the mount counter and the storage
 * are shared by the tests, so `beforeEach` and `start` have to reset them.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { apiClient } from "@/api/apiClient";
import { AccountProvider, useAccount } from "@/providers/AccountProvider";
import { AppFeature101Provider } from "@/providers/AppFeature101Provider";
import { AppStatusProvider, useAppStatus } from "@/providers/AppStatusProvider";
import { DataLoader } from "@/providers/DataLoader";
import { RegionProvider } from "@/providers/RegionProvider";
import { storage } from "@/services/storage";
import { createAppStore } from "@/store";
import { type Answers, fakeClub, later, Refusal } from "@/testing/fakeClub";

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with "mock". `change` and `link` do nothing until a component subscribes.
 */
const mockLifecycle = { state: "active", change: (_state: string) => {}, link: (_url: string) => {} };
jest.mock("@/platform/lifecycle", () => ({
  lifecycle: {
    current: () => mockLifecycle.state,
    subscribe: (listener: (state: string) => void) => {
      // Points to the listener that subscribed last. `DataLoader` subscribes again after every
      // render, so a change reaches the closure of its latest render. The state is set first, so
      // that `current()` already agrees when the listener runs.
      mockLifecycle.change = (state) => {
        mockLifecycle.state = state;
        listener(state);
      };
      // Unsubscribing has no effect here: after an unmount, `change` would still call the old
      // listener.
      return () => {};
    },
    subscribeToUrls: (listener: (url: string) => void) => {
      mockLifecycle.link = listener;
      return () => {};
    },
  },
}));
const mockNetwork = { isConnected: true };
/**
 * Replaced on subscription. A test calls it to announce a connection change, and sets
 * `mockNetwork` as well where a later `fetch` has to agree.
 */
let mockReport = (_state: object) => {};
jest.mock("@/platform/network", () => ({
  network: {
    fetch: async () => ({ type: "wifi", ...mockNetwork }),
    subscribe: (listener: typeof mockReport) => {
      mockReport = listener;
      return () => {};
    },
  },
}));
/** Never without a timer: a wake goes on until the club answers, and the test would hang. */
let mockSecond = 0;
/**
 * With `mockSecond` at 0, a pause of 15 seconds is a timer of 0 ms; with 1000 it is one of 15,000
 * ms. The mock also records the seconds asked for, whatever the real length.
 */
const mockWait = jest.fn(
  (seconds: number) => new Promise<void>((go) => setTimeout(go, seconds * mockSecond)),
);
// The arrow reads `mockWait` when a pause begins. Passing `mockWait` itself could read the
// constant before it is initialised, because the factory runs during the imports.
jest.mock("@/services/wait", () => ({ wait: (seconds: number) => mockWait(seconds) }));
jest.mock("@/ui/screens/appMode/AppNotification", () => {
  const { Text: Notice } = jest.requireActual("react-native");
  return { AppNotification: () => <Notice>notice</Notice> };
});

/**
 * `more` is spread last, so a test names just the switch it flips.
 */
const switches = (more = {}) => ({ pickingPeriodOpen: true, maintenance: false, emergency: false, ...more });

/**
 * A healthy club. The answers depend on each other: cycle 40 leads to its neighbours 41 and 39,
 * `trancheId` 3 to `tranche/3`, and plan set 7 to `plan/planSet/7`. Changing one id here means
 * changing the matching request too.
 */
const open: Answers = {
  "GET store?getFields=emergency": { emergency: false },
  "GET store?getFields=pickingPeriodOpen,maintenance,emergency": switches(),
  "GET store?getFields=maintenance,emergency": switches(),
  "GET store?getFields=currentCycle": { currentCycle: { id: 40, label: "June" } },
  "GET store?getFields=flexPercent": { flexPercent: 0.2 },
  "GET store?getFields=theme": { theme: { id: 1 } },
  "GET store?getFields=themeCA": { themeCA: { id: 2 } },
  "GET store?getFields=leadPolicy": { leadPolicy: { planSet: { id: 7 } } },
  "GET store?getFields=litMagPdpId,rafPromo,rafPromoCA": { litMagPdpId: 500 },
  "GET store": { trancheId: 3 },
  "GET tranche/3": {},
  "GET plan/planSet/7": { tracks: { 1: [{ id: 11, cycles: 1, price: 17.99, cadPrice: 23.99 }] } },
  "GET cycle/41": { id: 41, label: "July" },
  "GET cycle/39": { id: 39, label: "May" },
  "GET message/account_status": "OK",
  "GET promo/banner": [],
  "GET gift/landing": [],
  "GET app_feature/": [],
  "GET account/check_token": { accountId: 1 },
  "GET account/login": { account: { id: 1, countryCode: "CA", policy: { type: "Member" } } },
  "GET svc/commerce/getPaymentProcessor": { paymentProcessor: "STRIPE" },
  "GET svc/commerce/stripePaymentMethod": null,
};

/** A start that begins anew sends it at once, not after the sign-in. */
const monthRequest = "GET store?getFields=currentCycle";

/**
 * Counts mounts, not renders, because the effect in `App` has no dependencies. A count of 1 at the
 * end of a test proves that the loader never took the member's screens away and built them anew.
 */
let mounts = 0;
const App = () => {
  useEffect(() => {
    mounts += 1;
  }, []);
  const { isOnline } = useAppStatus();
  return (
    <>
      <Text>the app</Text>
      <Text>{isOnline ? "online" : "offline"}</Text>
    </>
  );
};
/**
 * Waits for exactly one mount, so it also fails if the app was mounted a second time. It can't be
 * used after a second `start` within one test.
 */
const appOpened = async () => {
  await waitFor(() => expect(mounts).toBe(1));
  expect(screen.getByText("the app")).toBeTruthy();
};

let signIn: ReturnType<typeof useAccount>["setLogin"];
/**
 * Sits beside `DataLoader`, not inside it. So it shows the mode even while a notice or the
 * emergency page replaces the app, and hands out `setLogin` to the tests.
 */
const Mode = () => {
  signIn = useAccount().setLogin;
  return <Text>{`mode ${useAppStatus().appMode}`}</Text>;
};

/**
 * Returns after the first render, not after the load, so the tests must wait for what they expect.
 * The answers given override those of `open` request by request.
 */
const start = async (answers: Answers = {}, { isMember = true, isConnected = true } = {}) => {
  mockNetwork.isConnected = isConnected;
  const club = fakeClub({ ...open, ...answers });
  // Storage outlives a test. Without the deletion, a visitor's test could find the token of the
  // member before.
  for (const key of ["token", "accountId"]) {
    if (isMember) await storage.putStorageObj({ key, value: "1" });
    else await storage.delStorageObj(key);
  }
  const store = createAppStore();
  render(
    <Provider store={store}>
      <AccountProvider>
        <AppStatusProvider>
          <RegionProvider>
            <AppFeature101Provider>
              <Mode />
              <DataLoader>
                <App />
              </DataLoader>
            </AppFeature101Provider>
          </RegionProvider>
        </AppStatusProvider>
      </AccountProvider>
    </Provider>,
  );
  return { club, store };
};
/**
 * `DataLoader` loads again only if the state before "active" was the background, hence both steps.
 * Each has its own `act`, so that the first is handled before the second begins. The load may
 * still be running afterwards.
 */
const comeBack = async () => {
  await act(async () => mockLifecycle.change("background"));
  await act(async () => mockLifecycle.change("active"));
};

/** The club in July. The app has slept since June. */
const july: Answers = {
  "GET store?getFields=currentCycle": { currentCycle: { id: 41, label: "July" } },
  "GET cycle/42": { id: 42, label: "August" },
  "GET cycle/40": { id: 40, label: "June" },
};

/**
 * Every request fails with a `TypeError`, as `fetch` does when no response arrives, and not with a
 * status. The answers are functions, so a rejected promise exists only once it has been asked for.
 */
const silent: Answers = Object.fromEntries(
  Object.keys(open).map((question) => [question, () => Promise.reject(new TypeError("Lost"))]),
);

/** From now on, time passes only by `pass`, and the app's pauses take as long as they should. */
const countSeconds = () => {
  jest.useFakeTimers();
  mockSecond = 1000;
};
/**
 * The async variant lets promises settle between timers. A retry that starts its next pause after
 * a failed request therefore gets through several pauses in one call.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  // `apiClient` is one object for all the tests, so responses it holds ahead could otherwise
  // answer a request of the next test.
  apiClient.forgetAhead();
  mounts = 0;
  mockLifecycle.state = "active";
  // One test compares the complete list of pauses, which must not contain those of earlier tests.
  mockWait.mockClear();
  mockSecond = 0;
  jest.useRealTimers();
  for (const level of ["warn", "error"] as const) jest.spyOn(console, level).mockImplementation(() => {});
});

it("signs the member in and loads the month before the app shows", async () => {
  const { store } = await start();
  // The account's country is CA, so the theme is the one from `themeCA`, with id 2 instead of 1.
  await waitFor(() =>
    expect(store.getState().store).toMatchObject({ nextCycle: { id: 41 }, theme: { id: 2 } }),
  );
  await appOpened();
  expect(store.getState().store).toMatchObject({ previousCycle: { id: 39 }, isPickingPeriodOpen: true });
});

it("shows a visitor the app without the month's load", async () => {
  const { club } = await start({}, { isMember: false });
  await appOpened();
  expect(club.count("GET message/account_status")).toBe(0);
});

it("loads the month for a member who signs in, also when it takes another try", async () => {
  const { club, store } = await start({}, { isMember: false });
  await appOpened();
  // `pop` hands out the one refusal first; from then on the list is empty and the answer is "OK".
  // The two requests counted below are the failed one and its retry.
  const answers = [new Refusal(500, "down")];
  club.answer({ "GET message/account_status": () => answers.pop() ?? "OK" });
  await act(() => signIn({ account: { id: 1, policy: { type: "Member" } } }));
  await waitFor(() => expect(store.getState().store?.currentCycle).toEqual({ id: 40, label: "June" }));
  expect(club.count("GET message/account_status")).toBe(2);
});

it("loads the month for a member who signs in after another one's sign-in was refused", async () => {
  const { club } = await start();
  await appOpened();
  // The status now belongs to a cancelled account. Seeing the notice proves that the change of
  // account made the status be read again.
  club.answer({ "GET message/account_status": { origin: "Cancelled" } });
  await act(() => signIn({ account: { id: 2, policy: { type: "Member" } } }));
  expect(await screen.findByText("notice")).toBeTruthy();
});

it("shows the app at once while offline", async () => {
  await start({}, { isConnected: false });
  expect(await screen.findByText("the app")).toBeTruthy();
});

// The login is held back, which opens the gap between the connection's return and the sign-in. In
// it the month is already requested, yet the app must still read "offline".
it("behaves as offline after a start without a connection until the member is signed in", async () => {
  const slow = later();
  const { club } = await start({ "GET account/login": slow.promise }, { isConnected: false });
  await screen.findByText("offline");
  expect(club.count(monthRequest)).toBe(0);
  mockNetwork.isConnected = true;
  await act(async () => mockReport(mockNetwork));
  expect(screen.getByText("offline")).toBeTruthy();
  expect(club.count(monthRequest)).toBe(1);
  await act(async () => slow.resolve(open["GET account/login"]));
  expect(await screen.findByText("online")).toBeTruthy();
  expect(mounts).toBe(1);
});

// Both the wake and the new connection can begin a start. The login count of 1, taken five minutes
// later, shows that they don't each sign the member in.
it("signs the member in once if the app wakes before the first connection", async () => {
  countSeconds();
  const { club } = await start(
    { "GET account/check_token": new Refusal(503, "busy") },
    { isConnected: false },
  );
  await comeBack();
  await pass(30);
  club.answer(open);
  mockNetwork.isConnected = true;
  await act(async () => mockReport(mockNetwork));
  await pass(300);
  expect(screen.getByText("online")).toBeTruthy();
  expect(club.count("GET account/login")).toBe(1);
});

it('retries by itself before it shows "Try again"', async () => {
  const answers = [new Refusal(500, "down"), new Refusal(500, "down")];
  await start({ "GET store?getFields=emergency": () => answers.pop() ?? { emergency: false } });
  await appOpened();
  expect(screen.queryByText("Try again")).toBeNull();
});

it("loads the month on a bad connection, even if only the first sign-in gets a response", async () => {
  // The two lists fail in opposite order: the first status is refused while the first token check
  // succeeds, and later checks are refused. A retry must therefore build on the sign-in it already
  // has.
  const [statuses, checks] = [[new Refusal(500, "down")], [{ accountId: 1 }]];
  const { store } = await start({
    "GET message/account_status": () => statuses.pop() ?? "OK",
    "GET account/check_token": () => checks.pop() ?? new Refusal(500, "down"),
  });
  await appOpened();
  expect(store.getState().store?.currentCycle).toEqual({ id: 40, label: "June" });
});

it("retries the sign-in of a member who sees the visitors' pages after lost responses", async () => {
  // The first two checks fail and the third succeeds. The app has opened by then, and the month
  // has to arrive without mounting it again.
  let checks = 0;
  const { store } = await start({
    "GET account/check_token": () => (++checks > 2 ? { accountId: 1 } : new Refusal(500, "down")),
  });
  await appOpened();
  await waitFor(() => expect(store.getState().store?.currentCycle).toEqual({ id: 40, label: "June" }));
  expect(mounts).toBe(1);
});

it("retries a lost sign-in also after Android has destroyed the screens and kept the process", async () => {
  await start();
  await appOpened();
  await act(async () => mockLifecycle.change("background"));
  // Unmounting removes the screens but leaves the modules loaded with their state, as a kept
  // process does. The second `start` then brings a new store and new providers.
  screen.unmount();
  // The app may be active again before the new screens listen.
  mockLifecycle.state = "active";
  let checks = 0;
  const { store } = await start({
    "GET account/check_token": () => (++checks > 6 ? { accountId: 1 } : new Refusal(500, "down")),
  });
  await waitFor(() => expect(store.getState().store?.currentCycle?.label).toBe("June"));
});

it('shows "Try again" after three failed retries', async () => {
  const { club } = await start({ "GET store?getFields=emergency": new Refusal(500, "down") });
  const retry = await screen.findByText("Try again");
  // One try and three retries, with pauses of 2, 5 and 15 seconds, come before the button.
  expect(mockWait.mock.calls).toEqual([[2], [5], [15]]);
  expect(screen.queryByText("the app")).toBeNull();
  club.answer(open);
  fireEvent.press(retry);
  await appOpened();
});

it('shows "Try again" after 20 seconds without a response, and opens with the first run that succeeds', async () => {
  // `countSeconds` isn't used: the time limit needs a controlled clock, while the retries' pauses
  // may stay at zero.
  jest.useFakeTimers();
  const [lost, late] = [later(), later()];
  const { club } = await start({ "GET store?getFields=emergency": lost.promise });
  await pass(19);
  expect(screen.queryByText("Try again")).toBeNull();
  await pass(1);
  club.answer({ "GET store?getFields=emergency": late.promise });
  fireEvent.press(screen.getByText("Try again"));
  await pass(1);
  expect(screen.queryByText("Try again")).toBeNull();
  expect(club.count("GET store?getFields=emergency")).toBe(3);
  expect(club.count(monthRequest)).toBe(1);
  // The first run gets its answer after the second has begun, and opens the app. When the second
  // run's answer follows, it must not sign the member in again, so the login count stays at 1.
  await act(async () => lost.resolve({ emergency: false }));
  await pass(1);
  expect(screen.getByText("online")).toBeTruthy();
  await act(async () => late.resolve({ emergency: false }));
  await pass(1);
  expect(club.count("GET account/login")).toBe(1);
});

// The app is first mounted after the emergency ends, which is why `appOpened` can still expect one
// mount.
it("shows a visitor the emergency page even if the account's status can't be read, and ends it on the return", async () => {
  const { club } = await start(
    {
      "GET store?getFields=emergency": { emergency: true },
      "GET store?getFields=pickingPeriodOpen,maintenance,emergency": switches({ emergency: true }),
      "GET store?getFields=maintenance,emergency": switches({ emergency: true }),
      "GET message/account_status": new Refusal(500, "down"),
    },
    { isMember: false },
  );
  expect(await screen.findByText("BRB, pizza break.")).toBeTruthy();
  await comeBack();
  expect(screen.getByText("BRB, pizza break.")).toBeTruthy();

  club.answer(open);
  await comeBack();
  await appOpened();
  expect(screen.getByText("mode all-systems-go")).toBeTruthy();
});

// Maintenance keeps the app on screen while a cancelled account gets the notice, but neither may
// put a cycle into the store.
it.each([
  [
    "in maintenance",
    { "GET store?getFields=pickingPeriodOpen,maintenance,emergency": switches({ maintenance: true }) },
    "the app",
    "site-maintenance",
  ],
  [
    "for a deprecated account",
    { "GET message/account_status": { origin: "Cancelled" } },
    "notice",
    "app-notice",
  ],
])("%s nothing of the month is loaded", async (_case, answers, content, mode) => {
  const { store } = await start(answers);
  expect(await screen.findByText(`mode ${mode}`)).toBeTruthy();
  expect(await screen.findByText(content)).toBeTruthy();
  expect(store.getState().store?.currentCycle).toBeUndefined();
});

// A system sheet makes the app "inactive", not "background", so the wake's load is skipped. The
// counts are compared with those taken before, because the start has sent the same requests.
it("reads only the feature switches again when a system sheet closes", async () => {
  const { club } = await start();
  await appOpened();
  const loads = club.count("GET message/account_status");
  const features = club.count("GET app_feature/");
  await act(async () => mockLifecycle.change("inactive"));
  await act(async () => mockLifecycle.change("active"));
  expect(club.count("GET app_feature/")).toBe(features + 1);
  expect(club.count("GET message/account_status")).toBe(loads);
  await comeBack();
  await waitFor(() => expect(club.count("GET message/account_status")).toBe(loads + 1));
});

it("shows the new month after a wake that lost any one response", async () => {
  const { club, store } = await start();
  await appOpened();
  const month = () => store.getState().store?.currentCycle?.label;
  // Emptied in place, so that the log holds just the requests of the next wake. They become the
  // list of responses to lose, one per round.
  club.log.length = 0;
  await comeBack();
  // A login is logged with its query, but answered under its bare path.
  const questions = new Set(club.log.map(({ request }) => request.replace(/login\?.*/, "login")));
  // Guards the loop: with few or no questions collected, the test would pass without checking
  // much.
  expect(questions.size).toBeGreaterThan(15);
  for (const question of questions) {
    // Every round goes back to June first. Otherwise July would still be in the store from the
    // round before, and the final check would hold at once.
    club.answer(open);
    await comeBack();
    await waitFor(() => expect(month()).toBe("June"));
    const answers = { ...open, ...july };
    const lost = [new Refusal(503, "busy")];
    club.answer({ ...answers, [question]: () => lost.pop() ?? answers[question] });
    await comeBack();
    // The question is compared along with the month so that a failure names the lost response.
    await waitFor(() => expect([question, month()]).toEqual([question, "July"]));
  }
});

it("shows the new month by itself once the club is back after 40 seconds", async () => {
  const { club, store } = await start();
  await appOpened();
  countSeconds();
  club.answer(silent);
  await comeBack();
  await pass(40);
  expect(store.getState().store?.currentCycle?.label).toBe("June");
  club.answer({ ...open, ...july });
  await pass(60);
  expect(store.getState().store?.currentCycle?.label).toBe("July");
  const loads = club.count("GET message/account_status");
  // After a success the retries must end: ten more minutes bring no further load.
  await pass(600);
  expect(club.count("GET message/account_status")).toBe(loads);
});

it.each<[string, () => unknown]>([
  ["the app is in the background", () => mockLifecycle.change("background")],
  ["the screens are gone", () => screen.unmount()],
])("ends a wake's retries once %s", async (_case, leave) => {
  const { club } = await start();
  await appOpened();
  countSeconds();
  club.answer(silent);
  await comeBack();
  await pass(5);
  await act(async () => void leave());
  // Gives a request or pause that was under way when the app was left time to finish. Only what is
  // sent after that counts as a retry that went on.
  await pass(20);
  const requests = club.log.length;
  await pass(300);
  expect(club.log).toHaveLength(requests);
});

it("loads the month for a member who signs in while the club is down for a minute", async () => {
  const { club, store } = await start({}, { isMember: false });
  await appOpened();
  countSeconds();
  club.answer(silent);
  await act(() => signIn({ account: { id: 1, policy: { type: "Member" } } }));
  await pass(60);
  club.answer(open);
  await pass(60);
  expect(store.getState().store?.currentCycle?.label).toBe("June");
});

describe.each(["GET account/check_token", "GET account/login"])(
  "a sign-in whose %s is rejected",
  (request) => {
    // Waits 50 real milliseconds. Pauses take no time here, so an unwanted retry would show up in
    // the count by then.
    const settle = () => act(async () => new Promise((go) => setTimeout(go, 50)));

    it.each([401, 403])(
      "with %d is sent once, and once at each wake and each new connection",
      async (status) => {
        const { club } = await start({ [request]: new Refusal(status, "Not Authorized") });
        await appOpened();
        await settle();
        expect(club.count(request)).toBe(1);
        await comeBack();
        await settle();
        expect(club.count(request)).toBe(2);
        // The connection has to be lost before it can count as new. The refused request is then
        // sent a third time, after the start and the wake.
        for (const isConnected of [false, true]) await act(async () => mockReport({ isConnected }));
        await settle();
        expect(club.count(request)).toBe(3);
      },
    );

    it("is followed by the new month once the same member has logged in", async () => {
      const { club, store } = await start();
      await appOpened();
      club.answer({ ...july, [request]: new Refusal(403, "Not Authorized") });
      await comeBack();
      await settle();
      expect(store.getState().store?.currentCycle?.label).toBe("June");
      // The account has the same id as before, so the load must not depend on a different member.
      await act(() => signIn({ account: { id: 1, policy: { type: "Member" } } }));
      await waitFor(() => expect(store.getState().store?.currentCycle?.label).toBe("July"));
    });
  },
);

/**
 * Left out of the count below, since this request may go on repeating while the other requests
 * must stop.
 */
const maintenance = "GET store?getFields=maintenance,emergency";
it.each<[string, Answers]>([
  ["the sign-in", { "GET account/check_token": new Refusal(403, "Not Authorized") }],
  [
    "the sign-in, in maintenance",
    {
      "GET account/check_token": new Refusal(403, "Not Authorized"),
      [maintenance]: new Refusal(503, "busy"),
    },
  ],
  ["the load", { "GET message/account_status": new Refusal(403, "Not Authorized") }],
])("sends no later request if the club rejects %s of a wake", async (_case, refusals) => {
  const inMaintenance = {
    "GET store?getFields=pickingPeriodOpen,maintenance,emergency": switches({ maintenance: true }),
  };
  // The case with a refusal for the maintenance request is the one that has to start in
  // maintenance; the others start with an open club.
  const { club } = await start(maintenance in refusals ? inMaintenance : {});
  await appOpened();
  countSeconds();
  club.answer(refusals);
  await comeBack();
  await pass(1);
  const sent = () => club.log.filter(({ request }) => request !== maintenance).length;
  const before = sent();
  await pass(60);
  expect(sent()).toBe(before);
});
