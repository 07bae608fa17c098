import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { getRatedByBookRating } from "@/services/challenge/ratedBooks";
import type { BookshelfReview } from "@/types";
import { BookImageGrid } from "@/ui/components/reading_challenge/BookImageGrid";
import { BookshelfEmpty } from "@/ui/elements/icons/BookshelfEmpty";
import { Link } from "@/ui/elements/navigation/Link";
import { H2, P1 } from "@/ui/elements/text";
import { ShelfPage } from "./BadgePage";

interface Copy {
  intro: string;
  headline?: string;
  nothing: string;
}

const copy2024: Copy = {
  intro:
    "These are books you’ve purchased and marked as “I didn’t read this.” You can rate these books at any time!",
  headline: "Imagine books you haven’t read here.",
  nothing: "You haven’t marked any books as “I didn’t read this” yet. If you do, they’ll appear here.",
};

const copy2025: Copy = {
  intro:
    "This is a lost and found for books you purchased but marked as “I didn’t read this.” You can read and rate them anytime.",
  nothing:
    "You haven’t marked any books as “I didn’t read this” yet. If you do, guess what? They’ll show up here.",
};

export const BooksNotRead = () => <NotRead copy={copy2024} />;
export const BooksNotRead2025 = () => <NotRead copy={copy2025} />;

/** The books that a member has marked as not read, each ready to be rated after all. */
const NotRead = ({ copy }: { copy: Copy }) => {
  const { bookshelf, setActiveBook, setRateStep } = useReadingChallenge2024();
  const books = getRatedByBookRating(bookshelf, "didn't read");

  const rate = (book: BookshelfReview) => {
    const { pdpId, pdpTitle, bookType } = book;
    void logEvent("Clicked_RC_BooksNotRead_Jacket", { pdpId, pdpTitle, bookType });
    setActiveBook(book);
    setRateStep("rate");
  };

  return (
    <ShelfPage>
      {books.length > 0 ? (
        <>
          <P1 center>{copy.intro}</P1>
          <BookImageGrid pdpList={books} action={rate} />
        </>
      ) : (
        <Nothing {...copy} />
      )}
    </ShelfPage>
  );
};

const Nothing = ({ headline, nothing }: Copy) => {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.empty}>
      {headline && (
        <>
          <BookshelfEmpty size={80} />
          <H2 center headingLevel={2}>
            {headline}
          </H2>
        </>
      )}
      <P1 center>{nothing}</P1>
      <Link
        size={16}
        custom={styles.link}
        logClickData={{ eventName: "Clicked - back to challenge" }}
        onPress={() => navigate("BookshelfStack", { screen: "challenge" })}
      >
        Back to challenge
      </Link>
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { alignItems: "center", gap: 16 },
  link: { textAlign: "center" },
});
