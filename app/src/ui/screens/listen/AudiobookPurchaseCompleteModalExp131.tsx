/**
 * Draws nothing, so mounting it leaves the screen as it was.
 */
export const AudiobookPurchaseCompleteModalExp131 = () => null;
