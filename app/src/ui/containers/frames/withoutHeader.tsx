import type { ComponentType } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";

/** The same page for a stack that draws no header: it starts below the status bar. */
export const withoutHeader =
  <Props extends object>(Page: ComponentType<Props>) =>
  (props: Props) => (
    <SafeAreaView edges={["top"]} style={styles.page}>
      <Page {...props} />
    </SafeAreaView>
  );

const styles = StyleSheet.create({ page: { flex: 1 } });
