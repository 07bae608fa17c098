/*
 * Builds the app's root stack from a list of screen names. On each render `screenSet` derives the
 * names from the account, the app's mode, the connection, the entry point and the theme, and
 * `useHeldScreens` has the last word on them. Each name is then looked up in `screens` for its
 * component, parameters and options. The first name matters most: the stack opens with it, and it
 * also decides which files are fetched ahead.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useEffect } from "react";
import { cardStyle } from "@/navigation/cardStyle";
import { AudioPlayer } from "@/navigation/drawer/PlayerLayer";
import { guardedScreen } from "@/navigation/guardedScreen";
import { useHeldScreens } from "@/navigation/heldScreens";
import { MainTabNavigator } from "@/navigation/MainTabNavigator";
import { ownFile } from "@/navigation/ownFile";
import { type StackScreens, useEntrance } from "@/navigation/ScreenStack";
import { screenSet } from "@/navigation/screenSet";
import { BFFRejoinStack } from "@/navigation/stacks/BFFRejoinStack";
import { EntryStack } from "@/navigation/stacks/EntryStack";
import { GiftRedeemStack } from "@/navigation/stacks/GiftRedeemStack";
import { GlypheryStack } from "@/navigation/stacks/GlypheryStack";
import { JoinStack } from "@/navigation/stacks/JoinStack";
import { ListenStack } from "@/navigation/stacks/ListenStack";
import { PostCycleStack } from "@/navigation/stacks/PostCycleStack";
import { PostJoinStack } from "@/navigation/stacks/PostJoinStack";
import { RejoinStack } from "@/navigation/stacks/RejoinStack";
import { prefetchSharedFile } from "@/platform/lateFiles";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useAppSelector } from "@/store";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Created once, outside the component. A navigator made during a render would be a new component
 * each time, and its screens would lose their state.
 */
const Stack = createStackNavigator<ParamListBase>();

/**
 * The import sits inside a function, so declaring a screen here doesn't load its code by itself.
 */
const GiftConvert = ownFile(async () => (await import("@/ui/screens/account/area")).BareGiftConvert);
const Box = ownFile(async () => (await import("@/ui/screens/box/area")).Box);
/**
 * This is the same module as for `Box`. A module loads once, so whichever of the two screens comes
 * second finds it there.
 */
const BoxOrderSummary = ownFile(async () => (await import("@/ui/screens/box/area")).BoxOrderSummary);
const ProductDetailExp = ownFile(async () => (await import("@/ui/screens/product/area")).ProductDetailExp);
const AudiobookDetailExp = ownFile(
  async () => (await import("@/ui/screens/product/audiobook/area")).AudiobookDetailExp,
);
const LitMagDetail = ownFile(async () => (await import("@/ui/screens/product/magazine/area")).LitMagDetail);
const LitMagUpsellScreen = ownFile(
  async () => (await import("@/ui/screens/product/magazine/area")).LitMagUpsellScreen,
);
const PodcastDetails = ownFile(async () => (await import("@/ui/screens/listen/area")).PodcastDetails);
const SwagProductDetail = ownFile(async () => (await import("@/ui/screens/shop/area")).SwagProductDetail);

/**
 * Replaces the white card that the navigator sets for all screens, since a screen's own options
 * win over `screenOptions`.
 */
const onOffWhite = { cardStyle: cardStyle(ColorPalette.offWhite1) };

/**
 * A name that `screenSet` yields needs an entry here, or the lookup of its component throws.
 * `params` become the screen's initial parameters, which a caller's parameters of the same name
 * override.
 */
const screens: StackScreens<"AppStack"> = {
  MainTabNavigator: { component: MainTabNavigator },
  giftConvert: { component: GiftConvert, options: { title: "Renewal plan" } },
  EntryStack: { component: EntryStack },
  JoinStack: { component: JoinStack },
  PostJoinStack: { component: PostJoinStack },
  GiftRedeemStack: { component: GiftRedeemStack },
  boxPreview: { component: Box },
  BoxOrderSummary: { component: BoxOrderSummary },
  litMagUpsell: {
    component: LitMagUpsellScreen,
    params: { darkMode: true, showLogo: true, showTitleOnScroll: true, hideBox: false, showMenu: true },
  },
  pdp: { component: ProductDetailExp, options: onOffWhite },
  hatPdp: { component: SwagProductDetail, params: { showMenu: false } },
  podcastsEpisode: { component: PodcastDetails },
  audioPdp: { component: AudiobookDetailExp, title: "Audiobook", options: onOffWhite },
  litMagPdp: { component: LitMagDetail, options: onOffWhite },
  swagRewardPdp: { component: SwagProductDetail },
  RejoinStack: { component: RejoinStack },
  BFFRejoinStack: { component: BFFRejoinStack },
  // The questions fade in over the home.
  PostCycleStack: { component: PostCycleStack, options: { animation: "fade" } },
  ListenStack: { component: ListenStack },
  GlypheryStack: { component: GlypheryStack },
};

/** The time that the first screen gets for its own requests, in milliseconds. */
const settlingTime = 2000;

/** Safari has no idle callback. */
const whenIdle: (run: () => void) => unknown = globalThis.requestIdleCallback ?? setTimeout;

/** The pages that most members open from home, and the player. They are fetched ahead, so that they open at once. */
const filesAfterHome = [Box, ProductDetailExp, AudioPlayer];

/** Fetches files ahead once the first screen has settled. Earlier they would slow down its own requests. */
const useFilesAhead = (isConnected: boolean, isHomeFirst: boolean) =>
  useEffect(() => {
    if (!isConnected) return;
    const fetchAhead = () => {
      // This runs whichever screen is first. The larger set below is only for those who start at
      // home.
      prefetchSharedFile();
      // After a failure the file is fetched again when its screen opens.
      if (isHomeFirst) for (const file of filesAfterHome) file.fetch().catch(() => {});
    };
    // There are two waits: the fixed time, then an idle moment. Where `setTimeout` stands in for
    // the idle callback, it gets no delay, so the fetch follows almost at once.
    const timer = setTimeout(() => whenIdle(fetchAhead), settlingTime);
    // A change of the connection or of the first screen starts the wait again. If home becomes
    // first after 1500 ms, the fetch comes no earlier than 3500 ms.
    return () => clearTimeout(timer);
  }, [isConnected, isHomeFirst]);

/** The root stack. Its screens depend on the member's standing, the club's status and the connection. */
export const AppStack = () => {
  const { account } = useAccount();
  const { connectionStatus, appMode } = useAppStatus();
  const entryPoint = useAppSelector((state) => state.entryPoint);
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  // The order counts. No `initialRouteName` is set, so the navigator starts at the first name, and
  // the two checks of `names[0]` below rely on that.
  const names = useHeldScreens(
    screenSet({
      isConnected: connectionStatus.isConnected,
      appMode,
      account,
      entryPoint,
      themeId,
    }),
  );
  // The entrance depends on the parameters a screen was opened with. The screen's own options are
  // spread after it, so the fade of `PostCycleStack` wins over it.
  const entranceOf = useEntrance();
  // With the gift renewal as first screen, `litMagUpsell` gets none of its initial parameters,
  // such as the dark mode and the menu.
  const isGiftRenewal = names[0] === "giftConvert";
  // Anything but `true` counts as not connected, so nothing is fetched ahead while the connection
  // is still unknown.
  useFilesAhead(connectionStatus.isConnected === true, names[0] === "MainTabNavigator");
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, cardStyle: cardStyle(ColorPalette.white) }}
      screenLayout={guardedScreen}
    >
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name].component}
          initialParams={name === "litMagUpsell" && isGiftRenewal ? undefined : screens[name].params}
          options={({ route }) => ({ animation: entranceOf(route.params), ...screens[name].options })}
        />
      ))}
    </Stack.Navigator>
  );
};
