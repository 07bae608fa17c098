import { randomBytes } from "node:crypto";
import type { Context, Next } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { HTTPException } from "hono/http-exception";
import type { Club } from "./club";
import type { Member } from "./state";

const SESSION = "club_session";

const tokenOf = (c: Context) => {
  const token = c.req.header("authorization")?.trim();
  return token && token !== "null" && token !== "undefined" ? token : undefined;
};

const memberOf = (club: Club, session: string | undefined): Member | undefined =>
  session && Object.hasOwn(club.state.sessions, session)
    ? club.state.accounts[String(club.state.sessions[session])]
    : undefined;

/** The member who sends the request, or none, for endpoints that visitors may use too. A token wins over the cookie. */
export const visitor = (c: Context, club: Club): Member | undefined =>
  memberOf(club, tokenOf(c) ?? getCookie(c, SESSION));

/** The member who sends the request. Refuses visitors. */
export const signedIn = (c: Context, club: Club): Member => {
  const member = visitor(c, club);
  if (member) return member;
  // The app signs out at a 403, so only a token that is no longer valid may get one.
  throw tokenOf(c)
    ? new HTTPException(403, { message: "Invalid token" })
    : new HTTPException(401, { message: "Not logged in" });
};

/** Opens a session and yields its token. */
export const openSession = (c: Context, club: Club, member: Member) => {
  const token = randomBytes(16).toString("hex");
  club.state.sessions[token] = member.account.id;
  setCookie(c, SESSION, token, { path: "/", httpOnly: true, sameSite: "Lax" });
  return token;
};

export const closeSessions = (c: Context, club: Club) => {
  for (const session of [tokenOf(c), getCookie(c, SESSION)]) if (session) delete club.state.sessions[session];
  deleteCookie(c, SESSION, { path: "/" });
  deleteCookie(c, "jwt", { path: "/" });
};

const base64Url = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

/** Sends the account data that a phone keeps for offline use, as the first cookie of every response. */
export const sendClaims = (club: Club) => async (c: Context, next: Next) => {
  await next();
  const member = c.req.method === "GET" ? visitor(c, club) : undefined;
  if (!member) return;
  const { account } = member;
  const claims = {
    sub: account.id,
    pol: account.policy?.type,
    subPol: account.policy?.subType,
    rgn: account.countryCode,
    fnm: account.firstName,
    cre: account.credits,
    ava: account.pictureUrl,
    pap: "STRIPE",
  };
  const others = c.res.headers.getSetCookie();
  const jwt = `jwt=${base64Url({ alg: "none" })}.${base64Url(claims)}.local; Path=/; SameSite=Lax`;
  c.res.headers.delete("set-cookie");
  for (const cookie of [jwt, ...others]) c.res.headers.append("set-cookie", cookie);
};
