import { Hono } from "hono";
import type { Club } from "./club";
import type { Rule } from "./rules";

/** The endpoints with which tests and developers control the club. */
export const controls = (club: Club) =>
  new Hono()
    .post("/reset", async (c) => {
      const body = await c.req.text();
      club.reset(body ? JSON.parse(body).state : undefined);
      return c.json({ ok: true });
    })
    .get("/state", (c) => c.json(club.state))
    .patch("/state", async (c) => {
      club.patch(await c.req.json());
      return c.json(club.state);
    })
    .post("/rules", async (c) => {
      const rules: Rule[] = await c.req.json();
      // The newest rules apply first; an empty list removes them all.
      club.rules = rules.length ? [...rules, ...club.rules] : [];
      return c.json({ ok: true });
    })
    .post("/events", async (c) => {
      const { data = [] } = await c.req.json();
      club.events.push(...data);
      return c.json({ ok: true });
    })
    .get("/events", (c) => c.json(club.events))
    // The hosts that the debug menu of a development build offers.
    .get("/hosts", (c) => c.json([`${new URL(c.req.url).origin}/`]))
    .get("/requests", (c) => c.json(club.requests))
    .delete("/requests", (c) => {
      club.requests = [];
      return c.json({ ok: true });
    });
