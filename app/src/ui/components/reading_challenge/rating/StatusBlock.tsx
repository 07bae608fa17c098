/*
 * Explains what rating the active book means for the challenge. The provider's book, badges and
 * step are bundled into one situation, from which the shared status functions derive a type and a
 * list of badges. The type picks the heading or the reason for not counting, and the caller draws
 * the badges through a render function.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import type { ChallengeBadge } from "@/types";
import { Label2, P2AltEm } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import {
  badgesOfStatus,
  type ChallengeYear,
  getChallengeStatusType,
  getReviewStatusType,
  isRated,
} from "./challengeStatus";

type StatusBlockProps = {
  year: ChallengeYear;
  /** Overrides the block's own styles. */
  custom?: StyleProp<ViewStyle>;
  /**
   * Called only when there is at least one badge, so it needs no case for an empty list.
   */
  children: (badges: ChallengeBadge[]) => ReactNode;
};

const QualifiesBlock = ({ children }: { children: string }) => (
  <Label2 center bottom={12} custom={styles.text}>
    {children}
  </Label2>
);

const DoesNotQualifyBlock = ({ children }: { children: string }) => (
  <P2AltEm center custom={styles.text}>
    {children}
  </P2AltEm>
);

/** Whether the active book counts for the challenge, and which badges its rating helps to earn. */
export const StatusBlock = ({ year, custom, children }: StatusBlockProps) => {
  const { activeBook, bookChallengeStats, rateStep } = useReadingChallenge2024();
  const situation = { activeBook, bookChallengeStats, rateStep };
  const type = getChallengeStatusType(year, situation);
  // Describes the step in the form, whereas the type below the situation describes the book. The
  // headings need both, but the reasons and the badges appear in any step.
  const reviewStatus = getReviewStatusType(rateStep);
  // Empty for the three types that have a reason below, so a reason and badges don't appear
  // together.
  const badges = badgesOfStatus(year, situation);
  // Types without an entry show no reason. The year is cut from the cut-off date: "2024-01-01"
  // would give "before 2024".
  const reasons: Partial<Record<typeof type, string>> = {
    isAby: "Books added by you do not qualify for the reading challenge.",
    shipmentOutOfDate: `Books purchased before ${year.after.slice(0, 4)} do not qualify for the reading challenge.`,
    doesNotQualify: year.doesNotQualify,
  };
  return (
    <View style={[styles.block, reviewStatus === "reviewing" && styles.panel, custom]}>
      {reviewStatus && type === "qualifiesForRC" && !isRated(activeBook) && (
        <QualifiesBlock>REVIEW TO EARN:</QualifiesBlock>
      )}
      {reviewStatus && type === "special" && <QualifiesBlock>WRITE A REVIEW TO EARN:</QualifiesBlock>}
      {reasons[type] && <DoesNotQualifyBlock>{reasons[type]}</DoesNotQualifyBlock>}
      {badges.length > 0 && children(badges)}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingHorizontal: 20 },
  panel: { marginTop: 20, paddingTop: 20, backgroundColor: ColorPalette.gray1 },
  text: { color: ColorPalette.gray5 },
});
