/*
 * Shows one book either as a row or as a stacked item. `useBookListItem` works out the audio form,
 * the audio mark and the press handler; the parts that both layouts need are gathered in `form`,
 * and the chosen layout adds its own. Title and author are drawn by the row alone, even if they
 * are switched on for a stacked item.
 */
import type { DimensionValue, StyleProp, ViewStyle } from "react-native";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { H5Alt, P2Alt } from "@/ui/elements/text";
import { ItemJacket, RowItem, StackedItem } from "./BookItemForms";
import type { BookListItemProps } from "./BookListItem";
import { bookListItemStyles } from "./bookListItemStyles";
import { useBookListItem, yrvnFinalistBadge } from "./useBookListItem";

export { bookListItemStyles as listBlockStyles };

/**
 * The label for screen readers is built here from title and index, so callers can't pass one.
 */
export type ListBlockProps = Omit<
  BookListItemProps,
  "isAudiobook" | "showAudioIcon" | "accessibilityLabel"
> & {
  /** The width of the item if it is stacked. */
  itemWidth?: DimensionValue;
  /**
   * Affects the stacked item only, just as `rowStyles` affects only the row.
   */
  hideAudioIcon?: boolean;
  rowStyles?: StyleProp<ViewStyle>;
  /** The item's place in its grid. */
  index?: number;
};

/** One book of a grid, of search results or of the to-be-read list. */
export const ListBlock = ({
  thumbnail,
  size = JacketSizes.Large,
  stacked = false,
  showGenre = false,
  showBadges = false,
  showTitle = false,
  showAuthor = false,
  showYRVNBadges = false,
  wrapGenre = false,
  itemWidth = 120,
  hideAudioIcon = false,
  rowStyles,
  index,
  ...facts
}: ListBlockProps) => {
  // The hook has to run before the early return, or the number of hooks would change once a book
  // arrives. `facts` holds the remaining props, such as `origin`, and comes last, so it wins over
  // the two named before it.
  const { isAudioForm, hasAudioMark, press } = useBookListItem({ thumbnail, opensLitMag: true, ...facts });
  if (!thumbnail) return null;

  const { title, authors } = thumbnail;
  const form = {
    jacket: <ItemJacket thumbnail={thumbnail} isAudio={isAudioForm} size={size} />,
    genre: showGenre && thumbnail.mainGenre,
    badges: showBadges && thumbnail.badges,
    onPress: press,
  };
  // Index 3 gives "BookGridItem-3, The Salt Road". The comparison with `undefined` lets index 0
  // have its prefix as well. A row that shows its title needs no label of its own.
  return stacked ? (
    <StackedItem
      {...form}
      accessibilityLabel={index === undefined ? title : `BookGridItem-${index}, ${title}`}
      showsAudioMark={hasAudioMark && !hideAudioIcon}
      wrapGenre={wrapGenre}
      extraBadge={showYRVNBadges && yrvnFinalistBadge}
      showTooltip={false}
      width={itemWidth}
    />
  ) : (
    <RowItem {...form} accessibilityLabel={showTitle ? undefined : title} style={rowStyles}>
      {showTitle && <H5Alt>{title}</H5Alt>}
      {showAuthor && authors?.[0] ? (
        <P2Alt custom={bookListItemStyles.grey}>{`by ${authors[0]}`}</P2Alt>
      ) : null}
    </RowItem>
  );
};
