import { Pressable, View } from "react-native";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import { settings } from "@/settings";
import type { Pdp } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { Label3, P1, P3 } from "@/ui/elements/text";
import { BookTagsWrapper } from "./BookTagsWrapper";
import { bookListItemStyles as styles } from "./bookListItemStyles";
import { useBookListItem, yrvnFinalistBadge } from "./useBookListItem";

export type BookListItemProps = {
  thumbnail?: Pdp | null;
  isAudiobook?: boolean;
  size?: JacketSize;
  /** The jacket above the details; otherwise beside them. */
  stacked?: boolean;
  showGenre?: boolean;
  showBadges?: boolean;
  showTitle?: boolean;
  showAuthor?: boolean;
  showAudioIcon?: boolean;
  showYRVNBadges?: boolean;
  wrapGenre?: boolean;
  /** Where the item is shown. */
  origin?: string;
  isForSelections?: boolean;
  isFreeAudiobookCategory?: boolean;
  /** Takes the tap in place of opening the product page. */
  action?: (thumbnail: Pdp) => void;
  closeAction?: () => void;
  accessibilityLabel?: string;
};

export const BookListItem = ({
  thumbnail,
  isAudiobook = false,
  size = JacketSizes.Large,
  stacked = true,
  showGenre = false,
  showBadges = false,
  showTitle = false,
  showAuthor = false,
  showAudioIcon = true,
  showYRVNBadges = false,
  wrapGenre = false,
  accessibilityLabel = "BookListItem",
  ...facts
}: BookListItemProps) => {
  const { isAudioForm, hasAudioMark, press } = useBookListItem({ thumbnail, ...facts });
  if (!thumbnail) return null;

  const { title, authors, mainGenre, badges } = thumbnail;
  const jacket =
    isAudioForm || isAudiobook ? (
      <AudiobookJacket img={thumbnail.audiobook?.coverImage} size={size} hasShadow />
    ) : (
      <BookJacket imgs={getProductImageArray(thumbnail.products)} size={size} hasShadow flagOutOfStock />
    );
  const genre =
    showGenre && mainGenre ? (
      <Label3 center={stacked} custom={styles.genre}>
        {mainGenre}
      </Label3>
    ) : null;

  if (!stacked) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={press}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {jacket}
        <View style={styles.details}>
          {showTitle && <P1 custom={{ fontFamily: "LardentPro-SlabMedium" }}>{title}</P1>}
          {showAuthor && authors?.[0] ? <P3>{`by ${authors[0]}`}</P3> : null}
          {genre}
          {showBadges && <BookTagsWrapper badges={badges} />}
        </View>
      </Pressable>
    );
  }

  const showsMark = hasAudioMark && showAudioIcon;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={press}
      style={({ pressed }) => [styles.stacked, pressed && styles.pressed]}
    >
      {jacket}
      {(genre || showsMark) && (
        <View style={[styles.line, wrapGenre && styles.column]}>
          {genre}
          {showsMark && (
            <View style={styles.audioMark}>
              <SVGImage
                uri={`${settings.staticAssetHost}audiobooks/Audiobook_Icon.svg`}
                width="12px"
                height="12px"
              />
            </View>
          )}
        </View>
      )}
      {showBadges && badges?.length ? (
        <View style={styles.badges}>
          <BookTagsWrapper badges={badges} isList />
        </View>
      ) : null}
      {showYRVNBadges && (
        <View style={styles.badges}>
          <BookTagsWrapper badges={[yrvnFinalistBadge]} />
        </View>
      )}
    </Pressable>
  );
};
