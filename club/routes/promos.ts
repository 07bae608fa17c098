/*
 * Looks up promo codes, alone or against a plan, and serves the banners. An unknown code alone is
 * a 404, but together with a plan it gives null.
 */
import { HTTPException } from "hono/http-exception";
import { holdsFor } from "../seed/offers";
import type { Routers } from ".";

export const promoRoutes = ({ v1, club }: Routers) => {
  // Codes are matched in upper case, so "save5" finds "SAVE5" and the keys of promos must be upper
  // case.
  const promo = (code: string) => club.state.promos[code.toUpperCase()];

  v1.get("/promo/banner", (c) => c.json(club.state.banners));
  v1.get("/promo/:code", (c) => {
    const found = promo(c.req.param("code"));
    if (!found) throw new HTTPException(404, { message: "That promo code is invalid. Please try again." });
    return c.json(found);
  });
  // An empty response tells the app that the code is not valid for the plan.
  v1.get("/promo/:code/:plan", (c) => {
    const found = promo(c.req.param("code"));
    const plan = club.state.plans.find(({ id }) => String(id) === c.req.param("plan"));
    return c.json(found && plan && holdsFor(found, plan) ? found : null);
  });
};
