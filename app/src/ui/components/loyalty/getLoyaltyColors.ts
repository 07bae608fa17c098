/*
 * Looks up the background and primary colour for a tier, with the colours of a new member as the
 * fallback.
 */
import type { Account, LoyaltyTier } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const { white, preFriendPrimary, friendBG, friendPrimary, bffBG, bffPrimary, soulmateBG, soulmatePrimary } =
  ColorPalette;

const newMember = { background: white, primary: preFriendPrimary };

/**
 * The Record type makes the compiler ask for an entry per tier. A tier value unknown at run time
 * still gets newMember through the lookup's fallback.
 */
const colors: Record<LoyaltyTier, { background: string; primary: string }> = {
  "New Member": newMember,
  Friend: { background: friendBG, primary: friendPrimary },
  BFF: { background: bffBG, primary: bffPrimary },
  Soulmate: { background: soulmateBG, primary: soulmatePrimary },
};

/** The colours of a tier; without one, of the tier that the member has. */
export const getLoyaltyColors = (account?: Account, loyaltyTier?: LoyaltyTier) =>
  colors[loyaltyTier || account?.loyaltyStats?.loyaltyTier || "New Member"] ?? newMember;
