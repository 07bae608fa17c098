/*
 * Places the shared book details above the purchase actions and the block for a linked audiobook,
 * all fed from the same product. It keeps no state and leaves it to each part to decide what to
 * show.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { Pdp } from "@/types";
import { HardcoverLinkedAudiobookBlock } from "@/ui/components/audio-books/HardcoverLinkedAudiobookBlock";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { BookDetails } from "./BookDetails";

type PdpBookDetailsProps = {
  pdp: Pdp;
  /**
   * Goes to the actions only, as does `accessibilityLabel`.
   */
  origin?: string;
  accessibilityLabel?: string;
  custom?: StyleProp<ViewStyle>;
};

export const PdpBookDetails = ({
  pdp,
  origin,
  accessibilityLabel = "Make my Rdvn",
  custom,
}: PdpBookDetailsProps) => (
  <View style={[styles.section, custom]}>
    <BookDetails pdp={pdp} isPdp />
    <PdActions pdp={pdp} origin={origin} accessibilityLabel={accessibilityLabel} isPdp top={16} />
    <HardcoverLinkedAudiobookBlock pdp={pdp} />
  </View>
);

const styles = StyleSheet.create({ section: { alignItems: "center", paddingHorizontal: 20 } });
