/*
 * Checks the picture's address and the shelf buttons by rendering one product three ways for a
 * Canadian member.
 */
import { screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Pdp } from "@/types";
import { FullBookJacketBlock } from "./FullBookJacketBlock";

const variant = (productId: number, country: string) => ({
  productId,
  img: `Salt_US_${country}_US_floater`,
  attributes: { country: { value: country } },
});
const pdp: Pdp = { pdpId: 1, products: [variant(1, "US"), variant(2, "CA")] };

test("a book's wide picture is that of the member's country, with the shelf's buttons if wanted", () => {
  const account = { countryCode: "CA" };
  const { rerender } = renderInApp(<FullBookJacketBlock pdp={pdp} />, { account });
  // Neither variant carries this name: the Canadian one is `Salt_US_CA_US_floater`. The test
  // therefore also covers how the name is adapted to the member's country.
  expect(JSON.stringify(screen.toJSON())).toContain("covers/list/Salt_CA_CA_US_floater.jpg");
  expect(screen.getAllByRole("button")).toHaveLength(2);
  rerender(<FullBookJacketBlock pdp={pdp} showBookshelfButtons={false} />);
  expect(screen.queryAllByRole("button")).toHaveLength(0);
  // With no variants there must be no picture address at all, not one with a gap in it.
  rerender(<FullBookJacketBlock pdp={{ ...pdp, products: [] }} />);
  expect(JSON.stringify(screen.toJSON())).not.toContain("covers/list/");
});
