/** What a card says when the club did not take the member's answer. */
export const cardFailure = "Oops! Something went wrong. Please try again.";
