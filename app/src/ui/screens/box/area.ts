/**
 * The box's screens, which the browser loads as one chunk. Nothing else of this folder may be imported from outside.
 */
export { Box } from "./Box";
export { BoxOrderSummary } from "./overview/BoxOrderSummary";
// For the design catalogue.
export { LitMagSubIntroForBoxPreview } from "./preview/LitMagSubIntroForBoxPreview";
export { ProductWithDescription } from "./preview/ProductWithDescription";
