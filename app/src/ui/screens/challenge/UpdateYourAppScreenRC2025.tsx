/*
 * Shows a notice that the app is too old, with badge pictures around the text and a button that
 * leads to the newer version. The button reloads the page on the web and opens a store listing
 * elsewhere.
 */
import { Platform, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { browser } from "@/platform/browser";
import { reloadPage } from "@/platform/restart";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { RockingPictures } from "@/ui/components/shared/RockingPictures";
import { Button } from "@/ui/elements/form/Button";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H1Hero, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The name becomes a file, so "bookboss" gives "Reading_Challenge/bookboss_complete.svg"; position
 * and size pass through unchanged. A name may occur twice, as long as its place differs.
 */
const badges = [
  { name: "bookboss", left: -27, top: 90, size: 100 },
  { name: "bookboss", left: 40, top: -85, size: 100 },
  { name: "longhauler", left: 90, top: 100, size: 90 },
  { name: "debutdarling", left: -30, top: -62, size: 120 },
  { name: "hottaker", left: 94, top: -50, size: 110 },
  { name: "omnivoreader", left: 40, top: 132, size: 110 },
].map(({ name, ...place }) => ({ ...place, file: `Reading_Challenge/${name}_complete.svg` }));

const goToAppStore = async () => {
  // In a browser, reloading the page brings the newest version.
  if (Platform.OS === "web") return reloadPage();
  // The web has returned by now. iOS gets its own listing, and whatever else remains gets the
  // Android one.
  const { ios, android } = settings.storeListings;
  try {
    // The await keeps a rejected promise inside the try block; without it the failure would escape
    // the catch.
    await browser.openOutside(Platform.OS === "ios" ? ios : android);
  } catch (e) {
    // A failure is logged and goes no further, so the notice stays and the button can be pressed
    // again.
    logger.warn("The app store did not open", e);
  }
};

/** In place of the challenge where the installed app is too old for it. */
export const UpdateYourAppScreenRC2025 = () => (
  <SafeAreaView edges={["left", "right", "bottom"]} style={styles.page}>
    <PageSection isCentered top={0} bottom={0} left={60} right={60}>
      <RockingPictures pictures={badges}>
        <H1Hero center bottom={12} headingLevel={2}>
          Freshen up your app.
        </H1Hero>
        <P1 center>You need the latest version to join the 2025 Reading Challenge.</P1>
      </RockingPictures>
    </PageSection>
    <PageSection top={32} bottom={0}>
      <Button isFullWidth accessibilityLabel="Go to app store" onPress={goToAppStore}>
        Update in app store
      </Button>
    </PageSection>
  </SafeAreaView>
);

/**
 * Hidden overflow cuts off pictures that reach past the edge of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", overflow: "hidden", backgroundColor: ColorPalette.white },
});
