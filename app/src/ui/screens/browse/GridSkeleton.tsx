/*
 * Lays out one row of three stacked, medium-sized skeletons, labelled "Loading" for screen
 * readers. The error boundary keeps a failure while drawing them from reaching the screen around
 * it.
 */
import { StyleSheet, View } from "react-native";
import { ListBlockSkeleton } from "@/ui/components/product/ListBlockSkeleton";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

/** The placeholder for a grid whose books are still loading. */
export const GridSkeleton = () => (
  <ErrorBoundary>
    <View accessibilityLabel="Loading" style={styles.row}>
      {["left", "middle", "right"].map((place) => (
        <View key={place} style={styles.cell}>
          <ListBlockSkeleton stacked size={JacketSizes.Medium} />
        </View>
      ))}
    </View>
  </ErrorBoundary>
);

/**
 * Three cells of 33.33% add up to 99.99%, so they stay within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", marginTop: 16 },
  cell: { width: "33.33%", alignItems: "center" },
});
