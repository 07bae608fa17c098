export const RateBookModal2025 = () => null;
