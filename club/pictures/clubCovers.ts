import type { Product } from "../state";
import { type Cover, coverOf } from "./covers";

type Products = Record<string, Product>;

/**
 * A cover's name without the suffix of its rendition, such as in "SaltRoad_US_1", "SaltRoad_200x300" or "SaltRoad_AB".
 */
const jacketOf = (name: string) =>
  name.replace(/_(US|CA)_.*|_(Audio|Background|ABBKG|AB|floater)$|_\d+x\d+/g, "");

/** The title for a file that is no book's cover: "Salt Road" for "SaltRoad_US_1". */
const spelledOut = (name: string) =>
  jacketOf(name)
    .replaceAll("_", " ")
    .replace(/([a-z])([A-Z0-9])/g, "$1 $2")
    .trim() || "Untitled";

export const coverById = (products: Products, id: number): Cover =>
  coverOf(products[id]?.title ?? "", products[id]?.authors?.[0] ?? "");

export const coverNamed = (books: Products, name: string): Cover => {
  const issue = /^QuilletIssue(\d+)/.exec(name)?.[1];
  if (issue) return coverOf(`Quillet, issue ${issue}`, "The editors");
  const jacket = jacketOf(name).toLowerCase();
  const product = Object.values(books).find(({ products, audiobook }) =>
    [...(products ?? []).map(({ img }) => img), audiobook?.coverImage].some(
      (file) => file && jacketOf(file.replace(/\.\w+$/, "")).toLowerCase() === jacket,
    ),
  );
  return product
    ? coverOf(product.title ?? "", product.authors?.[0] ?? "")
    : coverOf(spelledOut(name), "Readvane");
};
