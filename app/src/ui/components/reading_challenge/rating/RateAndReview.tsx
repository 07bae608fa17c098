/*
 * Shows the cover, title and authors of the active book. Pressing the cover closes the rating
 * sheet and opens the book's page.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { H5Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ShelfJacket } from "../ShelfJacket";
import { bookFacts } from "./bookFacts";

/** The active book, at the top of the rating sheet. */
export const RateAndReview = () => {
  const { activeBook, setRateStep } = useReadingChallenge2024();
  const { navigate } = useAppNavigation();
  // Covers both no active book and one whose pdpId is not known yet. The hooks must stay above
  // this return, so that they run on every render.
  if (!activeBook?.pdpId) return null;
  // pdpAuthors can be one name or a list; wrapping and flattening it gives a list in both cases,
  // so ["Ann", "Bo"] reads "Ann, Bo" and "Ann" stays "Ann".
  const { pdpId, pdpTitle, pdpAuthors, bookType, shipDate } = activeBook;
  // The step is cleared before navigating so that the sheet does not stay over the new page. The
  // event can still use activeBook, which this render has captured.
  const openPage = () => {
    setRateStep(undefined);
    logEvent("Clicked_RC_RateModal_Jacket", bookFacts(activeBook));
    const page = bookType === "audiobook" ? "audioPdp" : "pdp";
    navigate(page, { itemId: pdpId, origin: "challenge", isSelection: false });
  };
  return (
    <View style={styles.row}>
      <PressableLink accessibilityLabel={pdpTitle} onPress={openPage}>
        <ShelfJacket book={activeBook} size={JacketSizes.XSmall} isAby={!shipDate} />
      </PressableLink>
      <View style={styles.texts}>
        <H5Alt headingLevel={2}>{pdpTitle}</H5Alt>
        <P2Alt top={4} custom={{ color: ColorPalette.gray5 }}>
          {[pdpAuthors].flat().join(", ")}
        </P2Alt>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, marginBottom: 24, paddingHorizontal: 20 },
  texts: { flex: 1 },
});
