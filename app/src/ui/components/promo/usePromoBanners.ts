/*
 * Builds the banner for the club's current offer from the list in the store. `choosePromoBanner`
 * selects one for the screen, account and theme, and the rest works out its text, its link and
 * what a press does. A press either leads to another screen or, within the join summary, asks for
 * a new quote with the offer's promo. That quote comes back through the store, and its code then
 * tells this hook that the offer is applied.
 */
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { device } from "@/platform/device";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";
import { selectBanners } from "@/store/slices/promo";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { usePromo } from "@/store/usePromo";
import { useQuote } from "@/store/useQuote";
import type { Account, BannerDefinition } from "@/types";
import { htmlToReact, parseHtmlTree } from "@/ui/elements/text/richText";
import { styles } from "@/ui/theme/textStyles";
import { useScreenStyles } from "@/ui/useScreenStyles";
import type { BannerContent } from "./bannerContent";
import { choosePromoBanner } from "./choosePromoBanner";

export type PromoBannerPlacement = "promoCodeWrapper";

/**
 * The app's own text wins over the general one. Undefined, for no text or text without content,
 * keeps the banner from being drawn.
 */
const bannerText = ({ appText, bannerText: text, promo }: BannerDefinition) => {
  const html = appText || text;
  if (!html) return undefined;
  // A function, since a replacement string would interpret "$&" and the like in a code.
  const withCode = promo?.code ? html.replace("%code", () => promo.code ?? "") : html;
  const runs = parseHtmlTree(htmlToReact(withCode)[0], "SansSerif", styles.p2Alt);
  return runs.length ? runs : undefined;
};

/**
 * These members go to the rejoin screens, where other visitors would be sent to join.
 */
const rejoinsByOffer = ({ policy }: Account) =>
  policy?.type === "Rejoin" && (policy.name?.includes("Rejoin") || policy.subType === "Re-Enroll");

/** The club's offer for the screen that the member is on. */
export const usePromoBanners = (placement?: PromoBannerPlacement): BannerContent | undefined => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const { countryHeader } = useRegion();
  const { routeName } = useScreenStyles();
  const { setPromoForBanner } = usePromo();
  const { getSubscriptionQuote } = useQuote();
  const banners = useAppSelector(selectBanners);
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  const quotedCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code;
  const joinPlanId = useAppSelector((state) => state.join.joinPlan?.id);

  const banner = choosePromoBanner(banners, { routeName, account, themeId });
  if (!banner) return undefined;

  const { promo } = banner;
  // An empty app path falls back to the general link, whose leading slash is dropped: "/gift"
  // becomes "gift".
  const target = (banner.appLinkPath || banner.linkPath?.replace(/^\//, "")) ?? undefined;
  // Two missing codes also count as equal, so a banner without a promo is not offered for
  // applying. With "TEN" on the banner and no quote yet, the two differ and the offer stands.
  const isApplied = (promo?.code || undefined) === (quotedCode || undefined);
  const isOfferedHere = placement === "promoCodeWrapper" && !isApplied;

  // The two fixed targets come first, so they work for every kind of member. Only then does the
  // member's standing choose the stack in which the banner's own target is opened.
  const open = () => {
    if (target === "best-of-yearvane") navigate("AccountStack", { screen: "yrvn" });
    else if (target === "gift") navigate("GiftPurchaseStack", { screen: "gift" });
    else if (isLoyaltyEntry) navigate("BFFRejoinStack", { screen: "bffRejoinShipping" });
    else if (account && rejoinsByOffer(account)) navigate("RejoinStack", { screen: target as RouteName });
    else if (device.platform === "ios" || !navigate("JoinStack", { screen: target as RouteName })) {
      // Members have nothing to join; the month's books are what an offer can lead them to.
      navigate("DaRireStack", { screen: "darire" });
    }
  };

  const linkText = (banner.appLinkText || banner.linkText) ?? undefined;
  // A banner that points to the screen already in front gets no link, as it would lead nowhere.
  const awayText = routeName === target ? undefined : linkText;
  return {
    id: banner.id,
    promo,
    promoContent: bannerText(banner),
    bannerStyle: "default",
    cta: isOfferedHere ? "Let’s do it." : awayText,
    // The promo is stored before either branch, so the screen that opens can find it there.
    action: () => {
      if (promo) setPromoForBanner(promo);
      if (isOfferedHere) {
        // A visitor without an account country is quoted for the region's country, so that the
        // price still fits a place.
        const country = account?.countryCode || countryHeader;
        void getSubscriptionQuote(joinPlanId, promo?.id, undefined, undefined, country);
      } else open();
    },
  };
};
