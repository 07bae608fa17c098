/** Stand-in: the thanks for an audiobook. */
export const AudiobookPurchaseCompleteModalExp131 = () => null;
