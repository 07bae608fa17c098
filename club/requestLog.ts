/*
 * Logs requests and stops those whose path or body holds a card number. A run of digits counts
 * when it has a card's length and passes the Luhn check; it is masked in the logged path and body,
 * and the answer is 400 before any later handler runs. Other requests go on, and their entry gets
 * its status afterwards.
 */
import type { Context, Next } from "hono";
import type { Club, LoggedRequest } from "./club";
import { pathOf } from "./rules";

const LONG_NUMBER = /(?<!\d)[2-6](?:[ -]?\d){12,18}(?!\d)/g;

const isCardNumber = (found: string) => {
  // From the right, every second digit is doubled, less 9 if the result is above 9: an 8 becomes
  // 16 and counts as 7.
  const sum = [...found.replace(/\D/g, "")].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
};

const masked = (text: string) =>
  text.replace(LONG_NUMBER, (found) => (isCardNumber(found) ? "[card number]" : found));

const decoded = (text: string, decode: (text: string) => unknown): unknown => {
  try {
    return decode(text);
  } catch {
    return text;
  }
};

/** Logs every request, and refuses those with a card number, which only the payment processor may get. */
export const logRequests = (club: Club) => async (c: Context, next: Next) => {
  // An encoded space such as %20 inside a number wouldn't fit the pattern, so the decoded path is
  // searched.
  const path = String(decoded(pathOf(c), decodeURIComponent));
  const body = await c.req.text();
  const holdsCard = masked(path) !== path || masked(body) !== body;
  const entry: LoggedRequest = {
    method: c.req.method,
    path: holdsCard ? masked(path) : pathOf(c),
    headers: c.req.header(),
    body: body ? decoded(masked(body), JSON.parse) : null,
    status: null,
  };
  club.requests.push(entry);
  if (holdsCard) {
    console.error(
      `Refused ${c.req.method} ${c.req.path.split("/").slice(0, 5).join("/")}: it holds a card number.`,
    );
    entry.status = 400;
    return c.text("Card numbers never go to the club.", 400);
  }
  await next();
  entry.status = c.res.status;
};
