import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  listenLanding: { title: "Listen", params: { darkMode: true, showMenu: true } },
  audiobooks: { title: "Your audiobooks" },
  podcasts: { title: "Podcasts", params: { showTitleOnScroll: true } },
  podcastsDetails: {
    title: "Podcast episode",
    params: { showTitleOnScroll: true, backPath: "listenLanding" },
  },
};

/** One stack under two route names: a tab, and a screen of the root stack. */
export const ListenStack = () => <ScreenStack navigator="ListenStack" screens={screens} />;
