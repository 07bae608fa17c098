/*
 * Checks where the "View all" link of a `CarouselView` leads and which books its tray leaves out.
 * Both tests go through `open`, which fills a fake club with one category and two products,
 * renders the tray on a given route and lets the loading finish.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Category } from "@/types";
import { CarouselView } from "./CarouselView";

const open = async (category: Partial<Category>, isSelections = false, route = "addons") => {
  const record = {
    name: "Quick reads",
    url: "quick-reads",
    childType: "Product",
    children: [1, 2],
    ...category,
  };
  // Product 1 is suppressed and 404 is not among the products, so product 2 is the only one that a
  // tray can show.
  const books = [{ pdpId: 1, tessaronSuppress: true }, { pdpId: 2 }];
  fakeClub({ "GET category": [record], "GET pdp": books });
  const app = renderInApp(
    <RequestQueueProvider>
      <CarouselView category={record} isSelections={isSelections} />
    </RequestQueueProvider>,
    { route },
  );
  // The loads follow one another, and each empty `act` lets the finished promises update the tree.
  for (let turn = 0; turn < 3; turn++) await act(async () => {});
  return app;
};

const params = (groupId: string) => ({ groupId, groupType: "category" });
const past = { appPath: "allMonths", text: "See past months" };

test.each([
  [{}, false, "addons", "View all", ["addonsDetail", params("quick-reads")]],
  [
    { url: "yrvn-finalists-2024" },
    false,
    "addons",
    "View all",
    ["yrvnFinalists", params("yrvn-finalists-2024")],
  ],
  [{ viewAll: past }, false, "addons", "See past months", ["allMonths"]],
  [{ viewAll: past }, true, "addons", "View all months", ["allMonths"]],
  [{}, true, "allMonths", "View all", ["allMonths", params("quick-reads")]],
  [{ viewAll: { appPath: "https://x.test", text: "Go" } }, false, "addons", "Go", undefined],
])("%p, selections %p, on %s: %s", async (category, isSelections, route, words, destination) => {
  const { went } = await open(category, isSelections, route);
  fireEvent.press(screen.getByText(words));
  // An address that is no route expects an empty list, meaning that the press navigated nowhere.
  expect(went()).toEqual(destination ? [destination] : []);
});

test("books that are suppressed or fail to load leave no gap", async () => {
  await open({ children: [1, 404, 2] });
  expect(screen.getAllByLabelText(/^BookGridItem-/)).toHaveLength(1);
  // The remaining book was third in the category but is numbered 1, so positions are counted after
  // the others are dropped. `getByLabelText` throws if the label is missing.
  screen.getByLabelText(/^BookGridItem-1, ./);
});
