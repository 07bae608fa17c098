import { StyleSheet, Text } from "react-native";

/** Names a screen that shows no title of its own, for screen readers. */
export const HiddenTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" aria-level={1} style={styles.hidden}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  hidden: { position: "absolute", width: 1, height: 1, overflow: "hidden", opacity: 0.01 },
});
