/*
 * Stacks the finalists as wide pictures, for the finalists' page and the winner's page alike. One
 * flag sets the background and the heading, and is passed on to each item, where it decides the
 * name of the click event.
 */
import { StyleSheet, View } from "react-native";
import type { YrvnFinalist } from "@/types";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FinalistsSpotlightItem } from "./FinalistsSpotlightItem";

type FinalistsSpotlightBlockProps = {
  yrvnFinalists: YrvnFinalist[];
  /** Whether this is the winner's page, on which the finalists have a heading. */
  forWinner: boolean;
};

/** The finalists one under the other. */
export const FinalistsSpotlightBlock = ({ yrvnFinalists, forWinner }: FinalistsSpotlightBlockProps) => (
  <View style={[look.block, { backgroundColor: forWinner ? ColorPalette.white : ColorPalette.offWhite1 }]}>
    {forWinner && (
      <View style={look.heading}>
        <H2 center headingLevel={2}>
          Best of the best.
        </H2>
        <P1 center>Here are the 2024 finalists.</P1>
      </View>
    )}
    {yrvnFinalists.map((finalist, position) => (
      <FinalistsSpotlightItem
        key={finalist.pdp?.id ?? position}
        yrvnFinalists={finalist}
        forWinner={forWinner}
      />
    ))}
  </View>
);

/**
 * The gap separates the heading from the items as well as the items from each other. A finalist
 * without a book renders nothing and so takes no gap.
 */
const look = StyleSheet.create({ block: { gap: 24, padding: 20 }, heading: { gap: 8 } });
