import type { ReactNode } from "react";
import { type DimensionValue, Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Badge, Pdp } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudioMark } from "@/ui/elements/product/AudioMark";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import type { JacketSize } from "@/ui/elements/product/jacketSizes";
import { Label3 } from "@/ui/elements/text";
import { BookTagsWrapper } from "./BookTagsWrapper";
import { bookListItemStyles as styles } from "./bookListItemStyles";

type JacketProps = { thumbnail: Pdp; isAudio: boolean; size: JacketSize };

export const ItemJacket = ({ thumbnail, isAudio, size }: JacketProps) =>
  isAudio ? (
    <AudiobookJacket img={thumbnail.audiobook?.coverImage} size={size} hasShadow />
  ) : (
    <BookJacket imgs={getProductImageArray(thumbnail.products)} size={size} hasShadow flagOutOfStock />
  );

type ItemFormProps = {
  jacket: ReactNode;
  genre?: string | false;
  badges?: Badge[] | false;
  onPress: () => void;
};

type RowItemProps = ItemFormProps & {
  /** Needed if no text of the item names the book. */
  accessibilityLabel?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** For an area that repeats the button beside it: it takes presses, but keyboards and screen readers skip it. */
const silent = { accessible: false, tabIndex: -1 } as const;

/** A jacket with the details beside it. The tags are buttons too, so they can't lie in one that opens the book. */
export const RowItem = ({
  jacket,
  genre,
  badges,
  onPress,
  accessibilityLabel,
  children,
  style,
}: RowItemProps) => {
  const button = { accessibilityRole: "button", accessibilityLabel } as const;
  const dimmed = ({ pressed }: { pressed: boolean }) => pressed && styles.pressed;
  return (
    <View style={[styles.row, style]}>
      <Pressable {...(accessibilityLabel ? button : silent)} onPress={onPress} style={dimmed}>
        {jacket}
      </Pressable>
      <View style={styles.details}>
        <Pressable
          {...(accessibilityLabel ? silent : button)}
          onPress={onPress}
          style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
        >
          {children}
          {genre ? <Label3 custom={styles.grey}>{genre}</Label3> : null}
        </Pressable>
        {badges && <BookTagsWrapper badges={badges} />}
      </View>
    </View>
  );
};

type StackedItemProps = ItemFormProps & {
  accessibilityLabel: string | undefined;
  showsAudioMark: boolean;
  wrapGenre: boolean;
  /** A badge that isn't among those of the book's record. */
  extraBadge?: Badge | false;
  showTooltip?: boolean;
  width?: DimensionValue;
};

/** The details under the jacket. */
export const StackedItem = ({
  jacket,
  genre,
  badges,
  onPress,
  accessibilityLabel,
  showsAudioMark,
  wrapGenre,
  extraBadge,
  showTooltip = true,
  width,
}: StackedItemProps) => {
  const tags = (
    <>
      {badges && badges.length > 0 ? (
        <View style={styles.badges}>
          <BookTagsWrapper badges={badges} isList showTooltip={showTooltip} />
        </View>
      ) : null}
      {extraBadge && (
        <View style={styles.badges}>
          <BookTagsWrapper badges={[extraBadge]} showTooltip={showTooltip} />
        </View>
      )}
    </>
  );
  return (
    <View style={[styles.stacked, { width }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={({ pressed }) => [styles.stacked, pressed && styles.pressed]}
      >
        {jacket}
        {(genre || showsAudioMark) && (
          <View style={[styles.line, wrapGenre && styles.column]}>
            {genre ? (
              <Label3 center custom={[styles.grey, styles.stackedGenre]}>
                {genre}
              </Label3>
            ) : null}
            {showsAudioMark && <AudioMark />}
          </View>
        )}
        {!showTooltip && tags}
      </Pressable>
      {/* With a tooltip the tags are buttons, which can't lie inside another button. */}
      {showTooltip && tags}
    </View>
  );
};
