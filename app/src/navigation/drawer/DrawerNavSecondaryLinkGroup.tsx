/*
 * Builds the middle group of menu links from feature switches, the account and the podcast state.
 * Entries that do not apply stay in the list with `isHidden`, which leaves it to `IconMenuNav` to
 * omit them. The podcast entry differs: it is always present, and the switches decide where it
 * leads.
 */
import { useContext } from "react";
import { IconMenuNav, type IconMenuNavItem } from "@/navigation/drawer/IconMenuNav";
import { LinkGroup } from "@/navigation/drawer/LinkGroup";
import { useAccount } from "@/providers/AccountProvider";
import { PodcastContext } from "@/providers/PodcastProvider";
import { isMemberLike } from "@/services/account/accountRules";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { settings } from "@/settings";
import type { AppFeature, FeatureName } from "@/types";

/** The club's features, each behind its switch or rule. */
export const DrawerNavSecondaryLinkGroup = ({ appFeatures }: { appFeatures: AppFeature[] }) => {
  const { account, isLitMagEligible } = useAccount();
  // The context can be empty. The fallback object then leaves `latestEpUnplayed` undefined, which
  // counts as nothing unplayed.
  const { latestEpUnplayed } = useContext(PodcastContext) ?? {};
  // A switch is judged together with the account's country, so the same list of features can give
  // different menus. Before the account is known the country is undefined.
  const isOn = (name: FeatureName) => showAppFeature(findFeature(appFeatures, name), account?.countryCode);

  // The order of the checks is the priority: with both switches on, the listen screen wins and
  // "New TRLK" is not consulted. With neither on, the entry opens the website instead of a screen.
  const podcasts = (): IconMenuNavItem => {
    if (isOn("Listen screen")) {
      return {
        label: "Podcasts",
        routeStack: "listen",
        routeName: "listenLanding",
        reportedAs: "listen",
      };
    }
    if (isOn("New TRLK")) {
      return { label: "Tourlark", routeStack: "TourlarkStack", routeName: "trlk", reportedAs: "TRLK" };
    }
    return { label: "Tourlark", routeName: `${settings.websiteHost}trlk`, isExternal: true };
  };

  // The marker for an unplayed episode is added after the spread, so it applies to whichever of
  // the three podcast destinations was chosen. The shop needs two things, a member-like account
  // and its switch; either one missing hides it.
  const items: IconMenuNavItem[] = [
    {
      label: "About us",
      routeName: `${settings.websiteHost}about-us`,
      isExternal: true,
      isHidden: !isOn("About Us Page"),
    },
    {
      label: "QUILLET",
      routeStack: "AppStack",
      routeName: "litMagPdp",
      isHidden: !isLitMagEligible,
      logClickData: { eventName: "Clicks on Quillet link" },
    },
    { label: "Relationship Status", routeStack: "AccountStack", routeName: "relationshipStatus" },
    { ...podcasts(), isNewestTRLK: Boolean(latestEpUnplayed) },
    {
      label: "Merchery",
      routeStack: "SwagShopStack",
      routeName: "swagShop",
      isHidden: !isMemberLike(account) || !isOn("Swag shop"),
    },
    { label: isOn("YRVN 2024") ? "YRVN 2024" : "YRVN 2023", routeStack: "AccountStack", routeName: "yrvn" },
    {
      label: "Refer a friend",
      routeStack: "AccountStack",
      routeName: "raf",
      isHidden: !isMemberLike(account),
    },
  ];

  // Bold is set here for the whole group, after the spread, so a value in a single item would be
  // overridden.
  return (
    <LinkGroup>
      <IconMenuNav border="top" data={[{ data: items.map((item) => ({ ...item, isBold: true })) }]} />
    </LinkGroup>
  );
};
