/*
 * Shows one Tourlark episode to a signed-in member and the login form to anyone else. The outer
 * component reads the account, gets the episode from the params or by a fetch, and draws the
 * header. The inner one turns the loaded record into the page's content and sets up the provider
 * that the play button reads.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { SinglePodcastProvider } from "@/providers/PodcastsLibraryProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { PodcastLibraryItem } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { FootRoom } from "@/ui/containers/frames/FootRoom";
import { BackButton } from "@/ui/elements/navigation/BackButton";
import { BoxNav } from "@/ui/elements/navigation/BoxNav";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { EpisodeDescription } from "./EpisodeDescription";
import { EpisodeStatusBlock } from "./EpisodeStatusBlock";
import { PodcastPlayButton } from "./PodcastPlayButton";
import { useEpisode } from "./useEpisode";
import { usePlayEpisode } from "./usePlayEpisode";

/** An episode of Tourlark on a page of its own, beside the Listen tab. */
export const TourlarkDetails = () => {
  const isSignedIn = Boolean(useAccount().account?.id);
  const { connectionStatus } = useAppStatus();
  const { navigate } = useAppNavigation();
  const { height } = useWindowDimensions();
  // Stands before the login form's early return because React needs the same hooks in the same
  // order on every render. The second argument keeps the fetch unwanted for a visitor. After a
  // sign-in it turns true, and an episode known only by its number is then wanted.
  const episode = useEpisode(useRouteParams("trlkDetails"), isSignedIn);
  if (!isSignedIn) return <LoginForm />;
  // Undefined means that the episode is still awaited and shows the spinner, while null, from a
  // failed fetch, doesn't. The scroll area's limit follows the window: at a height of 800 it is
  // 800 - 180 = 620, and a resize or a turn of the device computes it again.
  return (
    <SafeAreaView edges={["top"]} style={styles.page}>
      <View style={styles.header}>
        <BackButton color={ColorPalette.black} onPress={() => navigate("virtualLanding")} />
        <BoxNav connectionStatus={connectionStatus} />
      </View>
      <ScrollView style={{ maxHeight: height - 180 }} contentContainerStyle={styles.content}>
        {episode && <Episode episode={episode} />}
        {episode === undefined && <Spinner size="large" top={80} />}
        <FootRoom />
      </ScrollView>
    </SafeAreaView>
  );
};

/**
 * Gets a loaded record, so nothing here has to handle a missing episode, and its hooks run only
 * while there is one to show.
 */
const Episode = ({ episode }: { episode: PodcastLibraryItem }) => {
  const { navigate } = useAppNavigation();
  const play = usePlayEpisode();
  const { podEpId, coverImg, title, pdp, description } = episode;
  const openBook = () => {
    // Narrows the optional book for the lines below. The link is drawn only if the book has a
    // title, so a press finds a book here.
    if (!pdp) return;
    void logEvent("clicked_pdp_from_edp", { podcast: "TRLK", pdpId: pdp.id });
    navigate("pdp", { itemId: pdp.id, pageTitle: pdp.title });
  };
  // The play button takes no id and finds its status through this provider. The press passes the
  // whole record, because `usePlayEpisode` merges it into the library before it plays.
  return (
    <SinglePodcastProvider id={podEpId}>
      <View style={styles.top}>
        <CachedImage source={{ uri: coverImg }} style={styles.cover} />
        <View style={styles.titles}>
          <H5 headingLevel={1} bottom={4}>
            {title}
          </H5>
          {pdp?.title ? (
            <Link size={14} onPress={openBook}>
              {pdp.title}
            </Link>
          ) : null}
        </View>
      </View>
      <View style={styles.row}>
        <EpisodeStatusBlock
          isPDScreen
          pubDate={episode.pubDate}
          fileLength={episode.fileLength}
          hasUserPlayed={episode.hasUserPlayed}
          isNewestEpisode={episode.isNewestEpisode}
        />
        <PodcastPlayButton buttonSize={48} handlePlayPodcastEpisode={() => play(episode)} />
      </View>
      <EpisodeDescription html={description} custom={styles.description} />
    </SinglePodcastProvider>
  );
};

/**
 * `flex: 1` on the titles gives them the width that the 96 point cover and the gap of 16 leave, so
 * a long title wraps beside the cover.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  header: {
    minHeight: 48,
    paddingHorizontal: 12,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  content: { paddingHorizontal: 20, paddingVertical: 12 },
  top: { flexDirection: "row", alignItems: "center", gap: 16 },
  cover: { width: 96, height: 96, borderRadius: 4 },
  titles: { flex: 1 },
  row: {
    marginVertical: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
  },
  description: { fontSize: 16, lineHeight: 24, color: ColorPalette.black },
});
