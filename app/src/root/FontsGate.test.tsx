/*
 * Mounts the gate twice around the same screens, with fonts that stay pending, and moves a fake
 * clock past the time limit.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { FontsGate } from "@/root/FontsGate";

// This promise never settles, so nothing but the time limit can open the gate.
jest.mock("@/platform/fonts", () => ({ loadFonts: () => new Promise(() => {}) }));

test("fonts that never load delay the screens by 5 seconds, and only once", async () => {
  jest.useFakeTimers();
  const screens = (
    <FontsGate>
      <Text>the screens</Text>
    </FontsGate>
  );
  const { unmount } = render(screens);
  screen.getByLabelText("Loading");
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  screen.getByText("the screens");
  unmount();
  // The clock doesn't move again: the module remembers that the wait is over, even for a new
  // mount.
  render(screens);
  screen.getByText("the screens");
});
