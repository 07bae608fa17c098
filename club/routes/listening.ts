/*
 * Lists a member's audiobooks and adds new ones, paid with a credit or with a coupon for a free
 * one. Both ways take the same path: ordered refuses what can't be had, the handler checks and
 * takes the payment, and deliver fills the library and enters the order. Every refusal comes
 * before the first change, so a refused request costs neither credit nor coupon.
 */
import dateFormat from "dateformat";
import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import { audiobookOrder } from "../audiobookOrder";
import { reprice } from "../box";
import { signedIn } from "../identity";
import { enterOrder } from "../planOrder";
import type { Member } from "../state";
import type { Routers } from ".";
import { audiobookOf } from "./downloads";

const refuse = (message: string) => new HTTPException(400, { message });

/** How many Hearbits are worth a credit. */
const HEARBITS_PER_CREDIT = 5;
/**
 * Counts only audiobooks bought with credits; redeeming a coupon neither checks nor raises the
 * number.
 */
const MOST_IN_A_MONTH = 3;

/** The library of bought audiobooks. */
export const listeningRoutes = ({ v1, v2, club }: Routers) => {
  const audiobook = (assetId: number) => audiobookOf(club, assetId);

  const library = ({ audiobooks }: Member) =>
    audiobooks.flatMap((assetId) => {
      // An id that matches no audiobook is left out of the library, so it does not spoil the whole
      // list.
      const { pdpId, title, authors, audiobook: asset } = audiobook(assetId) ?? {};
      if (!asset) return [];
      // An audiobook that is not out yet is listed too, with a message that gives its date. The
      // date is formatted in UTC, so the server's time zone can't shift the day.
      const { coverImage: audioBookImg, backgroundImg, fileName, fileSize, hasFuturePubDate } = asset;
      const files = { audioBookImg, backgroundImg, fileName, fileSize };
      return {
        digitalAssetId: assetId,
        pdpId,
        title,
        authors,
        ...files,
        hasFuturePubDate,
        delayedDeliveryMessage: hasFuturePubDate
          ? [`<p>Yours on ${dateFormat(asset.pubdate, "UTC:mmmm d")}.</p>`]
          : [],
      };
    });

  // Call this only after ordered has passed, because the order needs an audiobook that exists.
  // Payment is the caller's task.
  const deliver = (c: Context, member: Member, assetId: number, earnings: number, isFree = false) => {
    // The newest audiobook goes to the front, which is also the order in which the library lists
    // them.
    member.audiobooks.unshift(assetId);
    const order = audiobookOrder(member, audiobook(assetId)!, club.today, isFree);
    enterOrder(club, member, ({ audioBookPurchases = [] }) => ({
      audioBookPurchases: [...audioBookPurchases, order],
    }));
    // Comes before the reply is built, since that includes the box.
    reprice(member);
    return c.json({ audioBooks: library(member), account: member.account, earnings, box: member.box });
  };
  // Returns nothing and throws if the audiobook can't be had, so callers just run it before they
  // change anything.
  const ordered = (member: Member, assetId: number) => {
    if (member.account.countryCode === "CA") throw refuse("Audiobooks aren’t available in Canada yet.");
    if (!audiobook(assetId)) throw refuse("We can’t find that audiobook.");
    if (member.audiobooks.includes(assetId)) throw refuse("That audiobook is in your library already.");
  };

  v2.get("/digitalAssetPurchase", (c) => c.json(library(signedIn(c, club))));
  v2.post("/digitalAssetPurchase", async (c) => {
    const member = signedIn(c, club);
    const { digitalAssetId } = await c.req.json();
    ordered(member, digitalAssetId);
    const { account } = member;
    const isAudioBookSelection = audiobook(digitalAssetId)?.audiobook?.isAudioBookSelection;
    const purchased = account.audiobooksPurchasedThisCycle ?? 0;
    if (purchased >= MOST_IN_A_MONTH) throw refuse("That’s three audiobooks this month.");
    // A missing balance is treated like zero.
    if (!account.credits) throw refuse("You need a credit to buy an audiobook.");

    const earnings = isAudioBookSelection ? 2 : 1;
    const before = account.loyaltyStats?.earnings ?? 0;
    const total = before + earnings;
    // Counts the multiples of five that this purchase reaches or passes. Going from 4 to 6 gives 1
    // - 0 = 1 credit, while going from 5 to 6 gives none.
    const gift = Math.floor(total / HEARBITS_PER_CREDIT) - Math.floor(before / HEARBITS_PER_CREDIT);
    // The 1 is the price of the audiobook. When a credit is earned by the same purchase, the
    // balance stays as it was.
    account.credits += gift - 1;
    account.loyaltyStats = { ...account.loyaltyStats, earnings: total };
    account.audiobooksPurchasedThisCycle = purchased + 1;
    // Buying a selection also counts as the answer for the month, after which no box can ship. An
    // answer given earlier is left alone.
    if (isAudioBookSelection && !account.cycleActions?.hasCycleResponse) {
      account.cycleActions = {
        ...account.cycleActions,
        hasCycleResponse: true,
        cycleResponseIsAudiobook: true,
        bffMemberNoCycleResponse: false,
        canShip: false,
      };
    }
    return deliver(c, member, digitalAssetId, earnings);
  });
  v2.post("/digitalAssetPurchase/redeem", async (c) => {
    const member = signedIn(c, club);
    const { digitalAssetId } = await c.req.json();
    ordered(member, digitalAssetId);
    // Takes the first unused coupon of this kind, so one request spends one coupon even if there
    // are more.
    const coupon = member.account.coupons?.find(
      ({ type, status }) => type === "Free Audiobook" && status === "Unused",
    );
    if (!audiobook(digitalAssetId)?.audiobook?.isFreeAudiobook)
      throw refuse("Your free audiobook has to be one of those on offer.");
    if (!coupon) throw refuse("You have no free audiobook to redeem.");
    // Changes the coupon inside the account itself. Marking a copy would leave the stored one
    // unused.
    Object.assign(coupon, { status: "Used", used: true });
    // A free audiobook earns no Hearbits and leaves the credits alone.
    return deliver(c, member, digitalAssetId, 0, true);
  });
  v1.get("/digital_asset/:id/filename", (c) => {
    const fileName = audiobook(Number(c.req.param("id")))?.audiobook?.fileName;
    if (!fileName) throw new HTTPException(404, { message: "We can’t find that audiobook." });
    return c.json(fileName);
  });
};
