/** An issue whose names are as long and as many as they come. */
export const longIssue = {
  img: "QuilletIssue2_200x300",
  title: "Really long title that wraps on the next line",
  authors: ["Really long author name", "Author2", "Author3", "Author4", "Author5", "Author6"],
};
