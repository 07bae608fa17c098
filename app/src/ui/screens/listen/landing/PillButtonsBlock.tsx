/*
 * Lays out a pill for each of the two podcasts whose flag is set, the flags being the caller's to
 * decide; with both unset, the padded grid remains, empty.
 */
import { StyleSheet, View } from "react-native";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PillBlock } from "./PillBlock";

type PillButtonsBlockProps = { showListenTRLKFeature: boolean; showListenPodcastsFeature: boolean };

/** A button for each podcast, two in a row. */
export const PillButtonsBlock = ({
  showListenTRLKFeature,
  showListenPodcastsFeature,
}: PillButtonsBlockProps) => (
  <ErrorBoundary>
    <View style={styles.grid}>
      {showListenTRLKFeature && (
        <PillBlock copy="Tourlark" img="TRLK/TRLK_Cover_Small.png" podcastType="TRLK" />
      )}
      {showListenPodcastsFeature && (
        <PillBlock copy="Readlark" img="RDLK/RDLK_Cover_Small.png" podcastType="RDLK" />
      )}
    </View>
  </ErrorBoundary>
);

/**
 * The gap applies between pills in a row and, once they wrap, between the rows.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 12, padding: 20 },
});
