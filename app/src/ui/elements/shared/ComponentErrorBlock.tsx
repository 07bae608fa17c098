/*
 * Shows a small bordered notice with a picture, a message and a link in the place of content that
 * failed. `ErrorBoundary` draws it without props, so there the link restarts the app. A caller
 * that can load its content again passes `refresh`, and the link then runs that instead.
 */
import { StyleSheet, View } from "react-native";
import { restartApp } from "@/platform/restart";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { SVGImage } from "./SVGImage";

type ComponentErrorBlockProps = {
  top?: number;
  /**
   * Reads the content again. By default the link restarts the app, since nothing else helps a block that failed to
   * render.
   */
  refresh?: () => void;
};

export const ComponentErrorBlock = ({ top = 0, refresh = restartApp }: ComponentErrorBlockProps) => (
  <View style={[look.block, { marginTop: top }]}>
    <View style={look.row}>
      <SVGImage uri={`${settings.staticAssetHost}Readicons/Murder.svg`} width="56px" height="56px" />
      <View style={look.texts}>
        <P2Alt>Uh oh! This content failed to load.</P2Alt>
        <Link size={14} top={4} onPress={refresh}>
          Refresh now
        </Link>
      </View>
    </View>
  </View>
);

/**
 * The row can't grow wider than the block, and the texts may shrink, so a long message wraps
 * beside the picture of 56 instead of pushing past the border.
 */
const look = StyleSheet.create({
  block: {
    alignItems: "center",
    padding: 16,
    marginHorizontal: 20,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8, maxWidth: "100%" },
  texts: { flexShrink: 1, alignItems: "flex-start" },
});
