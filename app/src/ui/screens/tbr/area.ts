/** The to-be-read list, a file of its own in the browser. Nothing else of this folder is imported from outside. */
export { Wishlist } from "./Wishlist";
