import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import { reprice } from "../box";
import { signedIn, visitor } from "../identity";
import type { Member } from "../state";
import type { Routers } from ".";

const refuse = (message: string) => new HTTPException(400, { message });

/** Every so many Hearbits are worth a credit. */
const HEARBITS_PER_CREDIT = 5;

/** Bought audiobooks, and the podcasts. */
export const listeningRoutes = ({ v1, v2, club }: Routers) => {
  const audiobook = (assetId: number) =>
    Object.values(club.state.products).find(
      ({ productType, audiobook: held }) => productType === "audiobook" && held?.id === assetId,
    );

  const library = ({ audiobooks }: Member) =>
    audiobooks.flatMap((assetId) => {
      const { pdpId, title, authors, audiobook: asset } = audiobook(assetId) ?? {};
      if (!asset) return [];
      const { coverImage: audioBookImg, backgroundImg, fileName, fileSize, hasFuturePubDate } = asset;
      const files = { audioBookImg, backgroundImg, fileName, fileSize };
      return {
        digitalAssetId: assetId,
        pdpId,
        title,
        authors,
        ...files,
        hasFuturePubDate,
        delayedDeliveryMessage: [],
      };
    });

  const deliver = (c: Context, member: Member, assetId: number, earnings: number) => {
    member.audiobooks.unshift(assetId);
    reprice(member);
    return c.json({ audioBooks: library(member), account: member.account, earnings, box: member.box });
  };
  const ordered = (member: Member, assetId: number) => {
    if (!audiobook(assetId)) throw refuse("We can’t find that audiobook.");
    if (member.audiobooks.includes(assetId)) throw refuse("That audiobook is in your library already.");
  };

  v2.get("/digitalAssetPurchase", (c) => c.json(library(signedIn(c, club))));
  v2.post("/digitalAssetPurchase", async (c) => {
    const member = signedIn(c, club);
    const { digitalAssetId, isAudioBookSelection } = await c.req.json();
    ordered(member, digitalAssetId);
    const { account } = member;
    if (!account.credits) throw refuse("You need a credit to buy an audiobook.");

    const earnings = isAudioBookSelection ? 2 : 1;
    const before = account.loyaltyStats?.earnings ?? 0;
    const total = before + earnings;
    const gift = Math.floor(total / HEARBITS_PER_CREDIT) - Math.floor(before / HEARBITS_PER_CREDIT);
    account.credits += gift - 1;
    account.loyaltyStats = { ...account.loyaltyStats, earnings: total };
    account.audiobooksPurchasedThisCycle = (account.audiobooksPurchasedThisCycle ?? 0) + 1;
    if (isAudioBookSelection && !account.cycleActions?.hasCycleResponse) {
      account.cycleActions = {
        ...account.cycleActions,
        hasCycleResponse: true,
        cycleResponseIsAudiobook: true,
      };
    }
    return deliver(c, member, digitalAssetId, earnings);
  });
  v2.post("/digitalAssetPurchase/redeem", async (c) => {
    const member = signedIn(c, club);
    const { digitalAssetId } = await c.req.json();
    ordered(member, digitalAssetId);
    const coupon = member.account.coupons?.find(
      ({ type, status }) => type === "Free Audiobook" && status === "Unused",
    );
    if (!coupon) throw refuse("You have no free audiobook to redeem.");
    Object.assign(coupon, { status: "Used", used: true });
    return deliver(c, member, digitalAssetId, 0);
  });
  v1.get("/digital_asset/:id/filename", (c) => {
    const fileName = audiobook(Number(c.req.param("id")))?.audiobook?.fileName;
    if (!fileName) throw new HTTPException(404, { message: "We can’t find that audiobook." });
    return c.json(fileName);
  });

  const episodes = (c: Context) => {
    const played = visitor(c, club)?.playedEpisodes ?? [];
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
    return c.json(sort === "oldToNew" ? found : found.reverse());
  });
  v2.get("/trlkGuest/podcastEpisode/:episode", (c) => {
    const found = episodes(c).find(({ episodeId }) => String(episodeId) === c.req.param("episode"));
    if (!found) throw new HTTPException(404, { message: "We can’t find that episode." });
    return c.json(found);
  });
  v2.get("/trlkGuest/episodes", (c) => {
    const words = (c.req.query("search") ?? "").toLowerCase();
    return c.json(
      episodes(c).filter(({ title, description }) => `${title} ${description}`.toLowerCase().includes(words)),
    );
  });
  v2.put("/trlkGuest/episodePlayed", async (c) => {
    const { trlkId } = await c.req.json();
    visitor(c, club)?.playedEpisodes.push(Number(trlkId));
    return c.json({ ok: true });
  });
};
