/** The magazine's screens, one file of their own in the browser. */
export { LitMagDetail } from "./LitMagDetail";
export { LitMagUpsellScreen } from "./upsell/LitMagUpsellScreen";
