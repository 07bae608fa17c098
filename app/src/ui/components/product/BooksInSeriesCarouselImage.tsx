/*
 * Draws one entry of a series carousel: a small jacket or placeholder with an optional caption,
 * which opens the book's page when pressed. `isAudiobook` steers both the kind of cover and the
 * route, so the two stay in step. All sizes come from the one `size` constant, which also fixes
 * the width of the entry, so that a long caption wraps under the jacket instead of widening it.
 */
import { Pressable, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import type { PdpCarouselItem } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudiobookPlaceholder } from "@/ui/elements/product/AudiobookPlaceholder";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type BooksInSeriesCarouselImageProps = { pdpCarouselThumbnail: PdpCarouselItem; isAudiobook?: boolean };

const size = JacketSizes.XSmall;

export const BooksInSeriesCarouselImage = ({
  pdpCarouselThumbnail: { pdpId, url, images, caption },
  isAudiobook = false,
}: BooksInSeriesCarouselImageProps) => {
  const { navigate } = useAppNavigation();

  // The event is sent without waiting for it, so slow analytics do not hold up the navigation. Its
  // `pdpTitle` carries the book's url, not the caption.
  const open = () => {
    void logEvent("clicked_from_pdp_carousel", { pdpId, pdpTitle: url });
    navigate(isAudiobook ? "audioPdp" : "pdp", { itemId: pdpId });
  };

  const jacket = () => {
    // Only the first image decides between jacket and placeholder. The book jacket then receives
    // the whole list, the audiobook jacket just this cover.
    const cover = images?.[0]?.img;
    if (isAudiobook) {
      return cover ? (
        <AudiobookJacket img={cover} size={size} hasShadow />
      ) : (
        <AudiobookPlaceholder size={size} />
      );
    }
    return cover ? (
      <BookJacket imgs={images} size={size} hasShadow progressive />
    ) : (
      <HardcoverPlaceholder size={size} iconType={IconTypes.Blank} />
    );
  };

  // The caption may be empty, so the label falls back to the url and the button keeps a name for
  // screen readers.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={caption || url}
      onPress={open}
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    >
      {jacket()}
      {caption ? (
        <Label3 center top={12} custom={styles.caption}>
          {caption}
        </Label3>
      ) : null}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  entry: { width: jacketWidths[size], alignItems: "center" },
  pressed: { opacity: 0.9 },
  caption: { color: ColorPalette.gray5 },
});
