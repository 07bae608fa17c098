export const RateBookModal = () => null;
