/*
 * Shows a product's informers as a grid of icons in the shared text section, passing no body text.
 * A missing, null or empty list leaves out the whole section, heading included.
 */
import { StyleSheet, View } from "react-native";
import type { PdpInformer } from "@/types";
import { DetailPageBlurb, type SectionBorder } from "./DetailPageBlurb";
import { ReadiconGrid } from "./ReadiconGrid";

type InformersProps = { informers?: PdpInformer[] | null; border?: SectionBorder };

export const Informers = ({ informers, border }: InformersProps) =>
  informers?.length ? (
    <View style={styles.block}>
      <DetailPageBlurb
        hed="Good to know"
        border={border}
        ReadiconGrid={<ReadiconGrid readicon={informers} custom={styles.grid} />}
      />
    </View>
  ) : null;

const styles = StyleSheet.create({ block: { width: "100%" }, grid: { marginTop: 16 } });
