/*
 * Keeps a member's to-be-read list and the bookshelf with its ratings. Both wishlist routes share
 * changeWishlist and differ only in the function they pass to it. A rating touches three things in
 * turn: the product's counts, which all members share, the member's own shelf, and the reading
 * challenge.
 */
import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import { findProduct } from "../catalogue";
import { challengeOf, countToward } from "../challenge";
import { signedIn } from "../identity";
import { shelved } from "../seed/challenge/shelf";
import { rewards } from "../seed/prizes";
import type { Member } from "../state";
import type { Routers } from ".";

const RATINGS = ["loved", "liked", "disliked", "didn't read"];

/** The to-be-read list, and the bookshelf with its ratings. */
export const shelfRoutes = ({ v1, v2, club }: Routers) => {
  // The change function gets the list with the book already taken out, so adding a listed book
  // moves it to the front instead of doubling it. For [5, 7, 9] and book 7, a POST gives [7, 5, 9]
  // and a DELETE [5, 9].
  const changeWishlist = (change: (list: number[], pdpId: number) => number[]) => async (c: Context) => {
    const member = signedIn(c, club);
    const { pdpId } = await c.req.json();
    if (!findProduct(club, pdpId)) throw new HTTPException(400, { message: "We can’t find that book." });
    member.wishlist = change(
      member.wishlist.filter((id) => id !== Number(pdpId)),
      Number(pdpId),
    );
    return c.json(member.wishlist);
  };
  v2.get("/account_wishlist", (c) => c.json(signedIn(c, club).wishlist));
  v2.post(
    "/account_wishlist",
    changeWishlist((others, pdpId) => [pdpId, ...others]),
  );
  v2.delete(
    "/account_wishlist",
    changeWishlist((others) => others),
  );

  const shelf = (member: Member) => {
    const { bookshelf } = member;
    // Books marked "didn't read" stay on the shelf but enter none of the three counts.
    const count = (rating: string) => bookshelf.filter((entry) => entry.rating === rating).length;
    const reviewStats = {
      loveCount: count("loved"),
      likeCount: count("liked"),
      dislikeCount: count("disliked"),
    };
    return { readingChallenge: challengeOf(club, member), bookshelf, reviewStats };
  };
  v1.get("/reading_challenge/bookshelf_rc", (c) => c.json(shelf(signedIn(c, club))));
  v1.get("/reading_challenge/rc_rewards", (c) => {
    // Called only for its check that somebody is signed in; the rewards do not depend on the
    // member.
    signedIn(c, club);
    return c.json(rewards);
  });
  v1.get("/reading_challenge/app_version_for_rc2025", (c) => c.json("1.0.0"));
  v1.put("/reading_challenge/:id/rating", async (c) => {
    const member = signedIn(c, club);
    const { rating, review } = await c.req.json();
    const product = findProduct(club, c.req.param("id"));
    if (!product) throw new HTTPException(400, { message: "We can’t find that book." });
    if (!RATINGS.includes(rating)) throw new HTTPException(400, { message: "How did you like it?" });

    const held = member.bookshelf.find(({ pdpId }) => pdpId === product.pdpId);
    // The order of the spreads matters: the entry already held overrides the fresh product
    // details, and the new rating and review override both.
    const saved = { ...shelved(product), ...held, rating, review };
    const counts: Record<string, number> = { ...product.ratingsDistribution };
    // A changed mind moves one vote. With 10 loved and 4 liked, going from loved to liked gives 9
    // and 5; repeating the same rating takes one off and puts it back. The count never drops below
    // 0.
    if (held?.rating) counts[held.rating] = Math.max(0, (counts[held.rating] ?? 0) - 1);
    counts[rating] = (counts[rating] ?? 0) + 1;
    product.ratingsDistribution = counts;
    // The latest rated book goes first. For a book not rated before, held is undefined and no
    // entry is filtered out.
    member.bookshelf = [saved, ...member.bookshelf.filter((entry) => entry !== held)];
    // Has to come before shelf(member), whose answer includes the challenge.
    countToward(club, member, saved);
    return c.json(shelf(member));
  });
};
