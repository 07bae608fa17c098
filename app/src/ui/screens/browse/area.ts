/** The catalogue's screens, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { Addons } from "./Addons";
export { AddonsDetail } from "./AddonsDetail";
export { AllMonths } from "./AllMonths";
export { SearchBrowse } from "./SearchBrowse";
