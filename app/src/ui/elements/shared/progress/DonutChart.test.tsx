/*
 * Checks the arc's length as a share of the ring: 0 draws no arc, and 130 is capped at the full
 * ring.
 */
import { render, screen } from "@testing-library/react-native";
import { DonutChart } from "./DonutChart";

test.each([
  [0, 0],
  [40, 0.4],
  [75, 0.75],
  [130, 1],
])("%d per cent fill %d of the ring", (percentComplete, share) => {
  render(<DonutChart percentComplete={percentComplete} radius={12} />);
  const [dash = 0] = screen.queryByTestId("donutArc")?.props.strokeDasharray ?? [];
  // Radius 12 less half the default stroke of 2 gives 11.
  expect(Number(dash) / (2 * Math.PI * 11)).toBeCloseTo(share);
});
