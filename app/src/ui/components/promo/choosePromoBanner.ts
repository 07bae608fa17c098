/*
 * Picks the one banner for a visitor by first dropping those not meant for the screen, policy,
 * theme, platform or country, then ranking the rest.
 */
import type { Account, BannerDefinition } from "@/types";

interface Visitor {
  routeName?: string;
  account?: Account | null;
  themeId?: number;
}

/**
 * A missing or empty list sets no limit, so the value passes.
 */
const holds = <T>(list: T[] | null | undefined, value: T) => !list?.length || list.includes(value);

/**
 * A visitor without a policy counts as policy 0. Countries must agree exactly, and a banner
 * without one suits only a visitor without one.
 */
const isMeantFor = (banner: BannerDefinition, { routeName = "", account, themeId = 1 }: Visitor) =>
  (!banner.onePath || banner.onePath === routeName) &&
  routeName !== "ratedBooks" &&
  !banner.excludePaths?.includes(routeName) &&
  holds(banner.validPolicies, account?.policy?.id ?? 0) &&
  holds(banner.themes, themeId) &&
  (banner.platform === "App" || banner.platform === "Both") &&
  (!banner.bffRequired || account?.loyaltyStats?.qualified === true) &&
  (banner.countryCode || undefined) === (account?.countryCode || undefined);

const priorityOf = ({ priority }: BannerDefinition) => priority ?? 100;
/**
 * Empty strings and empty lists count as filled; only null and undefined do not.
 */
const filledFields = (banner: BannerDefinition) =>
  Object.values(banner).filter((value) => value != null).length;

/** The lowest priority wins; between equals the banner with more filled fields, then the first in the server's list. */
export const choosePromoBanner = (banners: BannerDefinition[], visitor: Visitor) =>
  banners
    .filter((banner) => isMeantFor(banner, visitor))
    .sort((a, b) => priorityOf(a) - priorityOf(b) || filledFields(b) - filledFields(a))[0];
