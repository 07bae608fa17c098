/** What a placeholder shows in place of a cover. */
export const IconTypes = {
  Blank: "blank",
  Browse: "browse",
  Lock: "locked",
  Yrvn: "yrvn",
  BlankBrowse: "blankBrowse",
} as const;

export type IconType = (typeof IconTypes)[keyof typeof IconTypes];
