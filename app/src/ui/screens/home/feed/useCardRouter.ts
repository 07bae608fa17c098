/*
 * Logs a tap on a card and then opens one target for it. The hook returns a function that holds
 * the account, the page id and `exp158` of the current render. The tap is logged before the target
 * is chosen, and the first condition that matches decides, from external links down to the free
 * audiobooks.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useUnskip } from "@/providers/UnskipProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Account, DHCard, DHLink } from "@/types";
import type { GoTo } from "@/ui/containers/dynamicHome/CtaBlock";
import { cardEventData, mediaOf } from "@/ui/containers/dynamicHome/cardEventData";
import { isExternalLink, openAppPath, openExternalLink } from "@/ui/containers/dynamicHome/cardTargets";

const nonMembers = ["Lead", "User", "Visitor"];

type Taps = { account: Account | null | undefined; homePageId: number | undefined };

const logTap = (
  { account, homePageId }: Taps,
  link: DHLink | undefined,
  card: DHCard,
  fromSpotlight: boolean,
) => {
  // The link's id becomes part of the event name: a `ctaId` of "7" logs
  // `clicks_DH_spotlight_link7`. The return keeps the same tap from being logged as a card tap
  // too.
  if (fromSpotlight) {
    void logEvent(`clicks_DH_spotlight_link${link?.ctaId ?? ""}`, {
      eventType: "click",
      accountId: account?.id,
    });
    return;
  }
  void logEvent("clicked_dh_card", {
    ...cardEventData(card, homePageId, account, mediaOf(card)),
    cardLinkPosition: link?.ctaId,
  });
};

/** The one place that decides where a tap on a card of the feed leads. */
export const useCardRouter = (homePageId: number | undefined, exp158: number): GoTo => {
  const { navigate } = useAppNavigation();
  const { showUnskipModal } = useUnskip();
  const account = useAccount()?.account;
  const isNonMember = nonMembers.includes(account?.policy?.type ?? "");

  const openFreeAudiobooks = () => {
    void logEvent("clicks_free_audiobooks_card", { exp158 });
    if (exp158 === 1) navigate("MainTabNavigator", { screen: "listen" });
    else navigate("addonsDetail", { groupId: "free-audiobooks", groupType: "category" });
  };

  return (link, card, fromSpotlight = false) => {
    // A link can also be a plain word such as "pill" or "Unskip"; only a link object carries a
    // `url` and a `ctaId`.
    const entry = typeof link === "string" ? undefined : link;
    logTap({ account, homePageId }, entry, card, fromSpotlight);

    const url = entry?.url ?? "";
    // The order matters. A non-member's "bnb" link must be caught before the general app path. A
    // card with the action "free-audiobooks" gets to the last branch even if its link has an app
    // path of its own.
    if (isExternalLink(url)) openExternalLink(url, account);
    else if (link === "pill") openAppPath(card.action ?? "");
    else if (link === "Unskip") showUnskipModal(true);
    else if (isNonMember && url === "bnb") openAppPath("user-best-new-books");
    else if (card.action !== "free-audiobooks") openAppPath(entry ? url : (card.action ?? ""));
    else openFreeAudiobooks();
  };
};
