/*
 * Lists, searches and marks podcast episodes. The reading routes all start from episodes, which
 * adds to each stored episode whether this visitor has played it, and then they filter that copy.
 * The marks come from the member's playedEpisodes, which the PUT route fills.
 */
import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import { visitor } from "../identity";
import { AUTHOR_TALKS } from "../seed/podcasts";
import type { Routers } from ".";

/** Both podcasts, open to everybody. */
export const podcastRoutes = ({ v2, club }: Routers) => {
  const notFound = () => new HTTPException(404, { message: "We can’t find that episode." });

  const episodes = (c: Context) => {
    // Without a member nothing counts as played, so the "unplayed" filter lets everything through.
    const played = visitor(c, club)?.playedEpisodes ?? [];
    // The map makes a new array on each call, which is why the routes can reverse their results in
    // place without disturbing the club's own order.
    return club.state.episodes.map((episode) => ({
      ...episode,
      hasUserPlayed: played.includes(episode.episodeId),
    }));
  };
  v2.get("/trlkGuest/podcast/:podcast/episodes", (c) => {
    const { sort, filter } = c.req.query();
    const found = episodes(c)
      .filter(({ podcastId }) => String(podcastId) === c.req.param("podcast"))
      .filter(({ hasUserPlayed }) => filter !== "unplayed" || !hasUserPlayed);
    // The stored order is returned for "oldToNew" and reversed otherwise, so episodes have to be
    // stored oldest first.
    return c.json(sort === "oldToNew" ? found : found.reverse());
  });
  v2.get("/trlkGuest/podcastEpisode/:episode", (c) => {
    const found = episodes(c).find(({ episodeId }) => String(episodeId) === c.req.param("episode"));
    if (!found) throw notFound();
    return c.json(found);
  });
  v2.get("/trlkGuest/episodes", (c) => {
    // With no search the text is empty, and since every string includes the empty one, all author
    // talks are returned.
    const words = (c.req.query("search") ?? "").toLowerCase();
    const found = episodes(c)
      .filter(({ podcastId }) => podcastId === AUTHOR_TALKS)
      .filter(({ title, description }) => `${title} ${description}`.toLowerCase().includes(words));
    return c.json(found.reverse());
  });
  v2.put("/trlkGuest/episodePlayed", async (c) => {
    const { trlkId } = await c.req.json();
    // An unknown episode is a 404 for visitors too, because this check comes before the member is
    // looked up.
    if (!club.state.episodes.some(({ episodeId }) => episodeId === Number(trlkId))) throw notFound();
    const member = visitor(c, club);
    // The id may arrive as text, so it is stored as a number to match episodeId. The set keeps a
    // replayed episode from being listed twice.
    if (member) member.playedEpisodes = [...new Set([...member.playedEpisodes, Number(trlkId)])];
    return c.json({ ok: true });
  });
};
