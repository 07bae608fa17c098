/*
 * Lays out the challenge page in its 2025 form: a scrolling column of sections, with sheets and a
 * prize banner placed outside the column so that they don't scroll away with it. canJoin goes from
 * the account to the sections. The navigation state decides whether the sheets are mounted, and
 * the banner hook decides whether there is a banner and what it says and does.
 */
import { useNavigationState } from "@react-navigation/native";
import { View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { BooksToRate } from "@/ui/components/reading_challenge/BooksToRate";
import { RatedBooksSection } from "@/ui/components/reading_challenge/RatedBooksSection";
import { BadgeCompletedModal2025 } from "@/ui/components/reading_challenge/rc2025/BadgeCompletedModal2025";
import { BadgesSection2025 } from "@/ui/components/reading_challenge/rc2025/BadgesSection2025";
import { CongratsModalTier2025 } from "@/ui/components/reading_challenge/rc2025/CongratsModalTier2025";
import { RCBottomLinksBlock } from "@/ui/components/reading_challenge/rc2025/RCBottomLinksBlock";
import { SubheaderSection2025 } from "@/ui/components/reading_challenge/rc2025/SubheaderSection2025";
import { useClaimRCPrizeBanner } from "@/ui/components/reading_challenge/rc2025/useClaimRCPrizeBanner";
import { DismissableBanner } from "@/ui/containers/banners/DismissableBanner";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useScrollRequests } from "@/ui/containers/frames/useScrollRequests";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

export const ReadingChallenge2025 = () => {
  const { canJoin } = useAccount();
  const page = useScrollRequests();
  // An empty result means no banner. Otherwise it brings the style, the message, the button text
  // and the action together, so the page needs no knowledge of tiers or prizes.
  const banner = useClaimRCPrizeBanner();
  // The page of a badge draws the same two sheets: each would open twice.
  const isUnderBadgePage = useNavigationState(({ routes }) =>
    routes.some(({ name }) => name === "badgeDetails2025"),
  );
  // The whole list of routes was searched, not just the top one: with challenge below and
  // badgeDetails2025 above, the sheets are unmounted here, also while a further page covers the
  // badge. They return once that route leaves the list.
  return (
    <ErrorBoundary>
      <View style={{ flex: 1 }}>
        <ScrollViewWithAnimatedPosition customRef={page}>
          <SubheaderSection2025 canJoin={canJoin} />
          <BooksToRate canJoin={canJoin} />
          <BadgesSection2025 canJoin={canJoin} />
          <RatedBooksSection canJoin={canJoin} />
          <RCBottomLinksBlock canJoin={canJoin} />
        </ScrollViewWithAnimatedPosition>
        {!isUnderBadgePage && (
          <>
            <BadgeCompletedModal2025 />
            <CongratsModalTier2025 />
          </>
        )}
        {banner && (
          <DismissableBanner
            style={banner.bannerStyle}
            ctaText={banner.cta}
            onCtaPress={banner.action}
            bottom={10}
          >
            {banner.message}
          </DismissableBanner>
        )}
      </View>
    </ErrorBoundary>
  );
};
