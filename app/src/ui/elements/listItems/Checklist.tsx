import { StyleSheet, View } from "react-native";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1Alt } from "@/ui/elements/text";

type ChecklistProps = { data?: string[] | null; top?: number; bottom?: number };

/** Short rules, each with a check mark. They come from the club: while the list is empty, its response is pending. */
export const Checklist = ({ data, top = 0, bottom = 0 }: ChecklistProps) =>
  data?.length ? (
    <View style={[styles.list, { marginTop: top, marginBottom: bottom }]}>
      {data.map((text, place) => (
        <View key={place} style={styles.row}>
          <Checkmark />
          <P1Alt custom={styles.text}>{text}</P1Alt>
        </View>
      ))}
    </View>
  ) : (
    <View style={styles.loading}>
      <Spinner size="medium" />
    </View>
  );

const styles = StyleSheet.create({
  list: { maxWidth: "100%", gap: 12 },
  row: { flexDirection: "row", gap: 8 },
  // No `flex: 1`: in a centred list, which is as wide as its content, phones would give the text no width.
  text: { flexShrink: 1 },
  loading: { height: 50, paddingBottom: 10, justifyContent: "center" },
});
