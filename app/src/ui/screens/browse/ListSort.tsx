/*
 * Shows a button that opens a modal with the sort keys. A choice goes two ways: to
 * `SortFilterContext`, which the grids read, and to local state, which only supplies the button's
 * text.
 */
import { useContext, useState } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { sortKeys } from "@/services/catalogue/sortAndFilter";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H3, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const SortGlyph = () => (
  <Svg
    width={18}
    height={18}
    viewBox="0 0 57 57.8"
    fill="none"
    stroke={ColorPalette.gray2}
    strokeWidth={5}
    strokeLinecap="round"
  >
    <Path d="M10.9 3V54.5M3 46.9L10.9 54.7M18.7 46.9L10.8 54.7M26.5 11H54M26.5 23.5H46M26.5 36.1H41" />
  </Svg>
);

/** The sort control of a section's header. It doesn't show a sort order that another control has set. */
export const ListSort = () => {
  const { updateSortedBy } = useContext(SortFilterContext);
  // Starts empty on each mount, even if the context already holds a sort order.
  const [chosen, setChosen] = useState("");
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the modal's own ways of closing and by `choose`, so the modal can close without a
  // choice being made.
  const close = () => setIsOpen(false);
  // Takes effect at once: the key is kept for the button, passed to the context, and the modal
  // closes without a further confirmation.
  const choose = (key: string) => {
    setChosen(key);
    updateSortedBy(key);
    close();
  };
  // The key stands beside the glyph only after a choice, and "RDVN" leaves the glyph alone as if
  // nothing were chosen.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Sort by"
        hitSlop={12}
        onPress={() => setIsOpen(true)}
        style={styles.button}
      >
        {chosen && chosen !== "RDVN" ? <P1>{chosen}</P1> : null}
        <SortGlyph />
      </Pressable>
      <PageModal title="Sort by" visible={isOpen} closeAction={close} onRequestClose={close}>
        <ScrollView>
          {sortKeys.map((key) => (
            <Pressable key={key} accessibilityRole="button" onPress={() => choose(key)} style={styles.option}>
              <H3>{key}</H3>
            </Pressable>
          ))}
        </ScrollView>
      </PageModal>
    </>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 24 },
  option: { paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
});
