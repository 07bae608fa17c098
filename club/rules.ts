import { setTimeout as pause } from "node:timers/promises";
import type { Context, Next } from "hono";
import type { StatusCode } from "hono/utils/http-status";
import type { Club } from "./club";

/**
 * A response that a test puts in place of the club's own. A rule with only a delay postpones the club's own response.
 */
export interface Rule {
  method?: string;
  /** The start of the path with its query, without the host. */
  path: string;
  /** How many requests it answers; one when absent. */
  times?: number;
  status?: number;
  text?: string;
  json?: unknown;
  delayMs?: number;
  /** For a test in the club's own process: the response waits for this promise. */
  held?: Promise<void>;
}

export const followRules = (club: Club) => async (c: Context, next: Next) => {
  const path = pathOf(c);
  const rule = club.rules.find(
    (candidate) =>
      (candidate.times ?? 1) > 0 &&
      (!candidate.method || candidate.method.toUpperCase() === c.req.method) &&
      path.startsWith(candidate.path.startsWith("/") ? candidate.path : `/${candidate.path}`),
  );
  if (!rule) return next();

  rule.times = (rule.times ?? 1) - 1;
  if (rule.delayMs) await pause(rule.delayMs);
  await rule.held;
  if (rule.status === undefined && rule.text === undefined && rule.json === undefined) return next();
  const status = (rule.status ?? 200) as StatusCode;
  if (rule.json !== undefined) {
    return c.newResponse(JSON.stringify(rule.json), status, { "content-type": "application/json" });
  }
  const bodyless = status === 204 || status === 304;
  return c.newResponse(bodyless ? null : (rule.text ?? ""), status, {
    "content-type": "text/plain;charset=UTF-8",
  });
};

export const pathOf = (c: Context) => {
  const { pathname, search } = new URL(c.req.url);
  return pathname + search;
};
