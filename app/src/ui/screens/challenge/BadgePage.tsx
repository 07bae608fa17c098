import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { ReadingChallengeStats } from "@/types";
import { BookImageGrid } from "@/ui/components/reading_challenge/BookImageGrid";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { ProgressCounter } from "@/ui/elements/shared/progress/ProgressCounter";
import { H5, Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The scrolling frame of a bookshelf page. */
export const ShelfPage = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary>
    <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={styles.page}>
      {children}
    </ScrollViewWithAnimatedPosition>
  </ErrorBoundary>
);

interface HeaderProps extends Pick<ReadingChallengeStats, "current" | "goal"> {
  children: string;
  headingLevel?: 1 | 2;
}

/** The title of a section, with the progress at its end where there is one. */
export const SectionRow = ({ children, headingLevel = 2, current, goal }: HeaderProps) => (
  <View style={styles.row}>
    <H5 headingLevel={headingLevel} custom={styles.title}>
      {children}
    </H5>
    <ProgressCounter current={current} total={goal} />
  </View>
);

export const bookKinds: Record<string, string | undefined> = {
  audiobook: "Audiobooks",
  book: "Hardcover books",
  both: "Audio or Hardcover books",
};

/** Which books count for a badge. */
export const BookTypeTag = ({ bookType, color }: { bookType: string; color: string }) => (
  <View style={[styles.tag, { backgroundColor: color }]}>
    <Label3>{bookKinds[bookType] ?? ""}</Label3>
  </View>
);

/** The text for the member's progress with a badge. */
export const progressCopy = (
  { progressText }: NonNullable<ReadingChallengeStats["designMetaData"]>,
  canJoin: boolean,
  completed?: boolean,
) => progressText?.[canJoin ? "empty" : completed ? "completed" : "inProgress"];

/** The books that a badge has counted, each leading to its page. */
export const CountedBooks = ({ pdpList }: Pick<ReadingChallengeStats, "pdpList">) => {
  const { navigate } = useAppNavigation();
  return (
    <BookImageGrid
      isLink
      pdpList={pdpList}
      action={({ bookType, pdpId, title }) =>
        navigate(bookType === "audiobook" ? "audioPdp" : "pdp", { itemId: pdpId, pageTitle: title })
      }
    />
  );
};

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 80 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    marginTop: 32,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  title: { flexShrink: 1 },
  tag: { alignSelf: "flex-start", paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4 },
});
