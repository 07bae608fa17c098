/** Stand-in: rating a book, 2024 form. */
export const RateBookModal = () => null;
