/**
 * The one way to the console. It takes a fixed text and, for a failure, the caught error, of which only the
 * message is printed: account records, addresses and tokens never reach the log.
 */
const line = (text: string, error?: unknown) =>
  error === undefined ? [text] : [text, error instanceof Error ? error.message : String(error)];

/** Lost connections are common on phones and no fault of the app, so they are logged as warnings. */
const isLostConnection = (error: unknown) => error instanceof Error && error.name === "NoAnswerError";

export const logger = {
  info: (text: string, error?: unknown) => console.log(...line(text, error)),
  warn: (text: string, error?: unknown) => console.warn(...line(text, error)),
  error: (text: string, error?: unknown) =>
    (isLostConnection(error) ? console.warn : console.error)(...line(text, error)),
};
