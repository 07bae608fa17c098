import { act, render, screen } from "@testing-library/react-native";
import * as SplashScreen from "expo-splash-screen";
import { Initialize } from "@/root/Initialize";

jest.mock("@/root/App", () => {
  // Jest moves the mocks above the imports, so the factory has to fetch `Text` itself.
  const { Text } = jest.requireActual("react-native");
  return { App: () => <Text>the app</Text> };
});
jest.mock("expo-splash-screen", () => ({ preventAutoHideAsync: async () => {}, hide: jest.fn() }));
jest.mock("@/root/initializeServices", () => ({ initializeServices: () => new Promise(() => {}) }));

test("the splash screen stays until the app renders, which no pending service prevents", async () => {
  jest.useFakeTimers();
  render(<Initialize />);
  expect(screen.queryByText("the app")).toBeNull();
  expect(SplashScreen.hide).not.toHaveBeenCalled();
  // The asynchronous `act` also lets the promises behind the timer settle, and the render that
  // follows them.
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.getByText("the app")).toBeTruthy();
  expect(SplashScreen.hide).toHaveBeenCalled();
});
