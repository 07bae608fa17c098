/** Stand-in: the strip of books that the member has still to rate. */
export const BooksToRate = (_: { canJoin: boolean }) => null;
