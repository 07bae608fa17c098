const underWay = new Set<Promise<unknown>>();

/** Registers a command that may change what the member is about to pay, until it has been answered. */
export const countChange = async <Outcome>(change: Promise<Outcome>): Promise<Outcome> => {
  underWay.add(change);
  try {
    return await change;
  } finally {
    underWay.delete(change);
  }
};

/** Waits until no registered command is pending. */
export const settleChanges = async () => {
  while (underWay.size) await Promise.allSettled(underWay);
};
