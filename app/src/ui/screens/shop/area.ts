/** The shop, one file of its own in the browser. Nothing else of this folder is imported from outside. */
export { Merchery } from "./Merchery";
export { SizeChart } from "./SizeChart";
export { SwagProductDetail } from "./SwagProductDetail";
