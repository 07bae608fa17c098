/*
 * Works out how many add-ons a box may hold and puts the room that is left into words. A pause or
 * a rejoin holds the box to one add-on whatever the tier; otherwise the tier's limit counts. The
 * text then takes one of three forms: for a pause or rejoin, for a named tier, or for a New Member
 * or no tier.
 */
import { addOnLimit } from "@/services/account/tiers";
import type { LoyaltyTier } from "@/types";

/** How many add-ons the box may hold. */
export const getAddonsAllowed = (loyaltyTier?: LoyaltyTier, isPause = false, isRejoin = false) =>
  isPause || isRejoin ? 1 : addOnLimit(loyaltyTier);

interface AddOnsFacts {
  count: number;
  loyaltyTier?: LoyaltyTier;
  addOnPrice?: number | null;
  isPause?: boolean;
  isRejoin?: boolean;
  canadaMode: boolean;
}

/** The text about the add-ons that still fit into the box. Undefined for a full box, except a New Member's. */
export const getAddOnsDek = ({
  count,
  loyaltyTier,
  addOnPrice,
  isPause,
  isRejoin,
  canadaMode,
}: AddOnsFacts) => {
  const remaining = getAddonsAllowed(loyaltyTier, isPause, isRejoin) - count;
  // A rejoining New Member with one add-on has 0 remaining but passes this check and gets the
  // sentence about resuming.
  if (loyaltyTier !== "New Member" && remaining <= 0) return undefined;

  if (isPause || isRejoin) {
    const later = "Once you resume your membership, you can get more add-ons per box.";
    return remaining <= 0 ? later : `Add 1 more book to your box. ${later}`;
  }
  const isOne = remaining === 1;
  // With 1 remaining this reads "1 more", with 3 "up to 3 more".
  const amount = `${isOne ? "" : "up to "}${remaining} more`;
  if (loyaltyTier && loyaltyTier !== "New Member") {
    const price = addOnPrice == null ? "" : ` for only $${addOnPrice}${isOne ? "" : " each"}`;
    return `Hey ${loyaltyTier}, you can add ${amount} ${isOne ? "add-on" : "add-ons"} to your box${price}.`;
  }
  const asFriend = `Once you become a Friend, you can get up to ${addOnLimit("Friend")}${canadaMode ? "" : " lower-priced"} add-ons per box.`;
  return remaining <= 0 ? asFriend : `Add ${amount} ${isOne ? "book" : "books"} to your box. ${asFriend}`;
};
