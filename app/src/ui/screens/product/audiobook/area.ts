/** The audiobook's page, one file of its own in the browser. */
export { AudiobookDetailExp } from "./AudiobookDetailExp";
