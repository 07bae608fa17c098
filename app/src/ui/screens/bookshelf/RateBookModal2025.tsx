/** Stand-in: rating a book, 2025 form. */
export const RateBookModal2025 = () => null;
