export const BirthdayMonthModal = () => null;
