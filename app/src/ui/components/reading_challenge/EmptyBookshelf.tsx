/*
 * Stands in for an empty list of rated books and offers one way out of it. The challenge's latest
 * year picks the set of copy, and that set turns the kind of member, the open tab and the current
 * filter into a heading, a subheading and perhaps a link. The link either widens the filter held
 * by the challenge provider or goes to the challenge page.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useUIContext } from "@/providers/UIProvider";
import { getLatestReadingChallengeYear } from "@/services/challenge/readingChallengeRules";
import type { BookshelfReview } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { HeaderAndSubheader } from "@/ui/elements/text/HeaderAndSubheader";
import { backToChallenge, EMPTY_BOOKSHELF_DATA, EMPTY_BOOKSHELF_DATA_2025 } from "./emptyBookshelfData";

type Props = {
  /** The books that are shown. */
  bookList?: BookshelfReview[];
  /** 0 for the books from boxes, 1 for those that the member has added. */
  currentTab?: number;
};

/** Shown instead of an empty list of rated books, with a link that leads to some. */
export const EmptyBookshelf = ({ bookList = [], currentTab = 0 }: Props) => {
  // The hooks come before the early return below, because React needs the same hooks in the same
  // order whether or not there are books.
  const { readingChallenge, filter, setFilter } = useReadingChallenge2024();
  const { setScrollToPosition } = useUIContext();
  const { navigate } = useAppNavigation();
  const isUser = useAccount()?.account?.policy?.type === "User";
  if (bookList.length > 0) return null;

  // Without a known year this is 0, which selects the older copy; 2025 and later years get the
  // newer one.
  const year = getLatestReadingChallengeYear(readingChallenge) ?? 0;
  const copyFor = year >= 2025 ? EMPTY_BOOKSHELF_DATA_2025 : EMPTY_BOOKSHELF_DATA;
  const { header, dek, linkCopy } = copyFor({ isUser, currentTab, filter });

  // With a filter such as "loved" and a link other than `backToChallenge`, a press only resets the
  // filter to "all". If the filter is "all" already, resetting it would change nothing, so the
  // press goes to the challenge page.
  const goOn = () => {
    if (linkCopy !== backToChallenge && filter !== "all") {
      setFilter("all");
      return;
    }
    setScrollToPosition(1);
    navigate("challenge");
  };
  return (
    <View style={styles.block}>
      <HeaderAndSubheader size="h2" hed={header} dek={dek} />
      {linkCopy && (
        <Link size={16} top={24} onPress={goOn}>
          {linkCopy}
        </Link>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: "center", paddingHorizontal: 20, paddingVertical: 40 },
});
