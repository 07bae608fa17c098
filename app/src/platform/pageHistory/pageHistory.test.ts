/*
 * Checks when the launch link is handed out and when it is held back. Each simulated start loads
 * the page history anew, while the mark that a restart leaves for the next start outlasts the
 * loading.
 */
import { reloadAppAsync } from "expo";
import { Linking } from "react-native";
import { restartApp } from "@/platform/restart";
import type { PageHistory } from "./types";

jest.mock("expo", () => ({ reloadAppAsync: jest.fn(async () => {}) }));

/**
 * Every call gives a module whose own variables are back at their first values, as after a real
 * start.
 */
const startApp = () => {
  let started: PageHistory | undefined;
  jest.isolateModules(() => {
    started = require(".").pageHistory;
  });
  return started!;
};

beforeEach(() => jest.spyOn(Linking, "getInitialURL").mockResolvedValue("darire://books"));

test("the launch link is followed once in each launch, also when the phone has kept the app running", async () => {
  const history = startApp();
  expect(await history.takeLaunchLink()).toBe("darire://books");
  expect(await history.takeLaunchLink()).toBeUndefined();
  history.endLaunch();
  expect(await history.takeLaunchLink()).toBe("darire://books");
});

test("a restart after an error doesn't open the launch link again", async () => {
  await restartApp();
  // This start uses up the mark, so the one after it gets the link again.
  expect(await startApp().takeLaunchLink()).toBeUndefined();
  expect(await startApp().takeLaunchLink()).toBe("darire://books");
});

test("a restart that fails doesn't hide the launch link", async () => {
  const error = jest.spyOn(console, "error").mockImplementation(() => {});
  // The mark must be gone after the failure, or the next start would ignore its link.
  jest.mocked(reloadAppAsync).mockRejectedValueOnce(new Error("Not now"));
  await restartApp();
  expect(error).toHaveBeenCalled();
  expect(await startApp().takeLaunchLink()).toBe("darire://books");
});
