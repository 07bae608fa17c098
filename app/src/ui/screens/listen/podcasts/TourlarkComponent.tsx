/*
 * Draws Tourlark's list as one scrolling page. `useEpisodeList(true)` fixes the podcast, the head
 * gets the list object with its search and loading state, and the rows follow whatever episodes
 * that object holds at the moment. They are mapped as children of the scroll view, so the rows for
 * the whole list are created together, each with its own provider.
 */
import { StyleSheet, View } from "react-native";
import { SinglePodcastProvider } from "@/providers/PodcastsLibraryProvider";
import { forMember } from "@/ui/components/entry/forMember";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { PageStatusBar } from "@/ui/elements/navigation/PageStatusBar";
import { EpisodeListHead } from "./EpisodeListHead";
import { TRLKCard } from "./TRLKCard";
import { useEpisodeList } from "./useEpisodeList";

/** Tourlark's episodes on a page of their own, beside the Listen tab. */
export const TourlarkComponent = forMember(() => {
  const list = useEpisodeList(true);
  return (
    <DynamicHeaderScrollView pageTitle="Tourlark" customStyles={styles.page}>
      <PageStatusBar />
      <EpisodeListHead isTRLK list={list} />
      {list.episodes.map((episode) => (
        <View key={episode.podEpId} style={styles.row}>
          <SinglePodcastProvider id={episode.podEpId}>
            <TRLKCard podcast={episode} />
          </SinglePodcastProvider>
        </View>
      ))}
    </DynamicHeaderScrollView>
  );
});

const styles = StyleSheet.create({ page: { paddingTop: 0 }, row: { paddingHorizontal: 20 } });
