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
