/** "Ada Quill", "Ada Quill and Ben Moss", "Ada Quill, Ben Moss and Cy Able". */
export const listAuthors = (authors: string[]) =>
  [authors.slice(0, -1).join(", "), ...authors.slice(-1)].filter(Boolean).join(" and ");
