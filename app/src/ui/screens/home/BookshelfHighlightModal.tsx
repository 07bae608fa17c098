export const BookshelfHighlightModal = () => null;
