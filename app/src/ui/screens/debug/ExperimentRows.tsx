/*
 * Lists the experiments from their context in a table, where a row can be opened to type another
 * variant. Edit opens the row with its current variant as text, and Close parses that text and
 * hands the number to the context. The row then shows what the context returns for the experiment,
 * so no second copy of the variants is kept here.
 */
import { useContext, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { ExperimentsContext } from "@/providers/ExperimentsProvider";
import { Link } from "@/ui/elements/navigation/Link";
import { H5, Label2, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

/** The server's experiments with this member's variants, each of which can be forced for the run. */
export const ExperimentRows = () => {
  const experiments = useContext(ExperimentsContext);
  // One row at most is open, and its text is stored with its id. Opening another row replaces
  // both, so text that was not closed is lost without being applied.
  const [open, setOpen] = useState<{ id: number; text: string }>();
  // Without a context value nothing is drawn, not even the heading. The hooks have already run by
  // then, which keeps their order the same on each render.
  if (!experiments) return null;

  const close = ({ id, text }: { id: number; text: string }) => {
    // Reads the leading digits: "2" and "2b" both give 2. An emptied field gives NaN, and then the
    // row closes with its variant unchanged. A typed 0 is a number and does get applied.
    const variant = Number.parseInt(text, 10);
    if (!Number.isNaN(variant)) experiments.setVariant(id, variant);
    setOpen(undefined);
  };

  return (
    <>
      <H5 top={24} bottom={12}>
        Experiments
      </H5>
      <View style={styles.row}>
        <Label2 custom={styles.cell}>ID</Label2>
        <Label2 custom={styles.cell}>Variant</Label2>
        <Label2 custom={styles.action}>Edit</Label2>
      </View>
      {experiments.experimentsList.map(({ id }, i) => {
        // A missing variant shows as "0", the same as variant 0. It is made text because it also
        // serves as the placeholder and the first content of the input.
        const variant = String(experiments.getExperimentById(id).variant || 0);
        const isOpen = open?.id === id;
        // The same link opens and closes the row. On closing it passes the whole open state, so
        // the id and the text belong together. Even indexes are shaded, starting with the first
        // row.
        return (
          <View key={id} style={[styles.row, i % 2 === 0 && styles.shaded]}>
            <P2Alt custom={styles.cell}>{id}</P2Alt>
            <View style={styles.cell}>
              {isOpen ? (
                <TextInput
                  accessibilityLabel={`exp-input-${id}`}
                  style={styles.input}
                  keyboardType="numeric"
                  placeholder={variant}
                  value={open.text}
                  onChangeText={(text) => setOpen({ id, text })}
                />
              ) : (
                <P2Alt>{variant}</P2Alt>
              )}
            </View>
            <Link
              type="inline"
              size={14}
              custom={styles.action}
              accessibilityLabel={`exp-edit-link-${id}`}
              onPress={() => (isOpen ? close(open) : setOpen({ id, text: variant }))}
            >
              {isOpen ? "Close" : "Edit"}
            </Link>
          </View>
        );
      })}
    </>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 46, flexDirection: "row", alignItems: "center", paddingHorizontal: 12 },
  shaded: { backgroundColor: ColorPalette.gray1 },
  cell: { flex: 1 },
  action: { width: 60, paddingVertical: 12, textAlign: "right" },
  input: {
    ...textStyles.inputs,
    width: 40,
    height: 32,
    textAlign: "center",
    backgroundColor: ColorPalette.white,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
  },
});
