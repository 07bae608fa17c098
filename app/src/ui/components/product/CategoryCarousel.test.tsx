/*
 * Tests two edge cases of `CategoryCarousel`: reporting that the end of a tray was seen, and an
 * empty category. The product API is mocked, and `InViewPort` is replaced by a stub that hands its
 * callback to the test, which can then play the scrolling itself. `draw` has to run first, since
 * rendering the last book is what sets that callback.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { productApi } from "@/api/productApi";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { createAppStore } from "@/store";
import type { Pdp } from "@/types";
import { CategoryCarousel } from "./CategoryCarousel";

jest.mock("@/api/productApi");
/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
let mockReport: (isInView: boolean) => void;
jest.mock("@/ui/components/shared/InViewPort", () => ({
  InViewPort: ({ onChange, children }: { onChange: typeof mockReport; children: unknown }) => {
    mockReport = onChange;
    return children;
  },
}));

const draw = async (children: number[]) => {
  const category = { name: "Member faves", url: "member-faves", childType: "Product", children };
  jest.mocked(productApi.getCategories).mockResolvedValue([category]);
  // The thumbnails are made from the same ids as the category's children, so every child finds its
  // book.
  jest
    .mocked(productApi.getThumbnails)
    .mockResolvedValue(children.map((pdpId): Pdp => ({ pdpId, products: [{ productId: pdpId }] })));
  render(
    <Provider store={createAppStore()}>
      <RequestQueueProvider>
        <CategoryCarousel category="member-faves" />
      </RequestQueueProvider>
    </Provider>,
  );
  // Two rounds, as the books can be asked for only after the category has arrived.
  await act(async () => {});
  await act(async () => {});
};

test("the end of a tray is reported once", async () => {
  await draw([1, 2]);
  expect(screen.getByLabelText(/^carousel-item-0, ./)).toBeOnTheScreen();
  // Coming into view, leaving and coming back must give a single event.
  for (const isInView of [true, false, true]) act(() => mockReport(isInView));
  expect(jest.mocked(analyticsService.trackScreenView).mock.calls).toEqual([
    [
      "seen_end_of_spotlights_tray",
      undefined,
      undefined,
      { trayName: "Member faves", trayOrigin: "Hardcover" },
    ],
  ]);
});

test("an empty category draws nothing, not even its header", async () => {
  await draw([]);
  expect(screen.toJSON()).toBeNull();
});
