const shortestReview = 20;

export const longestReview = 200;

const reviewTooShort = "Reviews must be at least 20 characters.";

/** Whether a review may be sent. An empty one may. */
export const validateComment = (
  review: string | null | undefined,
  setError: (error: string | null) => void,
) => {
  const isTooShort = Boolean(review) && (review?.length ?? 0) < shortestReview;
  setError(isTooShort ? reviewTooShort : null);
  return !isTooShort;
};
