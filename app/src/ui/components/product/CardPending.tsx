/*
 * Stands in for a selection card during loading, with a jacket placeholder above the skeleton of
 * the actions. Both blocks are exported on their own, so that a screen can use either without the
 * `Card` around them.
 */
import { StyleSheet, View } from "react-native";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { Card } from "@/ui/elements/shared/Card";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { PdActionsSkeleton } from "./actions/PdActionsSkeleton";

/**
 * The padding of 24 above and 30 below is added to the placeholder's own height, so the block
 * grows with `size`.
 */
export const BookJacketBlockSkeleton = ({ size = JacketSizes.Small }: { size?: JacketSize }) => (
  <View style={styles.jacketBlock}>
    <HardcoverPlaceholder size={size} />
  </View>
);

export const TitleBlockSkeleton = () => (
  <PageSection top={20} bottom={32} isCentered>
    <PdActionsSkeleton />
  </PageSection>
);

/** A placeholder for a selection that is still loading. */
export const CardPending = ({ index }: { index: number }) => (
  <Card key={`BNB:${index}- pending`}>
    <BookJacketBlockSkeleton size={JacketSizes.Small} />
    <TitleBlockSkeleton />
  </Card>
);

const styles = StyleSheet.create({
  jacketBlock: {
    alignItems: "center",
    paddingTop: 24,
    paddingBottom: 30,
    backgroundColor: ColorPalette.gray1,
  },
});
