/**
 * Renders nothing, so a screen that includes it stays unchanged.
 */
export const PromoBanner = () => null;
