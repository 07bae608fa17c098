/*
 * Lists the challenges of former years as accordions, newest first, below a heading that depends
 * on the latest year. The latest year in the record is the reference point: it is left out of the
 * list, it picks the copy, and the year directly before it is the one that may start open.
 * hasPastRCStats applies the same filter, so a link to this page can be offered exactly when the
 * list would have an entry.
 */
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { getLatestReadingChallengeYear } from "@/services/challenge/readingChallengeRules";
import type { ReadingChallenge } from "@/types";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ExpanderBlock } from "@/ui/elements/shared/ExpanderBlock";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BadgesBlockForPastChallenge2025 } from "./BadgesBlockForPastChallenge2025";
import { BadgesBlockForPastChallenges } from "./BadgesBlockForPastChallenges";
import { useClaimableTiers } from "./useClaimableTiers";

/**
 * Shown while the latest year is before 2025, and also when the record is empty, because the
 * latest year then counts as 0.
 */
const beforeCopy = {
  hed: "Past Victories",
  dek: "Simply read and rate your books to earn badges. Get through the final challenge and you’ll earn bragging rights (and a fun prize).",
};
const copy2025 = {
  hed: "Us? Competitive?",
  dek: "Read and rate your books to earn badges. Conquer the final challenge for a prize—and one year of bragging rights.",
};

/** Every year but the latest, newest first. */
const pastYears = (challenge: ReadingChallenge) => {
  // The latest year is taken from the record and not from the calendar, so a new year's challenge
  // becomes past when a later one appears in the data.
  const latest = getLatestReadingChallengeYear(challenge);
  // Object keys are strings, so they become numbers before the comparison with latest. Keys 2022
  // to 2025 give [2024, 2023, 2022].
  return Object.keys(challenge)
    .map(Number)
    .filter((year) => year !== latest)
    .sort((a, b) => b - a);
};

export const hasPastRCStats = (challenge: ReadingChallenge) => pastYears(challenge).length > 0;

/** The challenges of former years, with the prizes that still wait. */
export const PastVictories = () => {
  const { readingChallenge, isLoading } = useReadingChallenge2024();
  if (isLoading) return <Spinner size="medium" top={32} />;
  // With 0 as the fallback, the comparisons below still work on numbers when there is no year.
  const latest = getLatestReadingChallengeYear(readingChallenge) ?? 0;
  return (
    <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={styles.page}>
      <HeaderAndSubheader size="h3" {...(latest >= 2025 ? copy2025 : beforeCopy)} custom={styles.header} />
      <View style={styles.list}>
        {pastYears(readingChallenge).map((year) => (
          <PastYear key={year} year={year} isLast={latest - year === 1} />
        ))}
      </View>
    </ScrollViewWithAnimatedPosition>
  );
};

/** Last year opens by itself when a prize waits in it. */
const PastYear = ({ year, isLast }: { year: number; isLast: boolean }) => {
  // This counts the tiers of the given year that can be claimed. It runs for older years as well,
  // although a prize there does not open them.
  const hasPrize = useClaimableTiers(year).length > 0;
  // The 2024 challenge already uses the block named after 2025; 2023 and earlier use the other
  // one.
  const Badges = year >= 2024 ? BadgesBlockForPastChallenge2025 : BadgesBlockForPastChallenges;
  return (
    <View style={styles.year}>
      <ExpanderBlock
        title={`${year} accomplishments`}
        content={<Badges year={year} />}
        startExpanded={isLast && hasPrize}
        logClickData={`Clicked_RC_${year}_Accordion`}
      />
    </View>
  );
};

/**
 * Shared by the list and its entries: the list draws the top line and each year its own bottom
 * line, so neighbours never show a double border.
 */
const line = { borderColor: ColorPalette.gray2 };

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 80 },
  header: { flexGrow: 0, marginTop: 32, marginBottom: 32 },
  list: { ...line, borderTopWidth: 1 },
  year: { ...line, borderBottomWidth: 1, paddingVertical: 16 },
});
