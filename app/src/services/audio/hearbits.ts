/** Every five Hearbits make a free credit. */
export const HEARBITS_GOAL = 5;

/** How many Hearbits the member has towards the next credit; five when one was just earned. */
export const getCurrentEarningsProgress = (total = 0, _isSelectionPurchased = false) =>
  total ? total % HEARBITS_GOAL || HEARBITS_GOAL : 0;

export const getEarningsStatusCopy = (total = 0, isReset = false) => {
  const left = HEARBITS_GOAL - getCurrentEarningsProgress(total);
  if (left === HEARBITS_GOAL || isReset) return "Buy 5 audiobooks to earn a free credit!";
  const article = total < HEARBITS_GOAL ? "a" : "another";
  return `You’re ${left} audiobook${left === 1 ? "" : "s"} away from ${article} free credit!`;
};

const groupsOf = (total: number) => Math.floor(total / HEARBITS_GOAL);

/** Whether this purchase earned a free credit. */
export const hasEarnedCredit = (total: number, earnings: number) =>
  earnings > 0 && total >= HEARBITS_GOAL && groupsOf(total) > groupsOf(total - earnings);

interface EarningsCount {
  /** How many icons are filled, and how many of these are the purchase's own. */
  progress: number;
  own: number;
  counter: number;
}

/**
 * How the row of icons counts up the Hearbits of a purchase. If the purchase goes past a free credit, the row first
 * fills up and then begins anew.
 */
export const countEarnings = (total: number, earnings = 0) => {
  const goesPast = hasEarnedCredit(total, earnings) && total % HEARBITS_GOAL !== 0;
  const progress = goesPast ? HEARBITS_GOAL : getCurrentEarningsProgress(total);
  const own = goesPast ? 1 : Math.min(earnings, progress);
  const first: EarningsCount = { progress, own, counter: progress - own };
  return { first, next: goesPast ? { progress: 1, own: 0, counter: 1 } : undefined };
};
