/*
 * Shows a scrollable notice with the logo, a short text, the help address as a link and a picture.
 * The address is read from `settings` both for the link's label and for the mail that it opens, so
 * the two can't differ.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { browser } from "@/platform/browser";
import { Image } from "@/platform/image";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * If opening the mail link rejects, the error is caught here and logged as a warning; the member
 * sees no message, but can still read the address on the page.
 */
const writeToHelp = () =>
  browser.openOutside(`mailto:${settings.appHelpEmail}`).catch((e) => logger.warn("TCL: SitePizza -> e", e));

/** The page of a site emergency. */
export const SitePizza = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View style={styles.logo}>
      <LogoVnq />
    </View>
    <H2 center bottom={8}>
      BRB, pizza break.
    </H2>
    <P1 center bottom={32}>
      {
        "We're busy making some site updates but will be back online shortly. If it's a reading emergency, please email "
      }
      <Link type="noColor" mod="p1Alt" custom={styles.address} onPress={writeToHelp}>
        {settings.appHelpEmail}
      </Link>
      .
    </P1>
    <Image
      style={styles.picture}
      contentFit="cover"
      source={{ uri: `${settings.staticAssetHost}Pizza_screen.jpg` }}
    />
  </ScrollView>
);

/**
 * `flexGrow` on the content centres a short page in the window and still lets a long one scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white, borderTopWidth: 1, borderColor: ColorPalette.gray2 },
  content: { flexGrow: 1, justifyContent: "center", paddingHorizontal: 20 },
  logo: { alignItems: "center", marginBottom: 32 },
  address: { color: ColorPalette.primary5 },
  picture: { width: "100%", height: 350 },
});
