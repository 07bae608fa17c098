/*
 * Runs the cover through fake time: 5 seconds without loading leave it up, and an exit once begun
 * completes within 1100 ms, though `appLoaded` turns false 500 ms into it.
 */
import { act, render, screen } from "@testing-library/react-native";
import { LoadingOverview } from "./LoadingOverview";

test("the cover stays until the app has loaded, and a new load doesn't stop it from leaving", async () => {
  jest.useFakeTimers();
  const { rerender } = render(<LoadingOverview appLoaded={false} />);
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.toJSON()).not.toBeNull();

  rerender(<LoadingOverview appLoaded />);
  await act(async () => jest.advanceTimersByTime(500));
  rerender(<LoadingOverview appLoaded={false} />);
  await act(async () => jest.advanceTimersByTime(600));
  expect(screen.toJSON()).toBeNull();
});
