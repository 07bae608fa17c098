/** The book's page, one file of its own in the browser. */
export { ProductDetailExp } from "./ProductDetailExp";
