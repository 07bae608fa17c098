/** Stand-in: the question for the birthday. */
export const BirthdayMonthModal = () => null;
