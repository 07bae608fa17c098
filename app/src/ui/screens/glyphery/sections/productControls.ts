/*
 * Defines the type and size controls that product demos share, starting at "hardcover" and
 * "large".
 */
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { choice } from "../demo";

export const ProductTypes = { Hardcover: "hardcover", Audiobook: "audioBook" } as const;

export const productType = choice("Type", ProductTypes, "hardcover");
export const jacketSize = choice("Size", JacketSizes, "large");
