import { StyleSheet, View } from "react-native";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { getBadgeData } from "@/services/challenge/namedBadges";
import type { ReadingChallengeStats } from "@/types";
import { Badge } from "@/ui/components/reading_challenge/rc2024/Badge";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { H4Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BookTypeTag, bookKinds, CountedBooks, progressCopy, SectionRow, ShelfPage } from "./BadgePage";

const badgeSize = 100;

const tagColor = ({ bookType, isSubsidiary }: ReadingChallengeStats) => {
  if (bookType === "audiobook") return ColorPalette.rcAudiobooksPrimary;
  if (bookType === "book") return ColorPalette.rcHardcoverPrimary;
  return isSubsidiary === false ? ColorPalette.rcBookBossPrimary : ColorPalette.rcBothGenresPrimary;
};

/** The page of a badge of 2024. */
export const BadgeDetails = () => {
  const { badgeName = "" } = useRouteParams("badgeDetails");
  const { canJoin } = useAccount();
  const { readingChallenge } = useReadingChallenge2024();
  const stats = getBadgeData(readingChallenge, badgeName, 2024)?.readingChallengeStats;
  const { current, goal, completed, bookType, pdpList, designMetaData = {} } = stats ?? {};
  return (
    <ShelfPage>
      <View style={styles.top}>
        {stats && (
          <View style={styles.badge}>
            <Badge
              readingChallengeStats={stats}
              width={badgeSize}
              height={badgeSize}
              showBadgeText={false}
              isLocked={canJoin}
            />
          </View>
        )}
        <View style={styles.words}>
          <H4Alt headingLevel={1}>{badgeName}</H4Alt>
          {stats && bookType && bookKinds[bookType] && (
            <BookTypeTag bookType={bookType} color={tagColor(stats)} />
          )}
          <P2Alt custom={styles.copy}>{progressCopy(designMetaData, canJoin, completed)}</P2Alt>
        </View>
      </View>
      <SectionRow current={current} goal={goal}>{`Your 2024 ${badgeName} reads`}</SectionRow>
      {canJoin ? (
        <StatusMessage custom={styles.notice}>
          {"Only Readvane subscribers can earn\n prizes for reading books!"}
        </StatusMessage>
      ) : (
        <CountedBooks pdpList={pdpList} />
      )}
    </ShelfPage>
  );
};

const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "center", gap: 16 },
  badge: { width: badgeSize },
  words: { flex: 1, gap: 8 },
  copy: { color: ColorPalette.gray5 },
  notice: { marginTop: 16 },
});
