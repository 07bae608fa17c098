/** The audiobook's page, one file of its own in the browser, with what the design catalogue shows of it. */
export { AdpBookDetails } from "@/ui/components/product/details/AdpBookDetails";
export { AudiobookJacketBlock } from "@/ui/components/product/details/AudiobookJacketBlock";
export { AudiobookDetailExp } from "./AudiobookDetailExp";
