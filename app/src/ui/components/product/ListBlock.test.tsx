/*
 * Checks which details `ListBlock` shows as a row and as a stacked item, and where a press on the
 * magazine leads. Navigation is replaced by a mock, so the second test can read the route and its
 * parameters.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { Pdp } from "@/types";
import { ListBlock } from "./ListBlock";

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables whose
 * names begin with `mock`. The variable is read when the hook is called, by which time it has its
 * value.
 */
const mockNavigate = jest.fn();
jest.mock("@/navigation/useAppNavigation", () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));

/**
 * Two authors and two badges make it visible that a row names just the first author and that a
 * stacked item drops the second badge.
 */
const book: Pdp = {
  pdpId: 1401,
  title: "The Salt Road",
  authors: ["Ada Quill", "Ben Moss"],
  mainGenre: "Fantasy",
  badges: [
    { type: "debut", name: "debut", displayName: "DEBUT" },
    { type: "new", name: "new", displayName: "NEW" },
  ],
};
const everything = { showTitle: true, showAuthor: true, showGenre: true, showBadges: true };

test("a row shows more details than a stacked item", () => {
  // `getByText` throws when nothing matches, so the bare calls are assertions too.
  const item = render(<ListBlock thumbnail={book} {...everything} />);
  for (const text of ["The Salt Road", "by Ada Quill", "Fantasy", "DEBUT", "NEW"]) screen.getByText(text);
  item.rerender(<ListBlock thumbnail={book} {...everything} stacked index={3} />);
  screen.getByLabelText(/^BookGridItem-3, ./);
  for (const text of ["Fantasy", "DEBUT"]) screen.getByText(text);
  for (const text of ["The Salt Road", "by Ada Quill", "NEW"]) expect(screen.queryByText(text)).toBeNull();
  item.rerender(<ListBlock />);
  expect(screen.toJSON()).toBeNull();
});

test("the magazine opens its own page", () => {
  render(<ListBlock thumbnail={{ ...book, productType: "litMag" }} origin="search" />);
  fireEvent.press(screen.getByRole("button"));
  expect(mockNavigate).toHaveBeenCalledWith(
    "litMagPdp",
    expect.objectContaining({ itemId: 1401, origin: "search" }),
  );
});
