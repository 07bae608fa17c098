/*
 * Draws the search row: the input with a magnifying glass, a clear button or a hint at its end,
 * and at times "Cancel". It keeps no state of its own: the term and the focus come in as props,
 * and each event goes out through a callback, so the parent decides what follows from it. Flags
 * from the context choose the wording of the hint and the shape of the box.
 */
import { type Ref, useContext } from "react";
import { Pressable, StyleSheet, TextInput, View } from "react-native";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { FieldClearButton } from "@/ui/elements/form/FieldClearButton";
import { focusRing, keepFocus, noInnerRing } from "@/ui/elements/form/fieldFocus";
import { MagnifyingGlass } from "@/ui/elements/icons/MagnifyingGlass";
import { P1Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SearchFieldProps = {
  /**
   * Reaches the `TextInput` itself, which lets the parent focus and blur it.
   */
  ref: Ref<TextInput>;
  /**
   * Controls the input: if the parent ignores a change, the field goes back to this text.
   */
  term: string;
  top: number;
  isFocused: boolean;
  /**
   * Separate from `isFocused`, because `SearchForm` keeps the button after a blur while the term
   * is long enough to search.
   */
  showsCancel: boolean;
  onChange: (text: string) => void;
  /**
   * Can be called only while there is a term, as the hint takes the button's place otherwise.
   */
  onClear: () => void;
  onCancel: () => void;
  onFocus: () => void;
  onBlur: () => void;
};

export const SearchField = ({
  ref,
  term,
  top,
  isFocused,
  showsCancel,
  onChange,
  onClear,
  onCancel,
  onFocus,
  onBlur,
}: SearchFieldProps) => {
  const { showExp118, showAudioMerch, showHardcoverMerch } = useContext(MerchExp118Context);
  // Audiobooks win if both flags are set. The space belongs to the word, so that the hint has
  // single spaces with a format ("Search audiobooks by title") and without one ("Search by
  // title").
  const format = showAudioMerch ? "audiobooks " : showHardcoverMerch ? "hardcovers " : "";
  // Used twice: as the accessible name of the input and as the visible hint, which is hidden from
  // screen readers so that they don't read it again.
  const hint = `Search ${format}by title, author, or genre`;
  return (
    <View style={[styles.row, { marginTop: top }]}>
      <View style={[styles.box, showExp118 && styles.pill, isFocused && focusRing]}>
        <MagnifyingGlass />
        <TextInput
          ref={ref}
          autoFocus
          role="searchbox"
          accessibilityLabel={hint}
          value={term}
          onChangeText={onChange}
          onFocus={onFocus}
          onBlur={onBlur}
          returnKeyType="search"
          clearButtonMode="never"
          clearTextOnFocus={false}
          autoCorrect={false}
          style={[styles.text, noInnerRing]}
        />
        {term ? (
          <View {...keepFocus} style={styles.clear}>
            <FieldClearButton action={onClear} tabIndex={-1} />
          </View>
        ) : (
          // A browser would cut a placeholder in the middle of a word.
          <View aria-hidden style={styles.hint}>
            <P1Alt custom={styles.hintText} truncationOptions={{ numberOfLines: 1 }}>
              {hint}
            </P1Alt>
          </View>
        )}
      </View>
      {showsCancel && (
        <View {...keepFocus}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Cancel"
            // Without a term the button disappears as the field loses the focus, so Tab has to skip it.
            tabIndex={term ? 0 : -1}
            hitSlop={12}
            onPress={onCancel}
          >
            <P2Alt>Cancel</P2Alt>
          </Pressable>
        </View>
      )}
    </View>
  );
};

/**
 * `hint` lies over the input, and its `pointerEvents` lets a tap on the words reach the field
 * below. `minWidth: 0` lets the input shrink in a narrow row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 20, marginBottom: 16 },
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingLeft: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    borderRadius: 4,
  },
  pill: { borderRadius: 24 },
  text: {
    flex: 1,
    minWidth: 0,
    height: 46,
    paddingLeft: 8,
    paddingRight: 16,
    fontFamily: "FoldGrotesquePro-Regular",
    fontSize: 16,
    color: ColorPalette.black,
  } as object,
  // Aligned with the text that is typed.
  hint: { position: "absolute", left: 40, right: 16, pointerEvents: "none" },
  hintText: { color: ColorPalette.gray5 },
  clear: { width: 48, height: 48 },
});
