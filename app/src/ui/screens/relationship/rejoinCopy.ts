import type { Account } from "@/types";
import { hasCardFailed, updateCardBefore } from "./standing";

interface RejoinCopy {
  hed: string;
  dek: string;
  cta: string;
}

const rejoinBlock = (hed: string, dek: string): RejoinCopy => ({ hed, dek, cta: "Rejoin" });

const startEarning = "Come back to make Relationship Status progress and start earning good benefits.";
const pickUp = "Pick up where you left off.";

export const _REJOIN_BLOCK_NON_QUALIFIED = rejoinBlock("Read for rewards.", startEarning);
export const _REJOIN_BLOCK_NEW_MEMBER = rejoinBlock(pickUp, startEarning);
export const _REJOIN_BLOCK_FRIEND = rejoinBlock(
  pickUp,
  "Our Friends get benefits. Come back to keep making Relationship Status progress — without having to start over.",
);
export const _REJOIN_BLOCK_BFF = rejoinBlock(
  pickUp,
  "Our BFFs get extra benefits. Come back to keep your Relationship Status — without having to start over.",
);

const cardBlock = (start: string, end: string) => ({
  hed: "Update your payment method.",
  dek: (date: string) =>
    `${start}Update your card before ${date} to keep ${end} — without having to start over.`,
  cta: "Update your card",
});

const progress = "making Relationship Status progress";

export const _CCFAIL_BLOCK_NEW_MEMBER = cardBlock("", progress);
export const _CCFAIL_BLOCK_FRIEND = cardBlock("Our Friends get benefits. ", progress);
export const _CCFAIL_BLOCK_BFF = cardBlock("Our BFFs get extra benefits. ", "your Relationship Status");

/** What calls a member back whose membership has lapsed, or whose card has failed. */
export const rejoinCopy = (account: Partial<Account>): RejoinCopy => {
  const { loyaltyTier: tier, boxes } = account.loyaltyStats ?? {};
  const isBff = tier === "BFF" || tier === "Soulmate";
  if (hasCardFailed(account)) {
    const friend = tier === "Friend" ? _CCFAIL_BLOCK_FRIEND : _CCFAIL_BLOCK_NEW_MEMBER;
    const block = isBff ? _CCFAIL_BLOCK_BFF : friend;
    return { ...block, dek: block.dek(updateCardBefore(account)) };
  }
  if (isBff) return _REJOIN_BLOCK_BFF;
  if (tier === "Friend") return _REJOIN_BLOCK_FRIEND;
  return tier === "New Member" && !boxes ? _REJOIN_BLOCK_NON_QUALIFIED : _REJOIN_BLOCK_NEW_MEMBER;
};
