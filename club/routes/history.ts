/*
 * Serves a signed-in member's past orders, loyalty figures and renewal date, and records the
 * answers to two offers, a tote and a magazine sample. Tracking details are stored apart from the
 * orders and joined to them only in the answer. An accepted tote is written into the history of
 * the current month, and a declined one is dropped from what the member has chosen.
 */
import { HTTPException } from "hono/http-exception";
import type { OrderHistoryEntry } from "@/types";
import { drop } from "../box";
import { signedIn } from "../identity";
import { websitePath } from "../website";
import type { Routers } from ".";
import { setMessage } from "./messages";

const TOTE = {
  id: 3201,
  title: "The Big Tote",
  img: "Big_Tote",
  productType: "swag",
  price: "$24.00",
  promoPrice: "$0.00",
};

/** A member's orders and loyalty, and the dates that follow from them. */
export const historyRoutes = ({ v1, v2, club }: Routers) => {
  v1.get("/tranche", (c) => c.json(signedIn(c, club).renewalDate));
  v2.get("/account_history/displayed", (c) => {
    const { history, shipping } = signedIn(c, club);
    // Entries without a box or a tracking number pass unchanged. The others are copied, so the
    // status never ends up in the stored history.
    const withTracking = ([id, entry]: [string, OrderHistoryEntry]) => {
      const { trackingNumber, trackingLink } = shipping[id] ?? {};
      if (!entry.box || !trackingNumber) return [id, entry];
      // The app opens this link unchanged, unlike those to other pages of the website, so it must lead to this club.
      const here = trackingLink && new URL(websitePath(trackingLink), c.req.url).href;
      return [id, { ...entry, box: { ...entry.box, status: { trackingNumber, trackingLink: here } } }];
    };
    return c.json(Object.fromEntries(Object.entries(history).map(withTracking)));
  });
  v1.get("/account_history/anchorResponse", (c) => c.json({ accountId: signedIn(c, club).account.id }));
  v1.get("/account_history/loyaltyStats", (c) => c.json(signedIn(c, club).account.loyaltyStats));
  v1.get("/account_history/creditCommitHistory", (c) => c.json(signedIn(c, club).creditCommitHistory));
  v1.put("/account_history/loyaltyTote", (c) => {
    const member = signedIn(c, club);
    const { account, history } = member;
    // Only the presence of optIn counts; its value is not read.
    const isAccepted = "optIn" in c.req.query();
    // Without this check, a second yes would list the tote twice. A no is let through.
    if (isAccepted && account.loyaltyStats?.toteRedeemed)
      throw new HTTPException(400, { message: "User has already redeemed their tote" });
    // toteReceived is set after either answer, while toteRedeemed tells a yes from a no.
    account.loyaltyStats = { ...account.loyaltyStats, toteReceived: true, toteRedeemed: isAccepted };
    if (isAccepted) {
      // The tote is listed with the month's box, in the same order.
      const { id, label } = club.currentCycle;
      // A month without a box gets a new one dated today, so that the tote has a place to go.
      const box = history[id]?.box ?? { type: "Shipment", transactionDate: club.today.toISOString() };
      // The cycle's label is only a fallback, since an existing entry is spread over it. Products
      // already in the box stay ahead of the tote.
      history[id] = { label, ...history[id], box: { ...box, products: [...(box.products ?? []), TOTE] } };
    } else drop(member, ({ product }) => product.id === TOTE.id);
    return c.json(account.loyaltyStats);
  });
  v1.put("/account_history/litMagSample", (c) => {
    const member = signedIn(c, club);
    member.wantsMagazineSample = "optIn" in c.req.query();
    // Done for a yes and a no alike, since both answer the offer.
    setMessage(member, 50, false);
    return c.json({ ok: true });
  });
};
