/** The bookshelf's screens, one file of their own in the browser. The rating sheet beside them belongs to the whole app. */
export { RatedBooks } from "./ratedBooks/RatedBooks";
