/** Stand-in: the introduction of the bookshelf. */
export const BookshelfHighlightModal = () => null;
