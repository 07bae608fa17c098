export { AudiobookDetailExp } from "./AudiobookDetailExp";
