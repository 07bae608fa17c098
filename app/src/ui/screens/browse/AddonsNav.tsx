/*
 * Provides the bar above the catalogue and the search pill inside it. The bar is either a pair of
 * tabs or a search link, depending on whether there are audiobooks. Tabs and labels follow the
 * format filter in `MerchExp118Context`, and the tabs write to it. Route parameters can also set
 * that filter, but each `params` object is applied at most once.
 */
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { AUDIOBOOKS } from "@/services/catalogue/sortAndFilter";
import { useFollow } from "@/services/useFollow";
import { MagnifyingGlass } from "@/ui/elements/icons/MagnifyingGlass";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { Tabs } from "@/ui/elements/navigation/Tabs";
import { useIsFramesNote } from "@/ui/elements/shared/modals/useIsModalParam";
import { P1, P2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useHasAudiobooks } from "./useHasAudiobooks";

type AddonsParams = { fromEmptyState?: boolean };

/**
 * Returns the press handler instead of running it. As a hook it must be called on each render,
 * which the links below do right in their `onPress` property.
 */
const useOpenSearch = () => {
  const { navigate } = useAppNavigation();
  return () => {
    logEvent("clicked_search_or_browse", {});
    navigate("searchBrowse");
  };
};

const AudiobookMemberNav = () => {
  // An empty set means hardcovers, so the first tab clears the filter instead of naming a format.
  // The event is named after the tab to change to: while audiobooks are filtered, it is
  // `pressed_hardcovers_tab`.
  const { merchType, filteredByAudiobooks, updateFilteredBy } = useContext(MerchExp118Context);
  return (
    <Tabs
      activeTab={merchType === "audiobooks" ? 1 : 0}
      action={(tab) => updateFilteredBy(new Set(tab === 1 ? [AUDIOBOOKS] : []))}
      tabs={[{ title: "Hardcovers" }, { title: "Audiobooks" }]}
      logClickData={{ eventName: `pressed_${filteredByAudiobooks ? "hardcovers" : "audiobooks"}_tab` }}
    />
  );
};

const NonAudiobookNav = () => (
  <PressableLink onPress={useOpenSearch()} style={[styles.search, styles.bar]}>
    <MagnifyingGlass />
    <P1>Search or browse</P1>
  </PressableLink>
);

export const AudiobookMemberNavSearch = () => {
  const { merchType } = useContext(MerchExp118Context);
  return (
    <PressableLink onPress={useOpenSearch()} style={[styles.search, styles.pill]}>
      <MagnifyingGlass />
      <P2 custom={{ color: ColorPalette.gray5 }}>{`Search and browse ${merchType}`}</P2>
    </PressableLink>
  );
};

/** Route parameters that were applied already. When the bar mounts again, they must not set the filter once more. */
const followed = new WeakSet<object>();

/** Switches the catalogue between hardcovers and audiobooks. Where there are no audiobooks, it links to the search. */
export const AddonsNav = () => {
  const { updateFilteredBy } = useContext(MerchExp118Context);
  // Reading the context directly gives `undefined` outside a screen, where `useRoute` would throw.
  const params = useContext(NavigationRouteContext)?.params as AddonsParams | undefined;
  const isFramesNote = useIsFramesNote(params);
  // Each navigation to the catalogue brings a new `params` object.
  useFollow([params], () => {
    // Asked before the return below, so it also runs for parameters that were applied already.
    const isNote = isFramesNote();
    // Objects are compared by identity, so equal parameters in a new object count as a new
    // navigation. The check for `params` is needed because a `WeakSet` accepts no `undefined`.
    if (!params || followed.has(params)) return;
    // Marked before the condition, so parameters that come with a note are used up too and can't
    // set the filter later.
    followed.add(params);
    if (params.fromEmptyState && !isNote) updateFilteredBy(new Set([AUDIOBOOKS]));
  });
  return useHasAudiobooks() ? <AudiobookMemberNav /> : <NonAudiobookNav />;
};

const styles = StyleSheet.create({
  search: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 48 },
  bar: {
    justifyContent: "center",
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: ColorPalette.gray2,
  },
  pill: {
    marginTop: 24,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    borderRadius: 24,
  },
});
