/*
 * Picks the root screens for a person from a set of fixed lists. `screenSet` tests its rules from
 * top to bottom and returns the list of the first that fits, so moving a rule can change the
 * outcome for accounts that fit several. The lists are shared module constants returned without a
 * copy, so a caller must not change them.
 */
import type { RootScreen } from "@/navigation/routes";
import type { Account, AppMode } from "@/types";

interface Standing {
  /**
   * Null and undefined count as offline, which also covers the time before the first report.
   */
  isConnected: boolean | null | undefined;
  appMode: AppMode;
  account: Account | undefined;
  entryPoint: string | null | undefined;
  themeId: number | undefined;
}

/**
 * Has no `EntryStack`, which is why `showEntryStart` does nothing in this state.
 */
const stopped: RootScreen[] = ["MainTabNavigator"];

/**
 * Unlike `member`, this list has `JoinStack` but neither `swagRewardPdp` nor `ListenStack`.
 */
const giftRenewal: RootScreen[] = [
  "giftConvert",
  "EntryStack",
  "MainTabNavigator",
  "JoinStack",
  "PostJoinStack",
  "GiftRedeemStack",
  "boxPreview",
  "BoxOrderSummary",
  "litMagUpsell",
  "pdp",
  "hatPdp",
  "podcastsEpisode",
  "audioPdp",
  "litMagPdp",
  "RejoinStack",
  "BFFRejoinStack",
  "PostCycleStack",
  "GlypheryStack",
];

const lead: RootScreen[] = [
  "EntryStack",
  "MainTabNavigator",
  "JoinStack",
  "PostJoinStack",
  "GiftRedeemStack",
  "boxPreview",
  "pdp",
  "audioPdp",
  "litMagPdp",
  "podcastsEpisode",
  "BFFRejoinStack",
  "GlypheryStack",
];

const giftRedeemer: RootScreen[] = [
  "GiftRedeemStack",
  "MainTabNavigator",
  "boxPreview",
  "litMagUpsell",
  "BoxOrderSummary",
  "podcastsEpisode",
  "pdp",
  "hatPdp",
  "audioPdp",
  "litMagPdp",
  "swagRewardPdp",
  "PostCycleStack",
  "GlypheryStack",
  "EntryStack",
];

/**
 * The only list with `ListenStack`. `EntryStack` is present but not at the head, the case that
 * `showFirstScreen` handles for someone still on the welcome page.
 */
const member: RootScreen[] = [
  "MainTabNavigator",
  "GiftRedeemStack",
  "boxPreview",
  "litMagUpsell",
  "BoxOrderSummary",
  "pdp",
  "hatPdp",
  "podcastsEpisode",
  "audioPdp",
  "litMagPdp",
  "swagRewardPdp",
  "RejoinStack",
  "PostJoinStack",
  "BFFRejoinStack",
  "PostCycleStack",
  "ListenStack",
  "GlypheryStack",
  "EntryStack",
];

const user: RootScreen[] = [
  "MainTabNavigator",
  "EntryStack",
  "JoinStack",
  "PostJoinStack",
  "GiftRedeemStack",
  "boxPreview",
  "litMagUpsell",
  "podcastsEpisode",
  "pdp",
  "audioPdp",
  "litMagPdp",
  "BFFRejoinStack",
  "GlypheryStack",
];

const lapsed: RootScreen[] = [
  "RejoinStack",
  "MainTabNavigator",
  "GiftRedeemStack",
  "boxPreview",
  "litMagUpsell",
  "BoxOrderSummary",
  "podcastsEpisode",
  "pdp",
  "audioPdp",
  "litMagPdp",
  "swagRewardPdp",
  "JoinStack",
  "BFFRejoinStack",
  "GlypheryStack",
  "EntryStack",
];

const anyoneElse: RootScreen[] = [
  "EntryStack",
  "MainTabNavigator",
  "JoinStack",
  "PostJoinStack",
  "GiftRedeemStack",
  "boxPreview",
  "litMagUpsell",
  "BoxOrderSummary",
  "podcastsEpisode",
  "pdp",
  "audioPdp",
  "litMagPdp",
  "swagRewardPdp",
  "RejoinStack",
  "BFFRejoinStack",
  "PostCycleStack",
  "GlypheryStack",
];

/** The screens that a person of this standing can reach, the first being where the app opens. */
export const screenSet = ({ isConnected, appMode, account, entryPoint, themeId }: Standing) => {
  // Without an account or a policy both are undefined, and an online person ends at `anyoneElse`.
  const { type, subType } = account?.policy ?? {};
  const credits = account?.credits;
  if (!isConnected || appMode === "site-maintenance" || appMode === "site-emergency") return stopped;
  // A gift member with 2 credits and no plan stops here; one with 3 goes on to the rules for
  // members below.
  if (type === "Member" && subType === "Gift") {
    // Missing credits don't count as few.
    if (typeof credits === "number" && credits < 3 && !account?.renewalPlan?.id) return giftRenewal;
  }
  if (type === "Lead") return lead;
  // Must come before the next rule, which takes every remaining "Member".
  if (type === "Member" && entryPoint === "giftRedeem") return giftRedeemer;
  // "CC Fail" counts whatever the type, except "Lead", which has returned above. It must precede
  // the "Rejoin" rule, or a failed card would get the `lapsed` list.
  if (type === "Member" || subType === "CC Fail" || (type === "Rejoin" && themeId === 6)) return member;
  if (type === "User") return user;
  if (type === "Rejoin") return lapsed;
  // "Courtesy" accounts without a failed card arrive here too.
  return anyoneElse;
};
