/**
 * Builds the renewal acknowledgement from values that the caller has already formatted, choosing a
 * sentence by credits and cycles. The two monthly texts share an opening and name only the day,
 * while the annual one names the full date and the month and year of the cancellation deadline.
 */
const opening = "You acknowledge that you are signing up for a recurring";
const monthlyOpening = `${opening} monthly subscription. Unless you skip the month or cancel your membership using our site or app prior to the 21st of each month, you will be renewed and charged to the payment method provided for`;

/** What a member acknowledges who renews after their card has failed. */
export const _FINE_PRINT_COPY = {
  // `price` comes without a currency sign, because each text puts a `$` before it: 16.99 becomes
  // "$16.99".
  finePrint: (
    cycles: number,
    credits: number,
    day: string,
    date: string,
    price: number | string,
    month: string,
    year: string,
  ) => {
    if (credits === 2 && cycles === 1) {
      return `${monthlyOpening} $${price} plus tax on ${day} of each month and two credits will be added to your account redeemable for your next two books.`;
    }
    if (credits >= 12 && cycles >= 1) {
      return `${opening} annual subscription. Unless you skip the month or cancel your membership using our site or app prior to the 21st day of ${month} ${year}, you will be renewed and charged to the payment method provided for $${price} plus tax on ${date} and 12 credits will be added to your account redeemable for your next 12 books.`;
    }
    return `${monthlyOpening} $${price} plus tax on the ${day} of each month and one credit will be added to your account redeemable for your next book.`;
  },
};
