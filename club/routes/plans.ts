/*
 * Answers what the app asks about plans: a member's coming ones, a set, a single plan, and the one
 * to rejoin with. Ids are turned into strings for comparison, since path parameters arrive as
 * text.
 */
import { HTTPException } from "hono/http-exception";
import type { Plan } from "@/types";
import { signedIn, visitor } from "../identity";
import { isGiftPlan } from "../seed/plans";
import type { Routers } from ".";

export const planRoutes = ({ v1, v2, club }: Routers) => {
  v1.get("/plan/accountPlans", (c) => {
    const { account, renewalDate } = signedIn(c, club);
    const { lastPlan, renewalPlan, policy } = account;
    // A policy of type "Rejoin" has no coming plans, so both answers are null, as is the answer
    // for a missing plan.
    const starting = (plan: Plan | null | undefined) =>
      plan && policy?.type !== "Rejoin" ? { plan, renewalDate } : null;
    // The plan in effect ends on the day on which the one after it begins.
    return c.json({ nextPlan: starting(lastPlan), nextNextPlan: starting(renewalPlan) });
  });
  v1.get("/plan/planSet/:set", (c) => {
    const wanted = c.req.param("set");
    const sets = club.state.planSets;
    // A set can be asked for by its key or by its id; the key is tried first.
    const planSet = sets[wanted] ?? Object.values(sets).find(({ id }) => String(id) === wanted);
    if (!planSet) throw new HTTPException(404, { message: "There is no such plan set." });
    return c.json(planSet);
  });
  // Registered after /plan/accountPlans, which this pattern would otherwise catch.
  v1.get("/plan/:id", (c) => {
    const plan = club.state.plans.find(({ id }) => String(id) === c.req.param("id"));
    if (!plan) throw new HTTPException(404, { message: "There is no such plan." });
    return c.json(plan);
  });
  v2.get("/plan/account-rejoin-plan", (c) => {
    const lastPlan = visitor(c, club)?.account.lastPlan;
    // Without a last plan, or with a gift as the last, the first plan in the list is offered, so
    // the order of club.state.plans matters.
    return c.json(lastPlan && !isGiftPlan(lastPlan) ? lastPlan : club.state.plans[0]);
  });
};
