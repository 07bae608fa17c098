export const storeReview = {
  /** A browser has no app store. */
  request: async (): Promise<void> => {},
};
