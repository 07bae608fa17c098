/*
 * Takes the podcast from the route, names the page after it and draws its episodes.
 * `useEpisodeList` decides between the whole list and the search results, and the head shares that
 * same object, so typing there changes the rows here. Each row has its own provider, through which
 * its parts find the player status by id.
 */
import { useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { SinglePodcastProvider } from "@/providers/PodcastsLibraryProvider";
import { forMember } from "@/ui/components/entry/forMember";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { EpisodeListHead } from "./EpisodeListHead";
import { PodcastCard } from "./PodcastCard";
import { useEpisodeList } from "./useEpisodeList";

/** The episodes of one podcast, which the club lists for its members. */
export const PodcastsListenScreen = forMember(() => {
  const { navigation } = useAppNavigation();
  // A missing or unknown type counts as the other podcast, not as TRLK.
  const isTRLK = useRouteParams("podcasts").podcastType === "TRLK";
  // A layout effect sets the title before the screen is painted, so the former title doesn't
  // flash.
  useLayoutEffect(() => {
    navigation.setOptions({ title: isTRLK ? "Tourlark" : "Readlark" });
  }, [navigation, isTRLK]);
  // The key resets the search when the page changes to the other podcast.
  return <EpisodeList key={String(isTRLK)} isTRLK={isTRLK} />;
});

const EpisodeList = ({ isTRLK }: { isTRLK: boolean }) => {
  const list = useEpisodeList(isTRLK);
  // The error boundary stands outside the provider, so an error while either renders costs one row
  // and not the list.
  return (
    <ListWithAnimatedPosition
      showDividerOnScroll
      header={<EpisodeListHead isTRLK={isTRLK} list={list} />}
      data={list.episodes}
      keyExtractor={({ podEpId }) => podEpId}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <ErrorBoundary forComponent>
            <SinglePodcastProvider id={item.podEpId}>
              <PodcastCard podcast={item} />
            </SinglePodcastProvider>
          </ErrorBoundary>
        </View>
      )}
      contentContainerStyle={styles.page}
    />
  );
};

const styles = StyleSheet.create({ row: { paddingHorizontal: 20 }, page: { paddingBottom: 100 } });
