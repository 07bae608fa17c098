/*
 * Draws a book in a list, either with the details under the jacket or beside it. `useBookListItem`
 * decides on the audio form, the audio mark and what a tap does; this component turns the `show`
 * props into parts and hands them to one of two layouts. Both get the same jacket, genre, badges
 * and press handler. Without a book nothing is drawn.
 */
import type { Pdp } from "@/types";
import { type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { P1, P3 } from "@/ui/elements/text";
import { ItemJacket, RowItem, StackedItem } from "./BookItemForms";
import { useBookListItem, yrvnFinalistBadge } from "./useBookListItem";

export type BookListItemProps = {
  thumbnail?: Pdp | null;
  /**
   * Forces the audiobook jacket only. The hook isn't told, so the tap goes by its own decision.
   */
  isAudiobook?: boolean;
  size?: JacketSize;
  /** The jacket above the details; otherwise beside them. */
  stacked?: boolean;
  showGenre?: boolean;
  showBadges?: boolean;
  /**
   * The title and the author appear only beside the jacket; the stacked form uses the title just
   * in its label.
   */
  showTitle?: boolean;
  showAuthor?: boolean;
  /**
   * Can hide the mark but not force it: the hook must allow it too, and only the stacked form has
   * one.
   */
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
  /** Comes before the title. */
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
  // Has to come before the return below, since hooks must run in the same order on every render,
  // with or without a book.
  const { isAudioForm, hasAudioMark, press } = useBookListItem({ thumbnail, ...facts });
  if (!thumbnail) return null;

  const { title, authors } = thumbnail;
  const form = {
    jacket: <ItemJacket thumbnail={thumbnail} isAudio={isAudioForm || isAudiobook} size={size} />,
    genre: showGenre && thumbnail.mainGenre,
    badges: showBadges && thumbnail.badges,
    onPress: press,
  };
  // The stacked button is read as its label and title, such as "BookListItem, The Salt Road". The
  // row gets no label, so `RowItem` makes its texts the button and keeps the jacket silent.
  return stacked ? (
    <StackedItem
      {...form}
      accessibilityLabel={`${accessibilityLabel}, ${title}`}
      showsAudioMark={hasAudioMark && showAudioIcon}
      wrapGenre={wrapGenre}
      extraBadge={showYRVNBadges && yrvnFinalistBadge}
    />
  ) : (
    <RowItem {...form}>
      {showTitle && <P1 custom={{ fontFamily: "LardentPro-SlabMedium" }}>{title}</P1>}
      {showAuthor && authors?.[0] ? <P3>{`by ${authors[0]}`}</P3> : null}
    </RowItem>
  );
};
