/** The server answers some changes with nothing at all; an empty record or list is a response. */
export const isPresent = <T>(answer: T | null | undefined | ""): answer is T =>
  answer !== null && answer !== undefined && answer !== "";
