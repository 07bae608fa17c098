/*
 * Lays out the challenge page in its 2024 form: a scrolling column of sections with two modals and
 * a promo banner beside it. The sections receive little more than canJoin, and the page itself
 * reads the challenge record just to find out whether there are past years to link to. An error
 * boundary encloses the whole page.
 */
import { View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { BooksToRate } from "@/ui/components/reading_challenge/BooksToRate";
import { ChallengeLinks } from "@/ui/components/reading_challenge/ChallengeLinks";
import { RatedBooksSection } from "@/ui/components/reading_challenge/RatedBooksSection";
import { BadgeCompletedModal } from "@/ui/components/reading_challenge/rc2024/BadgeCompletedModal";
import { BadgesSection } from "@/ui/components/reading_challenge/rc2024/BadgesSection";
import { CongratsModalTier } from "@/ui/components/reading_challenge/rc2024/CongratsModalTier";
import { SubheaderSection } from "@/ui/components/reading_challenge/rc2024/SubheaderSection";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useScrollRequests } from "@/ui/containers/frames/useScrollRequests";
import { Divider } from "@/ui/elements/shared/Divider";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { hasPastRCStats } from "./PastVictories";

export const ReadingChallenge2024 = () => {
  const { canJoin } = useAccount();
  // The ref goes to the scroll view as customRef, which ties scroll requests to this page's
  // column; without it they would have nothing to move.
  const page = useScrollRequests();
  // Needed for the links at the bottom, which are left out while canJoin is true. A record with
  // 2024 alone gives no past victories; one with 2023 and 2024 does.
  const { readingChallenge } = useReadingChallenge2024();
  return (
    <ErrorBoundary>
      <View style={{ flex: 1 }}>
        <ScrollViewWithAnimatedPosition customRef={page}>
          <SubheaderSection canJoin={canJoin} />
          <BooksToRate canJoin={canJoin} />
          <BadgesSection canJoin={canJoin} />
          <Divider top={12} paddingTop={0} bottom={32} />
          <RatedBooksSection canJoin={canJoin} />
          {!canJoin && (
            <ChallengeLinks hasPastVictories={hasPastRCStats(readingChallenge)} booksNotRead="booksNotRead" />
          )}
        </ScrollViewWithAnimatedPosition>
        <BadgeCompletedModal />
        <CongratsModalTier />
        <PromoBanner />
      </View>
    </ErrorBoundary>
  );
};
