/*
 * Draws one book as a large pressable card: cover, genre, title, badges, abstract, the caller's
 * action area and an optional message at the bottom. The card and its cover share one handler, so
 * a press on either passes the same `pdp` to `onPress`. The cover comes from one of three sources,
 * chosen by `isFullImage`, `imgUri` and the product type. The component keeps no state of its own;
 * the message arrives ready as a prop.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp, StyledText } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { BookHeaders, Label2, P1 } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { BookTagsWrapper } from "./BookTagsWrapper";

export type BookSelectionProps = {
  pdp: Pdp;
  /**
   * Without it a press still changes the look of the card but calls nothing.
   */
  onPress?: (pdp: Pdp) => void;
  /** The action area. */
  children?: ReactNode;
  accessibilityLabel?: string;
  message?: StyledText;
  /**
   * Takes effect only together with `isFullImage`. If either is missing, the ordinary jacket of
   * the product type is drawn.
   */
  imgUri?: string;
  isFullImage?: boolean;
};

/** The large card of one of the month's selections. */
export const BookSelection = ({
  pdp,
  onPress,
  children,
  accessibilityLabel,
  message,
  imgUri,
  isFullImage = false,
}: BookSelectionProps) => {
  // Chooses the jacket and also the number of badges: a book passes `isPdp` as true and shows all
  // that are not hidden, an audiobook shows two at most.
  const isAudiobook = pdp.productType === "audiobook";
  const open = () => onPress?.(pdp);

  // The inner Pressable takes the touches on the cover, so a press there runs `open` once and not
  // a second time through the card.
  return (
    <Pressable
      // Screen readers open the book from its cover: as one element the card would hide its buttons from them.
      accessible={false}
      accessibilityLabel={accessibilityLabel}
      tabIndex={-1}
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={pdp.title}
        onPress={open}
        style={isFullImage && imgUri ? styles.fullImage : styles.jacket}
      >
        {isFullImage && imgUri ? (
          <CachedImage source={{ uri: imgUri }} style={styles.picture} />
        ) : isAudiobook ? (
          <AudiobookJacket img={pdp.audiobook?.coverImage} size="large" />
        ) : (
          <BookJacket imgs={getProductImageArray(pdp.products)} size="large" progressive />
        )}
      </Pressable>
      <View style={styles.details}>
        {pdp.mainGenre ? (
          <Label2 center custom={styles.genre}>
            {pdp.mainGenre}
          </Label2>
        ) : null}
        <BookHeaders center headingLevel={3}>
          {pdp.title}
        </BookHeaders>
        <BookTagsWrapper badges={pdp.badges} isPdp={!isAudiobook} />
        {hasText(pdp.abstract) && <P1 truncationOptions={{ numberOfLines: 4 }}>{pdp.abstract}</P1>}
        <View style={styles.actions}>{children}</View>
      </View>
      {hasText(message) && (
        <StatusMessage style="preOrder" isEmbedded>
          {message}
        </StatusMessage>
      )}
    </Pressable>
  );
};

/**
 * The hidden overflow cuts the full-width picture to the card's rounded corners. The action area
 * is 295 wide but shrinks with a narrower card through its `maxWidth`.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    marginHorizontal: 20,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  pressed: { opacity: 0.98 },
  jacket: { alignItems: "center", marginTop: 32, marginBottom: 16 },
  fullImage: { width: "100%" },
  picture: { width: "100%", height: 276 },
  details: { alignItems: "center", gap: 16, maxWidth: "100%", paddingHorizontal: 16, paddingBottom: 24 },
  genre: { color: ColorPalette.gray5 },
  actions: { flexDirection: "row", justifyContent: "center", width: 295, maxWidth: "100%" },
});
