/*
 * Runs a late-loaded part on fake timers through failure, unmounting, retry and success, counting
 * how often its file is asked for.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { latePart } from "@/navigation/latePart";

jest.mock("@/services/logger", () => ({ logger: { warn: jest.fn() } }));

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test("a failed fetch of a part's file is retried until it loads, and only while the part is mounted", async () => {
  // The first two calls fail and the third succeeds. The first mount uses up one failure, the
  // second mount the other.
  let failures = 2;
  const load = jest.fn(async () => {
    if (failures-- > 0) throw new Error("gone");
    return Greeting;
  });
  const Part = latePart(load);
  const { unmount } = render(<Part name="Ada" />);
  await wait(0);
  unmount();
  await wait(10_000);
  expect(load).toHaveBeenCalledTimes(1);

  // The retry comes 3000 after the failure: at 2000 nothing shows yet, at 4000 the part is there.
  // Rendering it again with other props loads nothing, so the count stays at three.
  const { rerender } = render(<Part name="Ada" />);
  await wait(2000);
  expect(screen.toJSON()).toBeNull();
  await wait(2000);
  screen.getByText("Hello Ada");
  rerender(<Part name="Grace" />);
  screen.getByText("Hello Grace");
  expect(load).toHaveBeenCalledTimes(3);
});
