let begun = 0;

/** Tells whether the member is entering a card. */
export const cardEntry = {
  isUnderWay: () => begun > 0,
  /** Returns the function that ends the entry. */
  begin: () => {
    begun += 1;
    return () => {
      begun -= 1;
    };
  },
};
