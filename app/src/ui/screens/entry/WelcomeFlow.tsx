/*
 * Keeps a picture, a pager of texts and a row of dots on the same page through `activeIndex`,
 * which `selectPage` sets. The picture is hidden when the page changes and fades in once the new
 * one has loaded. The button leads to the home screen or to the address step, and repeated taps on
 * the text toggle the debug menu.
 */
import { useRef, useState } from "react";
import { Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Image } from "@/platform/image";
import { nativeDriver } from "@/platform/nativeDriver";
import { useAccount } from "@/providers/AccountProvider";
import { useDebugMenu } from "@/providers/DebugMenuProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { setEntryPoint } from "@/store/actions";
import { welcomePages } from "@/ui/components/entry/welcomePages";
import { Pager } from "@/ui/components/shared/Pager";
import { Button } from "@/ui/elements/form/Button";
import { PaginationDots } from "@/ui/elements/shared/progress/PaginationDots";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

const TAPS_TO_DEBUG_MENU = 6;

/** The five pages that greet everybody who is not signed in. */
export const WelcomeFlow = () => {
  const { account } = useAccount();
  const { navigate, goHome } = useAppNavigation();
  const { toggleDebugMenu } = useDebugMenu();
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [activeIndex, setActiveIndex] = useState(0);
  // The initializer creates one value that lasts as long as the screen. It starts at 0, so the
  // first picture fades in as well.
  const [opacity] = useState(() => new Animated.Value(0));
  const hasOpened = useRef(false);
  // A ref, because the count isn't displayed and a tap needs no new render.
  const taps = useRef(0);

  // Runs when an image has loaded. With the delay, the picture is fully visible 600 ms later.
  const fadeIn = () =>
    Animated.timing(opacity, {
      toValue: 1,
      duration: 400,
      delay: 200,
      useNativeDriver: nativeDriver,
    }).start();

  const selectPage = (index: number) => {
    // The first selection doesn't hide the picture. If it is page 0 again, the image keeps its
    // `key` and need not load a second time, so nothing would bring it back.
    if (hasOpened.current) {
      Animated.timing(opacity, { toValue: 0, duration: 1, useNativeDriver: nativeDriver }).start();
    }
    hasOpened.current = true;
    setActiveIndex(index);
    // The index counts from 0 and the names from 1: the first page is tracked as
    // "SeesWelcomeScreen1".
    analyticsService.trackScreenView(`SeesWelcomeScreen${index + 1}`);
  };

  const getStarted = () => {
    // Replaces an entry point left from another road, such as "giftRedeem", before the next step
    // opens.
    dispatch(setEntryPoint("default"));
    // A lead has given an address already and skips that step. No account, or one without a
    // policy, goes to the address form.
    if (account?.policy?.type === "Lead") goHome();
    else navigate("entryStart");
  };

  const countTap = () => {
    taps.current += 1;
    // Taps 1 to 5 end here. The sixth resets the count and toggles the menu, so the twelfth
    // toggles it again. The pages share the count, and it has no time limit.
    if (taps.current < TAPS_TO_DEBUG_MENU) return;
    taps.current = 0;
    toggleDebugMenu();
  };

  // The bottom padding is the larger of the inset and 16: an inset of 34 gives 34, none gives 16.
  // The image has the page index as its `key`, so another page mounts a new image, whose loading
  // starts the fade.
  return (
    <ScrollView contentContainerStyle={[styles.screen, { paddingBottom: Math.max(bottom, 16) }]}>
      <Animated.View style={[styles.picture, { maxHeight: width, opacity }]}>
        <Image
          key={activeIndex}
          source={{ uri: `${settings.staticAssetHost}${welcomePages[activeIndex]?.image}` }}
          contentFit="cover"
          contentPosition="bottom"
          onLoad={fadeIn}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <View style={styles.pager}>
        <Pager
          onPageSelected={selectPage}
          pages={welcomePages.map(({ hed, dek }) => (
            <Pressable key={hed} accessibilityLabel="debug-menu-link" onPress={countTap} style={styles.page}>
              <HeaderAndSubheader size="h1" hed={hed} dek={dek} custom={styles.text} />
            </Pressable>
          ))}
        />
      </View>
      <View style={styles.action}>
        <Button isFullWidth size="large" accessibilityLabel="Get Started Button" onPress={getStarted}>
          Get started
        </Button>
      </View>
      <PaginationDots totalScreens={welcomePages.length} activeIndex={activeIndex} top={16} />
    </ScrollView>
  );
};

/**
 * The picture starts from a height of 0 and grows into the space that the text and the button
 * leave, up to the window's width, which is set as `maxHeight` above.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  picture: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  pager: { marginTop: 32 },
  page: { minHeight: 192, paddingHorizontal: 20 },
  text: { justifyContent: "flex-start" },
  action: { marginTop: 24, paddingHorizontal: 20 },
});
