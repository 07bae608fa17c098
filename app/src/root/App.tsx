/*
 * Builds the root of the app: a stack of providers around the navigator, plus the effects that
 * last as long as the app is mounted. `layers` lists the providers as functions from children to
 * an element, and `App` folds that list from its end, so that the first entry encloses the rest.
 * The place in the list therefore decides which contexts a provider can read, and what is
 * unmounted when an outer one stops drawing its children.
 */
import { type ComponentType, type ReactNode, useEffect } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { Navigator } from "@/navigation/Navigator";
import { openLink } from "@/navigation/openLink";
import { lifecycle } from "@/platform/lifecycle";
import { pageHistory } from "@/platform/pageHistory";
import { AccountProvider } from "@/providers/AccountProvider";
import { AllBooksProvider } from "@/providers/AllBooksProvider";
import { AppFeature101Provider } from "@/providers/AppFeature101Provider";
import { AppSettingsProvider } from "@/providers/AppSettingsProvider";
import { AppStatusProvider } from "@/providers/AppStatusProvider";
import { AppVersionContext } from "@/providers/AppVersionContext";
import { AudiobooksProvider } from "@/providers/AudiobooksProvider";
import { BoxProvider } from "@/providers/BoxProvider";
import { DataLoader } from "@/providers/DataLoader";
import { DebugMenuProvider } from "@/providers/DebugMenuProvider";
import { ExperimentsProvider } from "@/providers/ExperimentsProvider";
import { MerchExp118Provider } from "@/providers/MerchExp118Provider";
import { NotificationsProvider } from "@/providers/NotificationsProvider";
import { PlayerContextProvider } from "@/providers/PlayerContextProvider";
import { PodcastProvider } from "@/providers/PodcastProvider";
import { PodcastsLibraryProvider } from "@/providers/PodcastsLibraryProvider";
import { closeAudio } from "@/providers/player/player";
import { ReadingChallenge2024Provider } from "@/providers/ReadingChallenge2024Provider";
import { RegionProvider } from "@/providers/RegionProvider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { SheetTurnsProvider } from "@/providers/SheetTurnsProvider";
import { SortFilterProvider } from "@/providers/SortFilterProvider";
import { UIProvider } from "@/providers/UIProvider";
import { UnskipProvider } from "@/providers/UnskipProvider";
import { YrvnProvider } from "@/providers/YrvnProvider";
import { FontsGate } from "@/root/FontsGate";
import { followDevice } from "@/services/clubReads";
import { store } from "@/store";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { OutsidePressRoot } from "@/ui/elements/shared/OutsidePressRoot";

/**
 * A plain function, not a component: `App` calls it while rendering, so React sees the provider it
 * returns and not the layer itself.
 */
type Layer = (children: ReactNode) => ReactNode;

/**
 * Turns a component and its fixed properties into a layer: `layer(Provider, { store })` gives a
 * function that encloses its children in `<Provider store={store}>`. The cast is there because
 * TypeScript can't prove that `Props` without `children`, joined with `children`, is `Props`
 * again.
 */
const layer =
  <Props extends { children?: ReactNode }>(
    Component: ComponentType<Props>,
    props?: Omit<Props, "children">,
  ): Layer =>
  (children) => <Component {...({ ...props, children } as Props)} />;

/**
 * Outermost first: each provider reads only those before it. `DataLoader` unmounts those after it whenever it shows
 * something else than the app. A new provider goes to the end, unless an older one reads it.
 */
const layers = (version: string): Layer[] => [
  layer(OutsidePressRoot),
  layer(ErrorBoundary),
  layer(SheetTurnsProvider),
  layer(DebugMenuProvider),
  layer(Provider, { store }),
  (children) => <AppVersionContext value={version}>{children}</AppVersionContext>,
  layer(AppSettingsProvider),
  layer(AccountProvider),
  layer(BoxProvider),
  layer(RequestQueueProvider),
  // Without `initialMetrics` the first view would stay empty until the phone has measured its safe area.
  layer(SafeAreaProvider, { initialMetrics: initialWindowMetrics }),
  layer(SortFilterProvider),
  layer(AppStatusProvider),
  layer(PlayerContextProvider),
  layer(ReadingChallenge2024Provider),
  layer(AudiobooksProvider),
  layer(PodcastsLibraryProvider),
  layer(RegionProvider),
  layer(AppFeature101Provider),
  layer(DataLoader),
  layer(FontsGate),
  layer(ExperimentsProvider),
  layer(AllBooksProvider),
  layer(PodcastProvider),
  layer(MerchExp118Provider),
  layer(UnskipProvider),
  layer(UIProvider),
  layer(YrvnProvider),
  layer(NotificationsProvider),
];

export const App = ({ version }: { version: string }) => {
  // Does nothing on mounting: the inner function is the cleanup, which closes the audio when `App`
  // unmounts. `void` drops the call's result, as a cleanup returns nothing.
  useEffect(() => () => void closeAudio(), []);
  // The function is returned, not called, so it also runs when `App` unmounts.
  useEffect(() => pageHistory.endLaunch, []);
  // Not in `Navigator`: it isn't mounted while the emergency page or a notice covers the screens, and a link that arrives
  // then would be lost.
  useEffect(() => lifecycle.subscribeToUrls(openLink), []);
  useEffect(followDevice, []);
  // Starts from `Navigator` and works backwards: `NotificationsProvider` encloses it first, then
  // `YrvnProvider`, and `OutsidePressRoot` comes last. The list is built anew at each render, but
  // the component types and their places stay the same, so React keeps the providers' state.
  return layers(version).reduceRight<ReactNode>((children, enclose) => enclose(children), <Navigator />);
};
