/*
 * Draws a card for one book or audiobook, with its cover, texts and action buttons, and opens the
 * product page when pressed. The card and the cover inside it share one handler, so both log the
 * same event and lead to the same page. The product type picks the jacket and the route together.
 * The buttons at the bottom get the whole record and handle their own presses.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { H5, Label3, P3 } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { PdActions } from "./actions/PdActions";

type AdditionalBooksCardProps = {
  /** A book or audiobook in its list form. */
  thumbnail: Pdp;
  /**
   * Names the outer card only. The button on the cover takes the book's title.
   */
  accessibilityLabel?: string;
  /**
   * Handed to the product page as a route parameter; nothing on the card itself depends on it.
   */
  origin?: string;
};

export const AdditionalBooksCard = ({
  thumbnail,
  accessibilityLabel = "AdditionalBooksCard",
  origin = "mmls",
}: AdditionalBooksCardProps) => {
  const { navigate } = useAppNavigation();
  const { pdpId, title, mainGenre, abstract, productType, audiobook, products } = thumbnail;
  // Only the product type counts here: a printed book whose record also has an `audiobook` keeps
  // its book jacket and opens "pdp".
  const isAudiobook = productType === "audiobook";

  // A press on the cover is taken by the inner Pressable and doesn't reach the card as well, so
  // this runs once per tap.
  const open = () => {
    logEvent("clicked_additional_books_card_cta");
    navigate(isAudiobook ? "audioPdp" : "pdp", { itemId: pdpId, pageTitle: title, origin });
  };

  // The card is a large target for touch, and the cover repeats it as a real button. Taking away
  // the cover's role or label would leave screen readers and keyboards no way to open the book
  // from here.
  return (
    <Pressable
      // Screen readers open the book from its cover: as one element the card would hide its buttons from them.
      accessible={false}
      accessibilityLabel={accessibilityLabel}
      tabIndex={-1}
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.book}>
        <Pressable accessibilityRole="button" accessibilityLabel={title} onPress={open}>
          {isAudiobook ? (
            <AudiobookJacket img={audiobook?.coverImage} size="small" />
          ) : (
            <BookJacket imgs={getProductImageArray(products)} size="small" progressive />
          )}
        </Pressable>
        <View style={styles.texts}>
          {mainGenre ? <Label3 custom={styles.genre}>{mainGenre}</Label3> : null}
          <H5 headingLevel={3} custom={styles.title}>
            {title}
          </H5>
          {hasText(abstract) && <P3 truncationOptions={{ numberOfLines: 6 }}>{abstract}</P3>}
        </View>
      </View>
      <PdActions pdp={thumbnail} forDaRire />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    maxWidth: 280,
    // The cards of a row are of one height, with their buttons on one line.
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  pressed: { opacity: 0.98 },
  book: { flexDirection: "row", gap: 16 },
  texts: { flexShrink: 1, gap: 8 },
  genre: { maxWidth: 136, color: ColorPalette.gray5 },
  title: { maxWidth: 136 },
});
