/*
 * Puts the referral page together from the hero image, the invitation card, the offer details, the
 * friend list and the explanation. `ReferAFriend` records the visit and renders the page, and
 * `forMember` stands between it and `Referral`, which needs an account. A running offer changes
 * the copy and the background, while the order history tells the invitation whether there is a
 * recent box.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useKeyboardHeight } from "@/platform/keyboard";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectOrderHistory } from "@/store/slices/accountHistory";
import { selectCurrentCycle } from "@/store/slices/store";
import type { Account } from "@/types";
import { forMember } from "@/ui/components/entry/forMember";
import { Refer } from "@/ui/components/referral/Refer";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useTopWhenReopened } from "@/ui/containers/frames/useTopWhenReopened";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Card } from "@/ui/elements/shared/Card";
import { HeaderAndSubheader } from "@/ui/elements/text/HeaderAndSubheader";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { HIW } from "./HIW";
import { Invitees } from "./Invitees";
import { RafSkipRenewalOfferDetails } from "./RafSkipRenewalOfferDetails";

const hero = { uri: `${settings.staticAssetHost}RAF/RAF_rebrand_hero.png` };
/**
 * Extra room under the content while the keyboard is open, so the lower part can be scrolled clear
 * of it.
 */
const keyboardSpace = 300;

/** Whether the member has a box of the last twelve months, which the invitation can show to a friend. */
const useHasRecentBox = () => {
  const history = useAppSelector(selectOrderHistory);
  const current = useAppSelector(selectCurrentCycle)?.id;
  // History ids are turned into numbers before they are compared. With a current id of 120, an id
  // of 108 counts and 107 doesn't. The check for undefined gives false until a current cycle is
  // there.
  return current !== undefined && history.some(([cycleId]) => Number(cycleId) >= current - 12);
};

const Referral = ({ account }: { account: Account }) => {
  const { showRafSkipRenewalOfferFeature101: isOfferOn, rafContent } = useAppFeature101();
  const hasRecentBox = useHasRecentBox();
  const atTopAgain = useTopWhenReopened();
  // A yes or no is enough, since the padding is fixed and doesn't follow the keyboard's height.
  const hasKeyboard = useKeyboardHeight() > 0;

  // The fallback wording lives here, so `rafContent` is needed only while the offer runs.
  const copy = isOfferOn
    ? rafContent.RAF_MEMBER_PAGE.referralBlock
    : {
        hed: "Refer new readers, earn more books.",
        dek: "Know someone who’d love RDVN? Pass along your link and earn a book credit for every friend who joins with your referral.",
      };

  // The offer details need no condition here, because that component renders nothing when the
  // offer is off.
  return (
    <ScrollViewWithAnimatedPosition
      {...atTopAgain}
      contentContainerStyle={{ paddingBottom: hasKeyboard ? keyboardSpace : 0 }}
    >
      <View style={isOfferOn && look.offer}>
        <CachedImage source={hero} style={look.hero} resizeMode="cover" />
        <Card noShadow top={-80}>
          <View style={look.card}>
            <HeaderAndSubheader {...copy} size="h1" bottom={24} custom={look.copy} />
            <Refer
              account={account}
              hasRecentBox={hasRecentBox}
              location="rafPage"
              left={40}
              right={40}
              inputToButtonPadding={16}
            />
          </View>
        </Card>
        <RafSkipRenewalOfferDetails customStyle={look.details} />
      </View>
      <Invitees />
      <HIW />
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * Wrapped once, outside any component. Wrapping during a render would create a new component type
 * each time, and React would remount the page and lose its state.
 */
const ReferralPage = forMember(Referral);

export const ReferAFriend = () => {
  // The empty list ties the record to mounting, and the effect sits outside `ReferralPage`, so it
  // doesn't depend on an account.
  useEffect(() => {
    void analyticsService.trackScreenView("ReferAFriend");
  }, []);
  return <ReferralPage />;
};

const look = StyleSheet.create({
  offer: { backgroundColor: ColorPalette.primary5 },
  hero: { width: "100%", height: 350 },
  card: { paddingVertical: 32 },
  copy: { paddingHorizontal: 20 },
  details: { marginHorizontal: 20, marginBottom: 32 },
});
