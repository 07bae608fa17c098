/*
 * Signs members in and out, resets forgotten passwords and hands a member over to the website.
 * Signing in and returning to a session both answer with loginResponse, which gathers the member's
 * state in one object. The reset and the hand-over each run in steps joined by a random code: one
 * route stores it, and a later one looks it up and deletes it.
 */
import { randomBytes } from "node:crypto";
import { HTTPException } from "hono/http-exception";
import type { LoginResponse } from "@/types";
import type { Club } from "../club";
import { closeSessions, openSession, signedIn, visitor } from "../identity";
import type { Member } from "../state";
import { websitePath } from "../website";
import type { Routers } from ".";
import { boxMessage, messagesOf } from "./messages";

/** Everything the app takes over when a member signs in. */
const loginResponse = (club: Club, member: Member, token?: string): LoginResponse => ({
  account: member.account,
  ...(token ? { token } : {}),
  anchorResponse: null,
  renewalDate: member.renewalDate,
  litMagRenewalDate: member.litMagRenewalDate,
  address: member.address,
  messages: messagesOf(member),
  pushToken: null,
  effectiveDate: member.effectiveDate,
  box: member.box,
  tranche: { id: club.state.store.trancheId },
  boxStatusMessage: boxMessage(club, member),
  wishlist: member.wishlist,
});

/** Signing in and out, forgotten passwords and the hand-over to the member website. */
export const sessionRoutes = ({ v1, v2, club }: Routers) => {
  v1.post("/account/token_auth", async (c) => {
    const { email, password } = await c.req.json();
    const member = club.memberByEmail(email);
    // A member who has no password set is refused with the same message as one who mistyped it.
    if (!member?.password || member.password !== password) {
      throw new HTTPException(401, { message: "That e-mail address and password don’t match." });
    }
    // Only this route opens a session and so returns a token; /account/login leaves the token
    // field out altogether.
    return c.json(loginResponse(club, member, openSession(c, club, member)));
  });
  v1.get("/account/login", (c) => {
    const member = signedIn(c, club);
    // The query holds text, so the id is turned into a string before the comparison.
    if (String(member.account.id) !== c.req.query("member_id")) {
      throw new HTTPException(401, { message: "That is another member’s account." });
    }
    return c.json(loginResponse(club, member));
  });
  // An unknown token gets a response without an id, which tells the app to forget it.
  v1.get("/account/check_token", (c) => c.json({ accountId: visitor(c, club)?.account.id ?? null }));
  v1.delete("/account/revoke_token", (c) => {
    closeSessions(c, club);
    return c.json({ ok: true });
  });

  v1.get("/account/passwordReset", (c) => {
    const member = club.memberByEmail(c.req.query("email"));
    if (!member) throw new HTTPException(404, { message: "We don’t know that e-mail address." });
    // The code is the key and the e-mail address the value; hasValidToken and changePassword both
    // find the address through it. Twelve random bytes make 24 hex digits.
    club.state.passwordResets[randomBytes(12).toString("hex")] = member.account.email!;
    return c.json({ ok: true });
  });
  v1.put("/account/hasValidToken", async (c) => {
    const { token } = await c.req.json();
    // An unknown or used code gives null here instead of an error.
    return c.json({ tokenEmailAddress: club.state.passwordResets[token] ?? null });
  });
  v1.put("/account/changePassword", async (c) => {
    const { password, token } = await c.req.json();
    // An unknown code passes undefined on, and the 400 below relies on memberByEmail finding
    // nobody for it.
    const member = club.memberByEmail(club.state.passwordResets[token]);
    if (!member)
      throw new HTTPException(400, { message: "This link has expired. Please ask for a new one." });
    member.password = password;
    member.account.hasPassword = true;
    // Deleted once the password is changed, so each code changes a password one time.
    delete club.state.passwordResets[token];
    return c.json({ ok: true });
  });

  v2.get("/account/authorization", (c) => {
    const { account } = signedIn(c, club);
    const auth = randomBytes(12).toString("hex");
    // Tickets are kept on the club itself and not in club.state, unlike the password resets. The
    // account id stored here is what /account/verify compares with its accountId.
    club.tickets.set(auth, account.id);
    return c.json({ auth, time: String(club.today.getTime()) });
  });
  v2.get("/account/verify", (c) => {
    const { auth = "", accountId, redirectUrl = "" } = c.req.query();
    const isGood = String(club.tickets.get(auth)) === accountId && /^https?:\/\//.test(redirectUrl);
    if (!isGood) throw new HTTPException(400, { message: "This link has expired." });
    // The ticket is used up here, so opening the same link again gives the 400.
    club.tickets.delete(auth);
    return c.redirect(websitePath(redirectUrl));
  });
};
