import { StyleSheet, View } from "react-native";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { capitalizeAll } from "@/services/capitalize";
import { getBadgeData } from "@/services/challenge/namedBadges";
import type { ChallengeBadge, ReadingChallengeStats } from "@/types";
import { BookRatingCards } from "@/ui/components/reading_challenge/BookRatingCards";
import { RatingIcons } from "@/ui/components/reading_challenge/RatingIcons";
import { BadgeCompletedModal2025 } from "@/ui/components/reading_challenge/rc2025/BadgeCompletedModal2025";
import { CongratsModalTier2025 } from "@/ui/components/reading_challenge/rc2025/CongratsModalTier2025";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { P1 } from "@/ui/elements/text";
import { BadgeLineItem } from "./BadgeLineItem";
import { CountedBooks, SectionRow, ShelfPage } from "./BadgePage";

/** The page of a badge of 2025: what it asks for, the books that count, and those that still can. */
export const BadgeDetails2025 = () => {
  const { badgeName = "" } = useRouteParams("badgeDetails2025");
  const { canJoin } = useAccount();
  const { readingChallenge } = useReadingChallenge2024();
  const badge = getBadgeData(readingChallenge, badgeName, 2025);
  const { current, goal, completed, pdpList, rcEligibleList } = badge?.readingChallengeStats ?? {};
  return (
    <>
      <ShelfPage>
        {badge && <BadgeBlock badge={badge} />}
        <SectionRow headingLevel={1} current={current} goal={goal}>
          {`Your 2025 ${capitalizeAll(badgeName)} reads`}
        </SectionRow>
        {canJoin && (
          <StatusMessage custom={styles.notice}>
            Only Readvane members can earn prizes for reading books.
          </StatusMessage>
        )}
        {!canJoin && !pdpList?.length && <P1 top={16}>You haven’t rated any books yet.</P1>}
        {!canJoin && <CountedBooks pdpList={pdpList} />}
        {!canJoin && !completed && <StillToRate badgeName={badgeName} rcEligibleList={rcEligibleList} />}
      </ShelfPage>
      <BadgeCompletedModal2025 />
      <CongratsModalTier2025 />
    </>
  );
};

/** Draws nothing while the club's record of the badge lacks one of these fields. */
const BadgeBlock = ({ badge }: { badge: ChallengeBadge }) => {
  const { account, canJoin } = useAccount();
  const { bookType, isSubsidiary, completed, designMetaData } = badge.readingChallengeStats;
  const { colorBg, progressText } = designMetaData ?? {};
  if (!bookType || isSubsidiary == null || completed == null || !colorBg || !progressText) return null;
  return (
    <BadgeLineItem
      badgeData={badge}
      tagColor={colorBg}
      bookType={account?.countryCode === "CA" ? undefined : bookType}
      {...{ canJoin, completed, progressText }}
    />
  );
};

type StillToRateProps = Pick<ReadingChallengeStats, "rcEligibleList"> & { badgeName: string };

const StillToRate = ({ badgeName, rcEligibleList }: StillToRateProps) => {
  const { bookshelf } = useReadingChallenge2024();
  const toRate = rcEligibleList?.filter((book) => !book.countedTowardProgress) ?? [];
  const open = toRate.map(({ pdpId }) => String(pdpId));
  const task = badgeName === "Hot Taker" ? "rate and review" : "rate";
  return (
    <>
      <SectionRow>{`Books to ${task} (${open.length})`}</SectionRow>
      <View style={styles.toRate}>
        {open.length === 0 ? (
          <View style={styles.nothing}>
            <P1 center>Watch this space. Books you can rate will appear here.</P1>
            <RatingIcons isCentered />
          </View>
        ) : (
          <View style={styles.edgeToEdge}>
            <BookRatingCards
              books={bookshelf.filter(({ pdpId }) => open.includes(String(pdpId)))}
              containerBadgeName={badgeName}
            />
          </View>
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  notice: { marginTop: 16 },
  toRate: { marginTop: 16 },
  nothing: { gap: 16 },
  edgeToEdge: { marginHorizontal: -20 },
});
