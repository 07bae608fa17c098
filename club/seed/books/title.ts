/** What the club's editors write about a book; everything else about it follows from this. */
export interface Title {
  title: string;
  author: string;
  genre: string;
  /** The short pitch. */
  hook: string;
  story: string;
  /** Why one of the club's readers loves it. */
  why: string;
  /** The first lines of the sample. */
  opening: string;
  themes: string[];
  /** How the cover is composed, and in which colours. */
  look: string;
  tone: string;
  isDebut?: boolean;
  warning?: string;
}
