/** A very thick book with a ribbon in its pages. */
export const book = {
  loop: "M14 22.2L31.7 15.1L31.7 25.7L44 19.5C44.4 19.3 44.7 19.6 44.7 20.1L44.4 38.2C44.4 38.8 44.3 39 43.9 39.2L31.3 47.6C24 49 16.9 46.4 14.4 42.1C14.3 41.8 14.2 41.5 14.1 41.1L14 41.1Z",
  board: "M15.2 22L32.6 15.1L32.6 33L15.2 40.5Z",
  pages: "M15.4 22.4L32 16.3C34.4 19.8 38.6 21 42.6 19.6L42.6 38L32.2 45.6L15.4 41Z",
  /** The outline of `pages`, open where the outline of `board` runs. */
  pagesEdge: "M32 16.3C34.4 19.8 38.6 21 42.6 19.6L42.6 38L32.2 45.6L15.4 41V22.4",
  front:
    "M15.2 22C18 27 26 28 32.2 25.6L44.6 19.4C45 19.2 45.3 19.5 45.3 20L45 37.6C45 38.2 44.9 38.4 44.5 38.6L32.2 46.8C25 48.2 18 45.6 15.6 41.4C15.3 40.8 15.2 40 15.2 39.2Z",
  smudge: "M32.3 14.6L35.6 16.2L38.3 13.4L38 20L32.3 21.4Z",
  patch: "M39.9 21.9L45.1 19.5V25.4L39.9 27.8Z",
  ribbon: "M32.6 14.2L35 15.6L37.6 11.9V21.4L32.6 23.7Z",
  spine: "M31.8 27.4V46.6",
};

/** Lines on the top of the book's pages, from the back to the ribbon. */
export const pageLines = [
  "M22.4 22.4L31.9 18.5",
  "M30.1 20.8L33.6 19.3",
  "M27.5 24L33.7 21.2",
  "M31.8 24.3L38.6 20.9",
];
