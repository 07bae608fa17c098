const underWay = new Set<Promise<unknown>>();

/** Counts a change that may alter what the member is about to pay, until it has been answered. */
export const countChange = async <Outcome>(change: Promise<Outcome>): Promise<Outcome> => {
  underWay.add(change);
  try {
    return await change;
  } finally {
    underWay.delete(change);
  }
};

/** Waits until none is on its way. */
export const settleChanges = async () => {
  while (underWay.size) await Promise.allSettled(underWay);
};
