import { act, render, screen } from "@testing-library/react-native";
import { answersAhead } from "@/api/answersAhead";
import { device } from "@/platform/device";
import { Initialize } from "@/root/Initialize";
import { stored } from "@/services/storedValues";
import { createApp } from "../../../club/app";

jest.mock("react-native-drawer-layout", () => ({
  Drawer: ({ children }: { children: React.ReactNode }) => children,
}));
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("expo-splash-screen", () => ({ preventAutoHideAsync: async () => {}, hide: () => {} }));
jest.mock("@/root/initializeServices", () => ({ initializeServices: async () => {} }));

test("a member's start uses every response that it requests ahead, and all requests have the app's version", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { app, club } = createApp({ state: { today: "2025-06-10" } });
  club.state.sessions.walker = club.memberByEmail("friend@example.com")!.account.id;
  global.fetch = (async (url: string, init: RequestInit) =>
    app.request(url.replace(/^https?:\/\/[^/]*/, ""), { ...init, signal: undefined })) as never;
  await stored.token.write("walker");
  await stored.accountId.write(club.state.sessions.walker);
  await stored.hasSeenTutorial.write(true);
  const keep = jest.spyOn(answersAhead, "keep");
  const forget = jest.spyOn(answersAhead, "forget");

  render(<Initialize />);
  const asked = () => keep.mock.calls.map(([address]) => address);
  const untaken = () => asked().filter(answersAhead.has);
  const hasEnded = () => asked().some((address) => address.includes("pdp/book")) && !untaken().length;
  for (const limit = Date.now() + 30_000; !hasEnded() && Date.now() < limit; ) {
    await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  }
  expect(untaken()).toEqual([]);
  // A command at the start would discard them, and the app would request them again.
  expect(forget).not.toHaveBeenCalled();
  expect(screen.getAllByText("June books")).not.toEqual([]);
  const versions = club.requests.map(({ headers }) => headers["x-rdvn-app-version"]);
  expect(new Set(versions)).toEqual(new Set([device.appVersion]));
}, 60_000);
