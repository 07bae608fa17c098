/*
 * Leads a member through a row of full-screen pages with one button each, and remembers on the
 * device that this has been offered. An effect on mount reads the stored mark, decides whether to
 * open the modal and writes the mark. From then on the buttons drive it: `goOn` deals with the
 * permission prompts and either closes the modal or has `moveTo` slide to the next page.
 * `pageNumber`, `restingPage` and `position` work together during a slide, and the `isBusy` ref
 * blocks taps until it has ended.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Platform, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { FBAnalyticsBridge, NotificationBridge } from "@/platform/nativeBridges";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { stored } from "@/services/storedValues";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectTempData } from "@/store/slices/tempData";
import { selectHasTiers } from "@/store/slices/ui";
import type { Account, TempData } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H1, P1, P2Alt } from "@/ui/elements/text";
import { type TutorialPage, tutorialPages } from "@/ui/screens/home/tutorialPages";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Names those who don't get the tutorial; anyone else does, even an account that is null or has no
 * policy. Some subtypes count only together with their type: "Gift" rules out a "Member" but not a
 * "Rejoin".
 */
const isTutorialFor = (account: Account | null | undefined, tempData: TempData | null) => {
  const { type, subType } = account?.policy ?? {};
  return !(
    (type === "Rejoin" && subType === "CC Fail") ||
    account?.litMagPolicy?.type === "CC Fail" ||
    (type === "Member" && subType === "Gift") ||
    type === "Lead" ||
    type === "User" ||
    tempData?.ccFailRenewal === "completed"
  );
};

/** A full-screen tutorial, shown once per device. The first check marks the device, even if it shows nothing. */
export const WelcomeIntro = () => {
  const { account } = useAccount();
  const tempData = useAppSelector(selectTempData);
  const hasTiers = useAppSelector(selectHasTiers);
  const { width } = useWindowDimensions();
  const [showModal, setShowModal] = useState(false);
  const [pageNumber, setPageNumber] = useState(1);
  /** The page shown before the slide animation; `pageNumber` once it has ended. */
  const [restingPage, setRestingPage] = useState(1);
  // Counts from 0, whereas `pageNumber` counts from 1: page 3 rests at position 2. The initialiser
  // function makes one value for the life of the component, so a render can't restart the slide.
  const [position] = useState(() => new Animated.Value(0));
  const isBusy = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one check per mount, with the account of that moment
  useEffect(() => {
    let isMounted = true;
    const check = async () => {
      const hasSeen = await stored.hasSeenTutorial.read();
      // The home may remount while the app starts. If an unmounted tutorial marked the device, nobody would see it.
      if (!isMounted) return;
      if (!hasSeen && isTutorialFor(account, tempData)) {
        setShowModal(true);
        logEvent("tutorial_begin");
      }
      // The modal has been opened by now, so a write that fails costs only the mark, and the
      // tutorial may come again on a later mount.
      await stored.hasSeenTutorial.write(true);
    };
    // Storage logs its own failures.
    check().catch(() => {});
    return () => {
      isMounted = false;
    };
  }, []);

  const isStill = useReducedMotion();
  // Going from page 1 to page 2 sets `pageNumber` to 2 at once and animates `position` from 0 to
  // 1. `restingPage` stays 1 meanwhile, which keeps page 1 drawn while it slides out.
  const moveTo = (page: number) => {
    setPageNumber(page);
    Animated.timing(position, {
      toValue: page - 1,
      duration: isStill ? 0 : 300,
      useNativeDriver: nativeDriver,
    }).start(() => {
      // Only now is the old page removed and the next tap accepted.
      setRestingPage(page);
      isBusy.current = false;
    });
  };

  const goOn = async (page: TutorialPage) => {
    if (isBusy.current) return;
    // Set before the first `await`, so a double tap can't raise two prompts or skip a page.
    // `moveTo` frees it after the slide. The last page leaves it set, so a second tap while the
    // modal closes doesn't log "tutorial_complete" again.
    isBusy.current = true;
    if (pageNumber === tutorialPages.length) {
      if (Platform.OS === "ios") {
        // Not awaited: the tutorial closes at once, whatever the answer. Without a bridge the
        // optional chain stops before `.catch` too, so nothing is called on undefined.
        FBAnalyticsBridge?.requestTrackingPermission().catch((e) =>
          logger.warn("TCL: requestTrackingPermission -> e", e),
        );
      }
      logEvent("tutorial_complete");
      setShowModal(false);
      return;
    }
    if (page.asksForNotifications) {
      // The tutorial has no close button, so it must continue even if the permission request fails.
      try {
        // Awaited, unlike the tracking request, so the next page slides in only after this request
        // has settled.
        await NotificationBridge?.turnOnNotifications();
      } catch (e) {
        logger.warn("TCL: turnOnNotifications -> e", e);
      }
    }
    moveTo(pageNumber + 1);
  };

  /** Only the current page and the one sliding out are rendered: controls off the screen could take the focus. */
  const isDrawn = (number: number) => number === pageNumber || number === restingPage;
  // The offset is (i - position) * width. On a screen 400 wide, halfway from page 1 to page 2
  // `position` is 0.5, so index 0 sits at -200 and index 1 at 200; at the end they are at -400 and
  // 0.
  const slide = (i: number) => ({
    transform: [{ translateX: Animated.multiply(Animated.subtract(i, position), width) }],
  });

  // The policy type is tested again here because the account can change after the one check on
  // mount: a tutorial that is already open hides if the type turns to "Lead".
  return (
    <PageModal
      visible={showModal && account?.policy?.type !== "Lead"}
      noHeader
      bottom={0}
      left={0}
      right={0}
      accessibilityLabel="Welcome"
    >
      <View style={styles.screen}>
        <View style={styles.pages}>
          {tutorialPages.map(
            (page, i) =>
              isDrawn(i + 1) && (
                <Animated.View key={page.actionCopy} style={[StyleSheet.absoluteFill, slide(i)]}>
                  <ScrollView contentContainerStyle={styles.page}>
                    {page.image && (
                      <SVGImage
                        uri={`${settings.staticAssetHost}${page.image}`}
                        width="80"
                        height="80"
                        style={styles.image}
                      />
                    )}
                    {page.headline && (
                      <H1 center bottom={12}>
                        {page.headline}
                      </H1>
                    )}
                    <P1 center>{(hasTiers && page.loyaltyDek) || page.dek}</P1>
                    <Button
                      isFullWidth
                      top={24}
                      accessibilityLabel={`1st time app login - ${page.actionCopy}`}
                      onPress={() => goOn(page)}
                    >
                      {page.actionCopy}
                    </Button>
                  </ScrollView>
                </Animated.View>
              ),
          )}
        </View>
        <P2Alt center bottom={40} custom={styles.counter}>
          {`${pageNumber} of ${tutorialPages.length}`}
        </P2Alt>
      </View>
    </PageModal>
  );
};

/**
 * The pages are positioned absolutely and give their parent no height, so `pages` needs `flex: 1`.
 * `overflow: "hidden"` clips a page that slides past the edge, and `flexGrow` centres a short page
 * while a long one can still scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: ColorPalette.white },
  pages: { flex: 1 },
  page: { flexGrow: 1, justifyContent: "center", paddingHorizontal: 20, paddingVertical: 24 },
  image: { alignSelf: "center", marginBottom: 12 },
  counter: { color: ColorPalette.gray5 },
});
