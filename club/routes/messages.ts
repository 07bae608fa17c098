/*
 * Reads and switches a member's messages and picks the one that describes the box. Both routes
 * that write go through setMessage and answer with the full list from messagesOf, so the app needs
 * no second request. The sign-in response is built with messagesOf and boxMessage too.
 */
import type { BoxStatusMessage } from "@/types";
import type { Club } from "../club";
import { signedIn, visitor } from "../identity";
import { messageNamed, withId, withMessage } from "../seed/messages";
import type { Member } from "../state";
import type { Routers } from ".";

export const messagesOf = ({ messages }: Member) => messages.map(withId);

export const setMessage = (member: Member, id: number, active: boolean) => {
  // The member's own entry is tried first, then the general messages. An id that neither knows
  // changes nothing, and no error is raised.
  const message = member.messages.find((entry) => entry.id === id)?.message ?? messageNamed(id);
  if (message) member.messages = withMessage(member.messages, message, active);
};

export const boxMessage = (club: Club, member: Member): BoxStatusMessage => {
  const actions = member.account.cycleActions ?? {};
  const { open, shipped, skipped, listening } = club.state.messages.box;
  // The order settles overlaps: a shipment wins over a skip, a skip over an audiobook, and without
  // any of them the box is open.
  if (actions.cycleResponseIsShipment) return shipped;
  if (actions.cycleResponseIsSkip) return skipped;
  return actions.cycleResponseIsAudiobook ? listening : open;
};

export const messageRoutes = ({ v1, club }: Routers) => {
  v1.get("/message/account_status", (c) => c.json(visitor(c, club)?.status ?? "OK"));
  v1.get("/message/box_status", (c) => c.json(boxMessage(club, signedIn(c, club))));
  v1.get("/account_message", (c) => c.json(messagesOf(signedIn(c, club))));
  v1.put("/account_message", async (c) => {
    const member = signedIn(c, club);
    // A PUT can only switch a message off; switching one on takes a POST.
    setMessage(member, (await c.req.json()).messageId, false);
    return c.json(messagesOf(member));
  });
  v1.post("/account_message", async (c) => {
    const member = signedIn(c, club);
    const { messageId, active = true } = await c.req.json();
    setMessage(member, messageId, active);
    return c.json(messagesOf(member));
  });

  // Visitors get both documents, since they accept them by signing up.
  v1.get("/termsOfUse/account/:country", (c) =>
    c.json(visitor(c, club)?.legalDocuments ?? ["privacy_policy", "terms_of_use"]),
  );
  v1.put("/termsOfUse/:country/:document", (c) => {
    const member = signedIn(c, club);
    // The list holds the documents still to be accepted, so accepting one removes it and accepting
    // it again has no effect.
    member.legalDocuments = member.legalDocuments.filter((name) => name !== c.req.param("document"));
    return c.json({ ok: true });
  });
};
