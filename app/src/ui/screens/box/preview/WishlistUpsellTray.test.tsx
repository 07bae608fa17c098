/*
 * Checks that an open product page closes on a new error in the store and not on an old one. The
 * loader, the add buttons and the page itself are stubs, so the error is the only thing that
 * changes after the page opens.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Pdp } from "@/types";
import { WishlistUpsellTray } from "./WishlistUpsellTray";

const book = { pdpId: 7, title: "Low Tide", products: [{ productId: 70, isInStock: true }] } as Pdp;
/**
 * Jest hoists the mocks above these constants and lets their factories name outer variables only
 * with the `mock` prefix. They are read when something renders, by which time they are set.
 */
const mockTray = (Tray: ComponentType<{ getProductDetail: () => object }>, props: object) => (
  <Tray {...props} getProductDetail={() => ({ data: book, pending: false })} />
);
const mockPage = () => <Text>The book's page</Text>;
jest.mock("@/providers/withProductDetail", () => ({
  withProductDetail: (Tray: never) => (props: object) => mockTray(Tray, props),
}));
jest.mock("@/ui/components/product/actions/PdActions", () => ({ PdActions: () => null }));
jest.mock("@/ui/screens/product/ProductDetailExp", () => ({
  ProductDetailExp: () => mockPage(),
}));

test("after an earlier refusal a book's page stays open while an add is under way, and closes on its refusal", async () => {
  jest.useFakeTimers();
  const { store } = renderInApp(<WishlistUpsellTray errorCount={1} />, {
    state: { box: { id: 1, items: [], error: "Full." }, wishlist: { wishlistItems: [7] } },
  });
  const setError = (payload: string | null) =>
    act(() => void store.dispatch({ type: "SET_BOX_ERROR", payload }));
  fireEvent.press(screen.getByLabelText("Low Tide"));
  setError(null);
  // The page arrives through an asynchronous import, so pending promises must run before its text
  // can be found.
  await act(async () => {});
  expect(screen.getByText("The book's page")).toBeOnTheScreen();
  setError("Full.");
  expect(screen.queryByText("The book's page")).toBeNull();
});
