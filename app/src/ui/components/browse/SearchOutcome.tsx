/*
 * Shows what a search has led to: a spinner, a message that nothing was found, or a list of titles
 * with the genres below them. Results come first: if there are some, they show even while another
 * search is under way. Titles and genres are passed on as bare ids and names to the components
 * that render them.
 */
import { StyleSheet, View } from "react-native";
import type { Pdp, SearchResults } from "@/types";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { GenreResult } from "./GenreResult";
import { TitleResult } from "./TitleResult";

type SearchOutcomeProps = {
  results: SearchResults;
  /** No search is under way. */
  isReady: boolean;
  showsGenres: boolean;
  noAudiobooks: boolean;
  /**
   * Passed on to each `TitleResult`, not called here.
   */
  action?: (thumbnail: Pdp) => void;
  closeAction?: () => void;
};

export const SearchOutcome = ({
  results,
  isReady,
  showsGenres,
  noAudiobooks,
  action,
  closeAction,
}: SearchOutcomeProps) => {
  // Drops empty entries, so that the lengths below count real results and no two rows share a key
  // such as "null".
  const titles = results.pdp.filter(Boolean);
  const genres = results.genre.filter(Boolean);

  if (titles.length === 0 && genres.length === 0) {
    // Without this the message would appear before the first answer has come.
    if (!isReady) return <Spinner size="large" top={40} />;
    return (
      <HeaderAndSubheader
        size="h4"
        hed="Drats, we can't find that."
        dek="Check your spelling, just in case!"
        top={40}
        custom={styles.nothing}
      />
    );
  }
  return (
    <ListWithAnimatedPosition
      data={titles}
      keyExtractor={String}
      renderItem={({ item }) => (
        <TitleResult pdpId={item} noAudiobooks={noAudiobooks} action={action} closeAction={closeAction} />
      )}
      footer={
        showsGenres && genres.length > 0 ? (
          <View style={styles.genres}>
            <GenreResult names={genres} closeAction={closeAction} />
          </View>
        ) : null
      }
      initialNumToRender={8}
      windowSize={5}
      showDividerOnScroll
      contentContainerStyle={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  nothing: { flexGrow: 0, paddingHorizontal: 20, paddingBottom: 32 },
  list: { paddingHorizontal: 20, paddingBottom: 80 },
  genres: { paddingTop: 24 },
});
