/*
 * Lists the `yrvn-finalists` category with the promo banner after it, both inside one
 * ErrorBoundary, so that an error while drawing either is met at this page.
 */
import { StyleSheet, View } from "react-native";
import { MultiCategoryView } from "@/ui/components/product/MultiCategoryView";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The finalists of every year. */
export const YrvnFinalists = () => (
  <ErrorBoundary>
    <View style={look.page}>
      <MultiCategoryView categoryUrl="yrvn-finalists" noViewAll bottom={40} />
      <PromoBanner />
    </View>
  </ErrorBoundary>
);

const look = StyleSheet.create({ page: { flex: 1, backgroundColor: ColorPalette.white } });
