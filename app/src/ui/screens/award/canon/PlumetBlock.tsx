/*
 * Presents the trophy in two layouts: a row with a fixed logo, and a centred column whose picture
 * comes from the caller's copy and which adds a link to the club's website. Both name the book
 * that the award is called after, through one shared element, so its title and type style stay the
 * same in the two texts.
 */
import { StyleSheet, Text, View } from "react-native";
import { settings } from "@/settings";
import type { YrvnCopy } from "@/types";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H4, P1, P2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * A Text inside another Text flows with the sentence and inherits its size and colour, so this
 * style sets the italic font alone.
 */
const FirstSelection = () => <Text style={look.title}>{settings.firstSelection}</Text>;

/** The trophy and its name, while there is no winner yet. */
export const PlumetBlock = () => (
  <PageSection top={32} bottom={32} custom={look.row}>
    <SVGImage uri={`${settings.staticAssetHost}svgs/Plumet_Logo.svg`} width={100} height={100} />
    <View style={look.words}>
      <H4 headingLevel={2}>Winner gets a Plumet.</H4>
      <P2>
        The award takes its name from our first ever Readvane selection in 1926, <FirstSelection />.
      </P2>
    </View>
  </PageSection>
);

/** The trophy as the club shows it with the finalists and the winner. */
export const PlumetBlockV2 = ({ plumetCopy }: { plumetCopy?: YrvnCopy }) => (
  <PageSection top={32} bottom={32} custom={look.column}>
    {plumetCopy?.img ? (
      <SVGImage uri={settings.staticAssetHost + plumetCopy.img} width={120} height={120} />
    ) : null}
    <P1 center>
      Taking its name from our first ever Readvane selection in 1926, <FirstSelection />, this award honors
      what is simply the most compelling yearvane.
    </P1>
    <BrowserLink
      type="standalone"
      size={16}
      path={`${settings.websiteHost}about-us`}
      logClickData={{ eventName: "clicked_plumet_learn_more" }}
    >
      Learn more about us
    </BrowserLink>
  </PageSection>
);

/**
 * The flex on the words makes them wrap in the width that the 100-point logo leaves. In the column
 * the picture is left out if the copy has no path. Otherwise the path is joined straight to the
 * asset host, with no separator added.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  words: { flex: 1, gap: 8 },
  column: { alignItems: "center", gap: 16, backgroundColor: ColorPalette.offWhite1 },
  title: { fontFamily: "LardentPro-SlabRegularItalic" },
});
