/*
 * Serves the landing page for listening and the audiobook and podcast pages as one stack. Every
 * component comes through `ownFile` from the listen area, which also feeds `TourlarkStack`.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const Listen = ownFile(async () => (await import("@/ui/screens/listen/area")).Listen);
const AudioBooksListenComponent = ownFile(
  async () => (await import("@/ui/screens/listen/area")).AudioBooksListenComponent,
);
const PodcastsListenScreen = ownFile(
  async () => (await import("@/ui/screens/listen/area")).PodcastsListenScreen,
);
const PodcastDetails = ownFile(async () => (await import("@/ui/screens/listen/area")).PodcastDetails);

/**
 * The details page has `listenLanding` as its `backPath`, not the `podcasts` list, so that key and
 * the param must change together. The route is `podcastsDetails`, though its component is
 * `PodcastDetails`.
 */
const screens: StackScreens<"ListenStack"> = {
  listenLanding: { component: Listen, title: "Listen", params: { darkMode: true, showMenu: true } },
  audiobooks: { component: AudioBooksListenComponent, title: "Your audiobooks" },
  podcasts: { component: PodcastsListenScreen, params: { showTitleOnScroll: true } },
  podcastsDetails: {
    component: PodcastDetails,
    params: { showTitleOnScroll: true, backPath: "listenLanding" },
  },
};

/** One stack under two route names: a tab, and a screen of the root stack. */
export const ListenStack = () => <ScreenStack navigator="ListenStack" screens={screens} />;
