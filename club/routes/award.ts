/*
 * Serves the award's finalists and keeps members' ballots by year. Posted votes are first cut down
 * to nominees, then checked for number and repeats, then against the open vote, the member's
 * standing and an earlier ballot; the first check that fails decides the answer. An accepted
 * ballot is stored on the member under the year from the path, where the GET route finds it.
 */
import { HTTPException } from "hono/http-exception";
import { signedIn, visitor } from "../identity";
import { award, awardPerk } from "../seed/award";
import { NOMINEES } from "../seed/products";
import type { Member } from "../state";
import type { Routers } from ".";

interface Vote {
  pdpId: number;
  voteRank: number;
}

const refuse = (status: 400 | 409 | 422, message: string) => new HTTPException(status, { message });

/** Members with a tier vote, and so do those whose card has failed or who take a break. */
const mayVote = ({ account: { loyaltyStats, policy } }: Member) =>
  ["Friend", "BFF", "Soulmate"].includes(loyaltyStats?.loyaltyTier ?? "") &&
  (policy?.type === "Member" || policy?.subType === "CC Fail" || policy?.subType === "Pause");

/** The members' award: its finalists, and one ballot for each member. */
export const awardRoutes = ({ v2, club }: Routers) => {
  v2.get("/yrvn/yrvn_finalists/:year", (c) => c.json(award(club.state.products)));
  v2.get("/yrvn/bff_yrvn_data/:year", (c) => c.json(awardPerk));
  v2.get("/yrvn/bff_yrvn_images/:year", (c) => {
    const picture = `${new URL(c.req.url).origin}/static/yrvn/free_finalist.png`;
    return c.json({ ios: picture, android: picture });
  });
  v2.get("/yrvn/:year", (c) => c.json({ votes: visitor(c, club)?.votes[c.req.param("year")] ?? [] }));
  v2.post("/yrvn/:year", async (c) => {
    const member = signedIn(c, club);
    const year = c.req.param("year");
    const { votes = [] }: { votes?: Vote[] } = await c.req.json();
    // Votes for other books are dropped without an error, so four votes of which one is no nominee
    // pass as three.
    const picks = votes.filter(({ pdpId }) => NOMINEES.includes(pdpId));
    // The Set keeps each id once: votes for 5, 5 and 8 leave two ids for three picks, so the
    // ballot is refused.
    const isTwice = new Set(picks.map(({ pdpId }) => pdpId)).size < picks.length;
    if (!picks.length || picks.length > 3 || isTwice) throw refuse(400, "Please pick one to three books.");
    if (!club.hasOn("YRVN 2024")) throw refuse(422, "Voting has closed.");
    if (!mayVote(member)) throw refuse(422, "Only Friends and BFFs can vote.");
    if (member.votes[year]?.length) throw refuse(409, "You have voted already.");
    member.votes[year] = picks;
    return c.json({ votes: picks });
  });
};
