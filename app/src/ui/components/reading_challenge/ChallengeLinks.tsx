/*
 * Draws one or two link rows that lead to screens of the bookshelf. The row for past victories
 * appears only when there are any, while the one for unread books is always there and opens the
 * screen that the caller names. Both rows share `LinkRow`, which logs the press and then
 * navigates.
 */
import { StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H5Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * These are names of screens inside "BookshelfStack", so a value added here needs a screen there.
 */
type Page = "pastVictories" | "booksNotRead" | "booksNotRead2025";

interface Props {
  hasPastVictories: boolean;
  booksNotRead: Page;
}

/** The rows at the foot of the challenge page. */
export const ChallengeLinks = ({ hasPastVictories, booksNotRead }: Props) => (
  <PageSection top={0} bottom={80}>
    {hasPastVictories && (
      <LinkRow
        isFirst
        title="Your past victories"
        event="Clicked_RC_Your_Past_Victories"
        page="pastVictories"
      />
    )}
    <LinkRow
      isFirst={!hasPastVictories}
      title="Books you haven’t read"
      event="Clicked_RC_Books_You_Havent_Read"
      page={booksNotRead}
    />
  </PageSection>
);

interface RowProps {
  title: string;
  event: string;
  page: Page;
  /**
   * Each row draws its bottom line, and the first one also the top line. Just one row may set
   * this, or the line between the two would be doubled.
   */
  isFirst: boolean;
}

const LinkRow = ({ title, event, page, isFirst }: RowProps) => {
  const { navigate } = useAppNavigation();
  const open = () => {
    logEvent(event);
    // The target is nested: the stack is named first, and `screen` picks the page in it.
    navigate("BookshelfStack", { screen: page });
  };
  return (
    <PressableLink activeOpacity={0.98} onPress={open} style={[styles.row, isFirst && styles.first]}>
      <H5Alt custom={styles.title}>{title}</H5Alt>
      <ArrowForward />
    </PressableLink>
  );
};

/**
 * `flexShrink` lets a long title wrap instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: ColorPalette.gray2,
  },
  first: { borderTopWidth: 1 },
  title: { flexShrink: 1 },
});
