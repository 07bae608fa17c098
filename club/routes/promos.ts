import { HTTPException } from "hono/http-exception";
import type { Plan } from "@/types";
import { openSession, signedIn, visitor } from "../identity";
import { cycleActions, newProspect, policy } from "../seed/members";
import type { Routers } from ".";

export const promoRoutes = ({ v1, v2, club }: Routers) => {
  const promo = (code: string) => club.state.promos[code.toUpperCase()];

  v1.get("/promo/banner", (c) => c.json(club.state.banners));
  v1.get("/promo/:code", (c) => {
    const found = promo(c.req.param("code"));
    if (!found) throw new HTTPException(404, { message: "That promo code is invalid. Please try again." });
    return c.json(found);
  });
  // An empty answer tells the app that the code is not valid for the plan.
  v1.get("/promo/:code/:plan", (c) => c.json(promo(c.req.param("code")) ?? null));

  v2.get("/gift/landing", (c) => c.json(club.state.giftPages));
  const giftPlan = (code: string): Plan => {
    const planId = club.state.gifts[code.toUpperCase()];
    const plan = club.state.plans.find(({ id }) => id === planId);
    if (!plan) throw new HTTPException(404, { message: "That gift code is invalid or has been used." });
    return plan;
  };
  v2.get("/gift/:code", (c) => c.json(giftPlan(c.req.param("code"))));
  v2.put("/gift/:code", async (c) => {
    const code = c.req.param("code");
    const plan = giftPlan(code);
    const sent = await c.req.json();
    let member = visitor(c, club) ?? club.memberByEmail(sent.account?.email);
    if (!member && sent.account?.email) {
      const id = club.nextAccountId();
      member = newProspect(id, sent.account.email, sent.account.countryCode ?? "US", club.currentCycle);
      club.state.accounts[id] = member;
      openSession(c, club, member);
    }
    const { account } = member ?? signedIn(c, club);
    account.credits = (account.credits ?? 0) + plan.credits;
    if (account.policy?.type !== "Member") {
      account.policy = policy("Member", { subType: "Gift", name: "Gift" });
      account.enrollCycle = club.currentCycle;
      account.cycleActions = cycleActions(true);
    }
    delete club.state.gifts[code.toUpperCase()];
    return c.json(account);
  });
};
