import { act, render, screen } from "@testing-library/react-native";
import { Initialize } from "@/root/Initialize";

jest.mock("@/root/App", () => {
  const { Text } = jest.requireActual("react-native");
  return { App: () => <Text>the app</Text> };
});
jest.mock("@/root/initializeServices", () => ({ initializeServices: () => new Promise(() => {}) }));

test("the app opens although a service never answers", async () => {
  jest.useFakeTimers();
  render(<Initialize />);
  expect(screen.queryByText("the app")).toBeNull();
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.getByText("the app")).toBeTruthy();
});
