import { useDeferredValue, useEffect, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Pdp } from "@/types";
import { BrowseBlocks } from "./BrowseBlocks";
import { SearchField } from "./SearchField";
import { SearchOutcome } from "./SearchOutcome";
import { shortestTerm, useSearch } from "./useSearch";

export type SearchFormProps = {
  /** "forRate" looks for titles alone, without ways to browse. */
  searchType?: "forRate";
  noAutoFocus?: boolean;
  /** Leaves out the titles that have an audiobook. */
  noAudiobooks?: boolean;
  /** Takes a chosen title in place of opening its page. */
  searchResultAction?: (thumbnail: Pdp) => void;
  closeAction?: () => void;
  /** Called when the field gains or loses the focus and when results arrive, with the ids of the books found. */
  onFocusAction?: (state: "inFocus" | "blurred" | undefined, pdpIds: number[]) => void;
  top?: number;
};

/** A search for titles and genres. While the term is short, it offers ways to browse. */
export const SearchForm = ({
  searchType,
  noAutoFocus = false,
  noAudiobooks = false,
  searchResultAction,
  closeAction,
  onFocusAction,
  top,
}: SearchFormProps) => {
  const input = useRef<TextInput>(null);
  // The newest values for event handlers: several events can come before the next render.
  const field = useRef({ term: "", isFocused: false });
  const [term, setTerm] = useState("");
  const [isFocused, setIsFocused] = useState(false);
  // Deferred, so that rendering the results doesn't delay typing.
  const shownTerm = useDeferredValue(term);
  const { results, isReady, follow, forget } = useSearch(({ pdp }) =>
    onFocusAction?.(field.current.isFocused ? "inFocus" : undefined, pdp),
  );

  const isForRate = searchType === "forRate";
  const focusesLater = !isForRate && !noAutoFocus;
  useEffect(() => {
    if (!focusesLater) return;
    const timer = setTimeout(() => input.current?.focus(), 1000);
    return () => clearTimeout(timer);
  }, [focusesLater]);

  const write = (text: string) => {
    field.current.term = text;
    setTerm(text);
    follow(text);
  };
  const moveFocus = (isIn: boolean) => {
    field.current.isFocused = isIn;
    setIsFocused(isIn);
  };
  const cancel = () => {
    moveFocus(false);
    write("");
    forget();
    input.current?.blur();
  };

  const isSearching = shownTerm.length >= shortestTerm;
  return (
    <View style={styles.form}>
      <SearchField
        ref={input}
        term={term}
        top={top || 24}
        isFocused={isFocused}
        showsCancel={isFocused || term.length >= shortestTerm}
        onChange={(text) => field.current.isFocused && write(text)}
        onClear={() => write("")}
        onCancel={cancel}
        onFocus={() => {
          moveFocus(true);
          onFocusAction?.("inFocus", results.pdp);
        }}
        onBlur={() => {
          moveFocus(false);
          void logEvent("searched_for", { searchTerm: field.current.term });
          // After "Cancel" `results` still holds those of the last render.
          onFocusAction?.("blurred", field.current.term ? results.pdp : []);
        }}
      />
      {isSearching && (
        <SearchOutcome
          results={results}
          isReady={isReady}
          showsGenres={!isForRate}
          noAudiobooks={noAudiobooks}
          action={searchResultAction}
          closeAction={closeAction}
        />
      )}
      {!isForRate && (
        // Hidden, not unmounted: otherwise they would be rendered from scratch after each search.
        <View style={[styles.form, isSearching && styles.hidden]}>
          <BrowseBlocks />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { flex: 1 },
  hidden: { display: "none" },
});
