import { signedIn, visitor } from "../identity";
import { award, awardPerk } from "../seed/award";
import type { Routers } from ".";

export const awardRoutes = ({ v2, club }: Routers) => {
  v2.get("/yrvn/yrvn_finalists/:year", (c) => c.json(award(club.state.products)));
  v2.get("/yrvn/bff_yrvn_data/:year", (c) => c.json(awardPerk));
  v2.get("/yrvn/bff_yrvn_images/:year", (c) =>
    c.json({ ios: "yrvn/free_finalist.png", android: "yrvn/free_finalist.png" }),
  );
  v2.get("/yrvn/:year", (c) => c.json({ votes: visitor(c, club)?.votes[c.req.param("year")] ?? [] }));
  v2.post("/yrvn/:year", async (c) => {
    const { votes } = await c.req.json();
    signedIn(c, club).votes[c.req.param("year")] = votes;
    return c.json({ votes });
  });
};
