/**
 * Holds the badge names of 2024 and two tables of popup texts keyed by them: what a badge counts,
 * and the congratulation. The names serve both as display text and as lookup keys, so a renamed
 * badge has to be changed here to keep finding its texts.
 */
export const BADGE_NAMES = {
  bookBoss: "Book Boss",
  pagePusher: "Page Pusher",
  debutDarling: "Debut Darling",
  writeUpWizard: "Write-up Wizard",
  genreGenie: "Genre Genie",
  loyalListener: "Loyal Listener",
  nobleNarrator: "Noble Narrator",
  challengeCrusher: "Challenge Crusher",
} as const;

/**
 * Allows a lookup by any string and types the result as possibly undefined, so callers must cope
 * with a name that has no text.
 */
type BadgeCopy = Partial<Record<string, string>>;

/** What counts towards each badge. */
export const POPUP_SUB: BadgeCopy = {
  [BADGE_NAMES.bookBoss]: "Books read and rated",
  [BADGE_NAMES.pagePusher]: "400+ page books",
  [BADGE_NAMES.debutDarling]: "Hardcovers by debut authors",
  [BADGE_NAMES.writeUpWizard]: "Written reviews",
  [BADGE_NAMES.genreGenie]: "Books in different genres",
  [BADGE_NAMES.loyalListener]: "Audiobooks listened",
  [BADGE_NAMES.nobleNarrator]: "Audiobooks performed by author",
  [BADGE_NAMES.challengeCrusher]: "Books read and rated",
};

/**
 * The congratulation for each completed badge. The numbers in it, such as 15 and 30 books, are
 * plain text and don't follow a badge's goal.
 */
export const POPUP_DEK: BadgeCopy = {
  [BADGE_NAMES.bookBoss]: "Nice work reading 15 or more books! You're a lean, mean, reading machine.",
  [BADGE_NAMES.pagePusher]: "Congrats on reading some of our longest books and unlocking this new badge!",
  [BADGE_NAMES.debutDarling]: "You're so ahead of the curve. Congrats!",
  [BADGE_NAMES.writeUpWizard]: "Great work helping other readers find what they love.",
  [BADGE_NAMES.genreGenie]: "Your reading range is magical. And now, back into the lamp! (Just kidding.)",
  [BADGE_NAMES.loyalListener]: "You've got a good ear for this, don't you?",
  [BADGE_NAMES.nobleNarrator]: "The authors are sending you kudos (we think).",
  [BADGE_NAMES.challengeCrusher]: "Nice work reading 30 or more books! You're a lean, mean, reading machine.",
};
