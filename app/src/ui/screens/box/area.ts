/** The box's screens, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { Box } from "./Box";
export { BoxOrderSummary } from "./overview/BoxOrderSummary";
// For the design catalogue.
export { LitMagSubIntroForBoxPreview } from "./preview/LitMagSubIntroForBoxPreview";
export { ProductWithDescription } from "./preview/ProductWithDescription";
