/*
 * Fills the space it is given with a picture, an apology and a link that restarts the app.
 * `ErrorBoundary` draws it, under an optional header, when it isn't set to `forComponent`. It
 * takes no props, so it doesn't depend on the content that failed.
 */
import { StyleSheet, View } from "react-native";
import { restartApp } from "@/platform/restart";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { SVGImage } from "./SVGImage";

export const ErrorPage = () => (
  <View style={look.page}>
    <SVGImage uri={`${settings.staticAssetHost}Readicons/Murder.svg`} width="80px" height="80px" />
    <H2 headingLevel={1} bottom={10}>
      Oops!
    </H2>
    <P1 bottom={20}>Looks like something went wrong.</P1>
    <Link onPress={restartApp}>Start over</Link>
  </View>
);

const look = StyleSheet.create({
  page: { flex: 1, alignItems: "center", paddingTop: 100, backgroundColor: ColorPalette.white },
});
