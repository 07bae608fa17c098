/*
 * Renders one finalist as a pressable picture with a line of author and title below it. A press
 * logs which page it came from and then opens the book. The picture comes from the award's own
 * data and the words from the book, so an entry without a book shows nothing at all.
 */
import { StyleSheet, Text } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { YrvnFinalist } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

/**
 * Despite its plural name, yrvnFinalists holds a single finalist here.
 */
type FinalistsSpotlightItemProps = { yrvnFinalists: YrvnFinalist; forWinner: boolean };

/** A finalist's wide picture with its author and title, which leads to the book. */
export const FinalistsSpotlightItem = ({ yrvnFinalists, forWinner }: FinalistsSpotlightItemProps) => {
  const { navigate } = useAppNavigation();
  const { pdp, img } = yrvnFinalists;
  if (!pdp) return null;

  const open = () => {
    // The page is part of the event name: book 12 logs "clicked_yrvn_winner_12" on the winner's
    // page and "clicked_yrvn_finalists_12" elsewhere.
    void logEvent(`clicked_yrvn_${forWinner ? "winner" : "finalists"}_${pdp.id}`);
    navigate("pdp", { itemId: pdp.id, origin: "Yrvn" });
  };
  return (
    <PressableLink activeOpacity={0.98} onPress={open} style={look.item}>
      <CachedImage
        source={{ uri: settings.staticAssetHost + img }}
        contentFit="contain"
        style={look.picture}
      />
      <Text style={look.byline}>
        {`${pdp.author}, `}
        <Text style={look.title}>{pdp.title}</Text>
      </Text>
    </PressableLink>
  );
};

/**
 * The picture's height follows from its width, so space is held before it loads: 318 points wide
 * gives 200 high.
 */
const look = StyleSheet.create({
  item: { alignSelf: "stretch", gap: 12 },
  picture: { width: "100%", aspectRatio: 1.59 },
  byline: { ...textStyles.p1Alt, color: ColorPalette.gray5, textAlign: "center" },
  title: { ...textStyles.linkP1, color: ColorPalette.primary5 },
});
