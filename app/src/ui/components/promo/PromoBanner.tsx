import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { useYrvn } from "@/providers/YrvnProvider";
import { useAppSelector } from "@/store";
import { selectUi } from "@/store/slices/ui";
import { useUi } from "@/store/useUi";
import { DismissableBanner } from "@/ui/containers/banners/DismissableBanner";
import { useTabBarHeight } from "@/ui/containers/banners/footHeights";
import { useFootEdge } from "@/ui/useFootEdge";
import { useScreenStyles } from "@/ui/useScreenStyles";
import { useGiftPaymentBanner } from "./useGiftPaymentBanner";
import { useMembershipAlertBanner } from "./useMembershipAlertBanner";
import { type PromoBannerPlacement, usePromoBanners } from "./usePromoBanners";

type PromoBannerProps = { placement?: PromoBannerPlacement };

const VOTE_BANNER = 272;
const BFF_BANNER = 273;

/** Keeps the banner clear of the player, the tray and the tab bar. */
const bottomOffset = (hasPlaylist: boolean, hasTray: boolean, isTabBarHidden: boolean) => {
  if (!hasPlaylist) return hasTray ? 100 : 10;
  if (hasTray) return 250;
  return isTabBarHidden ? 110 : 90;
};

/** How far from its screen's bottom edge a banner stands. */
export const useBannerOffset = () => {
  const { currentPlaylist } = usePlayer();
  const { showMiniTray, hideNavigationTabBar } = useAppSelector(selectUi);
  const offset = bottomOffset(Boolean(currentPlaylist), Boolean(showMiniTray), hideNavigationTabBar);
  const isOverTabBar = useTabBarHeight() > 0;
  // The offsets already include 20 for the screen's edge. Phones whose own buttons need more get the difference.
  const edge = useFootEdge(20) - 20;
  return isOverTabBar ? offset : offset + edge;
};

const BannerHost = ({ placement, exp138 }: PromoBannerProps & { exp138: number }) => {
  const { account } = useAccount();
  const bottom = useBannerOffset();
  const { yrvnVotes } = useYrvn();
  const { routeName } = useScreenStyles();
  const isFocused = useIsFocused();
  const { showPromoBanner, setShowPromoBanner, setHasPromoBanner } = useUi();

  const giftPayment = useGiftPaymentBanner();
  const membershipAlert = useMembershipAlertBanner(exp138);
  const promotion = usePromoBanners(placement);
  const content = giftPayment ?? membershipAlert ?? promotion;
  const body = content?.message ?? content?.promoContent;

  const contentId = body ? content?.id : undefined;
  const isRuledOut =
    (contentId === VOTE_BANNER && Boolean(yrvnVotes.votes?.length)) ||
    (contentId === BFF_BANNER && !account?.cycleActions?.bffMemberNoCycleResponse);

  // Screens behind the one in front keep their banners mounted. Only the banner in front may set these flags.
  useEffect(() => {
    if (!isFocused) return;
    if (contentId === undefined) setHasPromoBanner(false);
    else if (showPromoBanner || routeName === "join") setHasPromoBanner(true);
    if (isRuledOut) setShowPromoBanner(false);
  }, [isFocused, contentId, isRuledOut, showPromoBanner, routeName, setHasPromoBanner, setShowPromoBanner]);

  if (!content || !body || !showPromoBanner || isRuledOut) return null;
  return (
    <DismissableBanner
      style={content.bannerStyle}
      ctaText={content.cta}
      onCtaPress={content.action}
      onClose={() => setShowPromoBanner(false)}
      bottom={bottom}
    >
      {body}
    </DismissableBanner>
  );
};

/** The one message at a screen's bottom edge: about the member's standing, else an offer of the club. */
export const PromoBanner = (props: PromoBannerProps) => (
  <VariantLoader experimentId={138}>
    <Variant>{({ variant }) => <BannerHost {...props} exp138={variant} />}</Variant>
  </VariantLoader>
);
