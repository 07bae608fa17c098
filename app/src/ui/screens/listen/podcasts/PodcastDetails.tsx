/*
 * Shows one episode, at once if the route params hold its record, otherwise after a fetch by its
 * number. While it loads and after a failure the page keeps its frame and the link to all
 * episodes, and leaves out the book link, the status, the play button and the description. The
 * provider around the page gives the play button the player status for this episode's id, and a
 * press goes through `usePlayEpisode`.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { SinglePodcastProvider } from "@/providers/PodcastsLibraryProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import { Link } from "@/ui/elements/navigation/Link";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";
import { H4, H5Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { EpisodeCover } from "./EpisodeCover";
import { EpisodeStatusBlock } from "./EpisodeStatusBlock";
import { FoldedDescription } from "./FoldedDescription";
import { PodcastPlayButton } from "./PodcastPlayButton";
import { podcastTypeOf, useEpisode } from "./useEpisode";
import { usePlayEpisode } from "./usePlayEpisode";

/** The page of one episode. */
export const PodcastDetails = () => {
  const { navigate } = useAppNavigation();
  const params = useRouteParams("podcastsDetails");
  const episode = useEpisode(params);
  const play = usePlayEpisode();
  // A failed fetch gives null, which also falls back to the params, so the cover and "See all
  // episodes" still fit the podcast that the link named.
  const podcastType = podcastTypeOf(episode, params);
  const pdp = episode?.pdp;
  useFloatingAppHeader({ title: episode?.title ?? "", backPath: "listenLanding" });

  const openBook = () => {
    // Narrows the type for the lines below. The link that calls this is drawn only for a book with
    // a title.
    if (!pdp) return;
    void logEvent("clicked_pdp_from_edp", { podcast: podcastType, pdpId: pdp.id });
    navigate("pdp", { itemId: pdp.id, pageTitle: pdp.title });
  };
  const openAll = () => {
    // The book's id is undefined here while the episode loads, after a failed fetch and for an
    // episode without a book.
    void logEvent("clicked_see_all_episodes_from_edp", { podcast: podcastType, pdpId: pdp?.id });
    // The target is nested: the tab navigator opens `listen`, which opens `podcasts` with the
    // type. `as const` keeps the screen name a literal type instead of a plain string.
    const inTab = { screen: "podcasts", params: { podcastType } } as const;
    navigate("MainTabNavigator", { screen: "listen", params: inTab });
  };

  // The key on the description mounts it afresh when the page gets another episode, so nothing it
  // remembers of the last one carries over.
  return (
    <SinglePodcastProvider id={episode?.podEpId ?? ""}>
      <ScrollViewWithAnimatedPosition style={styles.page} contentContainerStyle={styles.bottom}>
        <EpisodeCover uri={episode?.coverImg} isTRLK={podcastType === "TRLK"} />
        <View style={styles.content}>
          <H4 headingLevel={1}>{episode?.title}</H4>
          {pdp?.title ? (
            <Link size={14} top={8} onPress={openBook}>
              {pdp.title}
            </Link>
          ) : null}
          {episode && (
            <>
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
              <FoldedDescription key={episode.podEpId} html={episode.description} />
            </>
          )}
          <PressableLink onPress={openAll} style={styles.all}>
            <H5Alt custom={styles.link}>See all episodes</H5Alt>
            <ArrowForward size={20} color="primary5" />
          </PressableLink>
        </View>
      </ScrollViewWithAnimatedPosition>
    </SinglePodcastProvider>
  );
};

/**
 * `alignSelf: "stretch"` on the row overrides the content's `flex-start`, so the status and the
 * play button sit at opposite edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  bottom: { paddingBottom: 80 },
  content: { padding: 20, alignItems: "flex-start" },
  row: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    marginTop: 12,
    marginBottom: 16,
  },
  all: { minHeight: 44, marginTop: 16, flexDirection: "row", alignItems: "center", gap: 8 },
  link: { color: ColorPalette.primary5 },
});
