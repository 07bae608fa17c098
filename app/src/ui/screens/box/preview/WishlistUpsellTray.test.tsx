import { act, fireEvent, screen } from "@testing-library/react-native";
import { createElement } from "react";
import { Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Pdp } from "@/types";
import { WishlistUpsellTray } from "./WishlistUpsellTray";

const book = { pdpId: 7, title: "Low Tide", products: [{ productId: 70, isInStock: true }] } as Pdp;
const mockDetail = { data: book, pending: false };
jest.mock("@/providers/withProductDetail", () => ({
  withProductDetail: (Tray: React.ComponentType<object>) => (props: object) =>
    createElement(Tray, { ...props, getProductDetail: () => mockDetail } as never),
}));
jest.mock("@/ui/components/product/actions/PdActions", () => ({ PdActions: () => null }));
jest.mock("@/ui/screens/product/ProductDetailExp", () => ({
  ProductDetailExp: () => createElement(Text, null, "The book's page"),
}));

test("after an earlier refusal a book's page stays open while an add is under way, and closes on its refusal", () => {
  const { store } = renderInApp(<WishlistUpsellTray errorCount={1} />, {
    state: { box: { id: 1, items: [], error: "Full." }, wishlist: { wishlistItems: [7] } } as never,
  });
  const setError = (payload: string | null) =>
    act(() => void store.dispatch({ type: "SET_BOX_ERROR", payload }));
  fireEvent.press(screen.getByLabelText("Low Tide"));
  setError(null);
  expect(screen.getByText("The book's page")).toBeOnTheScreen();
  setError("Full.");
  expect(screen.queryByText("The book's page")).toBeNull();
});
