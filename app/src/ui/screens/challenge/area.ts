/** The bookshelf's pages, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { ReadingChallenge } from "./ReadingChallenge";
