import type { BoxStatusMessage } from "@/types";
import type { Club } from "../club";
import { signedIn, visitor } from "../identity";
import type { Member } from "../state";
import type { Routers } from ".";

/** The ids by which the app marks a message seen. */
const NAMES: Record<number, string> = {
  20: "Bookshelf Highlight",
  24: "Wishlist highlight",
  25: "Wishlist button highlight",
  26: "Core Holiday popup",
  42: "Post Cycle Survey",
  44: "Birthday Modal",
  49: "Free Audiobook",
  50: "Opt In Lit Mag Sample",
};

export const setMessage = (member: Member, id: number, active: boolean) => {
  const message = NAMES[id];
  if (!message) return;
  const others = member.messages.filter((entry) => entry.message !== message);
  member.messages = [...others, { message, messageList: [{ active }] }];
};

export const boxMessage = (club: Club, member: Member): BoxStatusMessage => {
  const { cycleResponseIsShipment, cycleResponseIsSkip } = member.account.cycleActions ?? {};
  const { open, shipped, skipped } = club.state.messages.box;
  return cycleResponseIsShipment ? shipped : cycleResponseIsSkip ? skipped : open;
};

export const messageRoutes = ({ v1, club }: Routers) => {
  v1.get("/message/account_status", (c) => c.json(visitor(c, club)?.status ?? "OK"));
  v1.get("/message/box_status", (c) => c.json(boxMessage(club, signedIn(c, club))));
  v1.get("/account_message", (c) => c.json(signedIn(c, club).messages));
  v1.put("/account_message", async (c) => {
    const member = signedIn(c, club);
    setMessage(member, (await c.req.json()).messageId, false);
    return c.json(member.messages);
  });
  v1.post("/account_message", async (c) => {
    const member = signedIn(c, club);
    const { messageId, active = true } = await c.req.json();
    setMessage(member, messageId, active);
    return c.json(member.messages);
  });

  // Both documents wait for a visitor: whoever signs up accepts them.
  v1.get("/termsOfUse/account/:country", (c) =>
    c.json(visitor(c, club)?.legalDocuments ?? ["privacy_policy", "terms_of_use"]),
  );
  v1.put("/termsOfUse/:country/:document", (c) => {
    const member = signedIn(c, club);
    member.legalDocuments = member.legalDocuments.filter((name) => name !== c.req.param("document"));
    return c.json({ ok: true });
  });
};
