/*
 * Centres a message for an empty result, with a link to the filters if the caller gives it
 * something to do.
 */
import { StyleSheet, View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { H5 } from "@/ui/elements/text";

/**
 * `DetailHeader` passes no callback and gets the message alone.
 */
export const NothingFound = ({ onEditFilters }: { onEditFilters?: () => void }) => (
  <View style={styles.message}>
    <H5 center>Drats, we can’t find that.</H5>
    {onEditFilters && (
      <Link type="inline" size={16} onPress={onEditFilters}>
        Edit filters
      </Link>
    )}
  </View>
);

const styles = StyleSheet.create({
  message: { alignItems: "center", gap: 12, paddingVertical: 40, paddingHorizontal: 20 },
});
