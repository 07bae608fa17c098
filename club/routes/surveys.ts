/*
 * Serves surveys and stores the answers to them. Anybody may send an answer and gets the same
 * response, but it is kept only for a member, under the id from the path.
 */
import { HTTPException } from "hono/http-exception";
import { signedIn, visitor } from "../identity";
import type { Routers } from ".";

export const surveyRoutes = ({ v1, club }: Routers) => {
  v1.get("/survey/:id", (c) => {
    const survey = club.state.surveys[c.req.param("id")];
    if (!survey) throw new HTTPException(404, { message: "There is no such survey." });
    return c.json(survey);
  });
  v1.get("/survey/:id/account", (c) => c.json(signedIn(c, club).surveyAnswers[c.req.param("id")] ?? {}));
  v1.on(["POST", "PUT"], "/survey/:id", async (c) => {
    const id = c.req.param("id");
    // A new answer replaces the previous one whole. An id in the body would override the one from
    // the path inside the answer, though not the key it is stored under.
    const answer = { id: Number(id), ...(await c.req.json()) };
    const member = visitor(c, club);
    if (member) member.surveyAnswers[id] = answer;
    return c.json({ ok: true });
  });
};
