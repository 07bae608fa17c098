/*
 * Starts the app through `Initialize` as a signed-in member and checks two things about the start:
 * responses requested ahead are all used, and a link that arrives behind the emergency page is
 * followed later. `signIn` prepares the server, the session and the stored values, so it has to
 * finish before the render. The tests then poll with `waitUntil` and steer the app through the
 * club's state, the mocked `Linking` and the simulated phone.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { answersAhead } from "@/api/answersAhead";
import { navigationRef } from "@/navigation/navigationRef";
import { device } from "@/platform/device";
import { Initialize } from "@/root/Initialize";
import { stored } from "@/services/storedValues";
import { phone } from "@/testing/phoneAppState";
import { createApp } from "../../../club/app";

// Renders just the drawer's children, so the screens inside it are there without the drawer's own
// behaviour.
jest.mock("react-native-drawer-layout", () => ({
  Drawer: ({ children }: { children: React.ReactNode }) => children,
}));
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("expo-splash-screen", () => ({ preventAutoHideAsync: async () => {}, hide: () => {} }));
jest.mock("@/root/initializeServices", () => ({ initializeServices: async () => {} }));

/**
 * Returns the club, so that a test can change its state or read its requests while the app runs.
 */
const signIn = async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { app, club } = createApp({ state: { today: "2025-06-10" } });
  club.state.sessions.walker = club.memberByEmail("friend@example.com")!.account.id;
  global.fetch = (async (url: string, init: RequestInit) =>
    app.request(url.replace(/^https?:\/\/[^/]*/, ""), { ...init, signal: undefined })) as never;
  await stored.token.write("walker");
  await stored.accountId.write(club.state.sessions.walker);
  await stored.hasSeenTutorial.write(true);
  return club;
};

/**
 * Gives up without an error after 30 seconds. The assertion after it then fails and shows the
 * actual value.
 */
const waitUntil = async (isThere: () => boolean) => {
  for (const limit = Date.now() + 30_000; !isThere() && Date.now() < limit; ) {
    await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  }
};

test("a member's start uses every response that it requests ahead, and all requests have the app's version", async () => {
  const club = await signIn();
  // The spies still call the real methods; they only record the calls.
  const keep = jest.spyOn(answersAhead, "keep");
  const forget = jest.spyOn(answersAhead, "forget");

  render(<Initialize />);
  const asked = () => keep.mock.calls.map(([address]) => address);
  // The addresses that were requested ahead and whose answers are still held, because nothing has
  // taken them yet.
  const untaken = () => asked().filter(answersAhead.has);
  // Before the first request the list of untaken answers is empty too. Waiting for the "pdp/book"
  // request keeps that moment from counting as the end.
  const hasEnded = () => asked().some((address) => address.includes("pdp/book")) && !untaken().length;
  await waitUntil(hasEnded);
  expect(untaken()).toEqual([]);
  // A command at the start would discard them, and the app would request them again.
  expect(forget).not.toHaveBeenCalled();
  expect(screen.getAllByText("June books")).not.toEqual([]);
  // A set holds each version once, so a single request without the header would add undefined and
  // fail the comparison.
  const versions = club.requests.map(({ headers }) => headers["x-rdvn-app-version"]);
  expect(new Set(versions)).toEqual(new Set([device.appVersion]));
}, 60_000);

test("a link that arrives while the emergency page covers the screens opens its page afterwards", async () => {
  const club = await signIn();
  club.patch({ store: { emergency: true } });
  // The app starts with a different link from the one that arrives later, so reaching "hiw" shows
  // that the later one was followed.
  jest.mocked(Linking.getInitialURL).mockResolvedValue("darire://tbr");
  const follow = (url: string) =>
    act(async () => {
      // Calls the listeners that the app registered on the mock, as an arriving link would.
      for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
    });

  render(<Initialize />);
  await waitUntil(() => screen.queryByText("BRB, pizza break.") !== null);
  await follow("darire://how-it-works");
  // The emergency ends before the phone leaves and comes back, so that whatever the app requests
  // on its return finds the store open.
  club.patch({ store: { emergency: false } });
  phone.leave();
  phone.comeBack();
  await waitUntil(() => navigationRef.getCurrentRoute()?.name === "hiw");
  expect(navigationRef.getCurrentRoute()?.name).toBe("hiw");
}, 60_000);
