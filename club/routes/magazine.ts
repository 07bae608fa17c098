import dateFormat from "dateformat";
import { HTTPException } from "hono/http-exception";
import { findProduct } from "../catalogue";
import { signedIn, visitor } from "../identity";
import { magazineCards, magazinePage, magazineTexts } from "../seed/magazine";
import { cycleFrom } from "../seed/months";
import type { Member } from "../state";
import type { Routers } from ".";
import { savedCard } from "./commerce";

export const magazineRoutes = ({ v2, club }: Routers) => {
  /** Issues come out in the months with an odd number. */
  const nextIssue = () => {
    const { id } = club.currentCycle;
    return cycleFrom(club.currentCycle, id + (id % 2 ? 2 : 1));
  };
  const subscribe = ({ account }: Member) => {
    account.litMagPolicy = { ...account.litMagPolicy, type: "Member", isIntroOfferQualified: false };
    account.litMagIssues = account.litMagPolicy.litMagPlan?.issues ?? 4;
    return account;
  };

  v2.get("/lit-mag/carousel", (c) => c.json(magazineCards(club.currentCycle)));
  v2.get("/lit-mag/upsell", (c) => c.json(findProduct(club, club.state.store.litMagPdpId ?? "") ?? null));
  v2.get("/lit-mag/upsell-data", (c) => c.json(magazineTexts.upsell));
  v2.get("/lit-mag/upsell-confirmation", (c) => c.json(magazineTexts.confirmation));
  v2.get("/lit-mag/pdpOfferBanner", (c) => c.json(magazineTexts.offer));
  v2.get("/lit-mag/finePrint", (c) => {
    const plan = visitor(c, club)?.account.litMagPolicy?.litMagPlan;
    const renewal = `Your subscription renews every year at $${plan?.price ?? 40} until you cancel.`;
    return c.json(
      c.req.query("isIntroOffer") ? `This issue is free with your subscription. ${renewal}` : renewal,
    );
  });
  v2.get("/lit-mag/lit-mag-renewal-date", (c) => {
    const day = new Date(cycleFrom(nextIssue(), nextIssue().id + 12).startDate);
    return c.json(dateFormat(day, c.req.query("dateOpt") || "UTC:mmmm dd, yyyy").trim());
  });
  v2.get("/lit-mag/getFinalLitMagShipmentCycle", (c) => c.json(cycleFrom(nextIssue(), nextIssue().id + 6)));
  v2.get("/lit-mag/:id", (c) => {
    const product = findProduct(club, c.req.param("id"));
    if (product?.productType !== "litMag") {
      throw new HTTPException(404, { message: "We can’t find that issue." });
    }
    return c.json({ ...product, ...magazinePage(club.currentCycle) });
  });

  v2.post("/lit-mag/subscribe", (c) => {
    const member = signedIn(c, club);
    if (!member.card || member.card.isRefused) {
      throw new HTTPException(402, { message: "Your card was declined." });
    }
    return c.json(subscribe(member));
  });
  v2.post("/lit-mag/rejoin", async (c) => {
    const member = signedIn(c, club);
    const { payment } = await c.req.json();
    if (payment) member.card = savedCard(payment, member.address?.zip);
    return c.json(subscribe(member));
  });
};
