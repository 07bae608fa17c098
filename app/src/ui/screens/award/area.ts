/** The annual award, one file of its own in the browser. Nothing else of this folder is imported from outside. */
export { Yrvn } from "./Yrvn";
export { YrvnFinalists } from "./YrvnFinalists";
