/*
 * Renders the whole app and expects its name at once, since `getByText` doesn't wait.
 */
import { render, screen } from "@testing-library/react-native";
import { WrappedApp } from "@/WrappedApp";

test("draws", async () => {
  render(<WrappedApp />);
  expect(screen.getByText("Readvane")).toBeTruthy();
});
