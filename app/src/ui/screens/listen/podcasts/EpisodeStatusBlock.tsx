/*
 * Builds the line of date, length and listening status for an episode. The progress comes from
 * useSinglePodcast and not from a prop, so it depends on where the block is rendered.
 * returnCurrentStatus picks at most one status in a fixed order, and shownDate shortens the date;
 * both can be used without the block.
 */
import type { ComponentType } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import { useSinglePodcast } from "@/providers/PodcastsLibraryProvider";
import { setTimeDisplay } from "@/services/audio/audioFormat";
import type { ListeningProgress } from "@/types";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { H6Alt, P3, P4, type TextElementProps } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface CurrentStatus {
  hasUserPlayed: boolean;
  isNewestEpisode: boolean;
  progress: Partial<ListeningProgress>;
  /**
   * Styles "In progress" as well as "Played".
   */
  customForPlayed?: TextStyle;
  customForNew?: TextStyle;
}

/**
 * Length and status each bring their own dot in front, so leaving one out leaves no dot at the
 * end.
 */
const Dot = () => <H6Alt custom={styles.grey}>{" • "}</H6Alt>;

/** "In progress", "Played" or "New"; null for any other episode. */
export const returnCurrentStatus = ({
  hasUserPlayed,
  isNewestEpisode,
  progress,
  customForPlayed = smallTexts.played,
  customForNew = smallTexts.new,
}: CurrentStatus) => {
  // Tested first, so an episode that was played and is now being heard again reads "In progress".
  if (progress.status === "inProgress") {
    return (
      <View style={styles.row}>
        <Dot />
        <P3 custom={[styles.grey, customForPlayed]}>In progress</P3>
      </View>
    );
  }
  // Comes before the test for "New", so the newest episode loses that tag once played.
  if (hasUserPlayed) {
    return (
      <View style={styles.row}>
        <Dot />
        <P3 custom={[styles.grey, customForPlayed]}>Played</P3>
        <Checkmark size={12} left={4} color="gray5" />
      </View>
    );
  }
  if (!isNewestEpisode) return null;
  return (
    <View style={styles.row}>
      <Dot />
      <View style={styles.tag}>
        <P3 custom={[styles.new, customForNew]}>New</P3>
      </View>
    </View>
  );
};

/** Leaves the year out of a date such as "June 3, 2025" if it is the current one. */
export const shownDate = (given?: string | null) => {
  // In 2025, "June 3, 2025" has its comma at 6 and becomes "June 3". A missing date becomes an
  // empty string and is returned as such.
  const pubDate = given ?? "";
  const comma = pubDate.indexOf(",");
  const year = pubDate.slice(comma + 1).trim();
  // The test for a comma is needed: without one the index is -1, the whole of "2025" would pass as
  // the year, and the cut would leave "202".
  return comma >= 0 && year === String(new Date().getFullYear()) ? pubDate.slice(0, comma) : pubDate;
};

interface EpisodeStatusBlockProps {
  pubDate?: string | null;
  /** Seconds. */
  fileLength?: number;
  hasUserPlayed?: boolean;
  /**
   * A number serves as a flag: 0 means that it isn't the newest.
   */
  isNewestEpisode?: number | boolean;
  /** Uses the larger sizes of the episode's own page. */
  isPDScreen?: boolean;
  showProgress?: boolean;
  StatusFont?: ComponentType<TextElementProps>;
}

/** When an episode appeared, how long it is, and how far the member got. */
export const EpisodeStatusBlock = ({
  pubDate,
  fileLength,
  hasUserPlayed,
  isNewestEpisode,
  isPDScreen = false,
  showProgress = true,
  StatusFont = P4,
}: EpisodeStatusBlockProps) => {
  // Without progress the empty object has no status, and the two flags alone decide.
  const progress = useSinglePodcast()?.progress ?? {};
  const sizes = isPDScreen ? largeTexts : smallTexts;
  // A length of 0 leaves its part out. The ternary ends in null because `fileLength &&` would
  // yield a bare 0, which React Native can't draw outside a text.
  return (
    <View style={styles.row}>
      <StatusFont custom={styles.grey}>{shownDate(pubDate)}</StatusFont>
      {fileLength ? (
        <>
          <Dot />
          <StatusFont custom={styles.grey}>{setTimeDisplay(fileLength, "hrmim")}</StatusFont>
        </>
      ) : null}
      {showProgress &&
        returnCurrentStatus({
          hasUserPlayed: Boolean(hasUserPlayed),
          isNewestEpisode: Boolean(isNewestEpisode),
          progress,
          customForPlayed: sizes.played,
          customForNew: sizes.new,
        })}
    </View>
  );
};

/**
 * Read as defaults by returnCurrentStatus when it is called, by which time the module has loaded,
 * so they can stand below it.
 */
const smallTexts = {
  played: { fontSize: 12, lineHeight: 16 },
  new: { fontSize: 8, lineHeight: 12, letterSpacing: 0.8 },
};
const largeTexts = {
  played: { fontSize: 14, lineHeight: 22 },
  new: { fontSize: 12, lineHeight: 14, letterSpacing: 1 },
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", flexShrink: 1 },
  grey: { color: ColorPalette.gray5 },
  tag: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 2,
    backgroundColor: ColorPalette.primary5,
  },
  new: { color: ColorPalette.white, fontFamily: "FoldGrotesquePro-Medium", textTransform: "uppercase" },
});
