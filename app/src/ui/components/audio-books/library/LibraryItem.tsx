/*
 * Shows one purchased audiobook as a row with its cover, its status and a menu. The book comes
 * from the surrounding `Audiobook`, while the operations and the state of the phone come in as
 * props. A press is decided by the download status first and by the player second. Downloads asked
 * for by a press or from the menu meet in `requestDownload`, which holds the checks they share.
 * Operations are started without waiting, and their failures go to the log.
 */
import { useContext, useState } from "react";
import { Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { type AudiobooksContextValue, useAudiobook } from "@/providers/AudiobooksProvider";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { formatAuthors } from "@/services/audio/audioFormat";
import { hasArchiveDownloads } from "@/services/audio/hasArchiveDownloads";
import { logger } from "@/services/logger";
import type { AudiobookLibraryItem } from "@/types";
import { ThreeDots } from "@/ui/elements/icons/ThreeDots";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudiobookPlaceholder } from "@/ui/elements/product/AudiobookPlaceholder";
import { H6Alt, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { LibraryItemMenu } from "./LibraryItemMenu";
import { LibraryItemStatusIndicator } from "./LibraryItemStatusIndicator";

type LibraryItemProps = Pick<
  AudiobooksContextValue,
  "downloadAudiobook" | "deleteAudiobook" | "playAudiobook" | "canDownload"
> & {
  /**
   * Counted from 0 and spoken in the accessibility label.
   */
  index: number;
  /**
   * Rows draw only their top border, so the last one adds the line at the bottom.
   */
  isLast: boolean;
  isOnline: boolean;
  isPowerSave: boolean;
  setExpandAudioPlayer: (isExpanded: boolean) => void;
  /** Called when a download can't start now. */
  showToast: () => void;
};

/** A purchased audiobook: a press downloads it, plays it, or opens the player that holds it. */
export const LibraryItem = (props: LibraryItemProps) => {
  // The row is a component of its own so that its hooks run only when there is a book. Without one
  // nothing is drawn.
  const book = useAudiobook();
  return book && <Row {...props} book={book} />;
};

/**
 * For operations nobody waits for: a rejection is logged with `line` and not shown to the member.
 */
const unheard = (line: string, action: Promise<void>) => {
  action.catch((error) => logger.warn(line, error));
};

const Row = ({ book, ...props }: LibraryItemProps & { book: AudiobookLibraryItem }) => {
  const { index, isLast, isOnline, isPowerSave, canDownload } = props;
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { navigate } = useAppNavigation();
  const { showExp118 } = useContext(MerchExp118Context);
  const { digitalAssetId: id, title, authors, downloadStatus, playerStatus, progress } = book;
  const closeMenu = () => setIsMenuOpen(false);
  // Gives the menu's events the same two product fields.
  const logMenu = (name: string) => void logEvent(name, { productTitle: title, productId: id });

  // Expects the caller to have dealt with power saving, which is checked in `press` and not here.
  const requestDownload = () => {
    // Logged before the checks, so it counts requests and not downloads started.
    void logEvent("clicked_download_from_Library", { id });
    if (!isOnline || !canDownload) {
      props.showToast();
      return;
    }
    // A book that isn't out yet is passed over without a toast. Its row has no menu button either.
    if (book.hasFuturePubDate) return;
    unheard("An audiobook's download did not start", props.downloadAudiobook(id));
    closeMenu();
  };

  // With power saving on, a press on a book that isn't downloaded does nothing, not even a toast.
  // Statuses other than the two named here go on to the player checks, so a book needn't be fully
  // downloaded if the player calls it playable.
  const press = () => {
    const { status } = downloadStatus;
    if (status === "not-downloaded" || status === "failed") {
      if (!isPowerSave) requestDownload();
      return;
    }
    // With archive downloads a book can be on the phone before it is playable. Until then the
    // press is ignored, whatever the player's status.
    const isUnpacking = hasArchiveDownloads && status === "downloaded" && !playerStatus.isPlayable;
    if (isUnpacking) return;
    // A book that is playing isn't started again; the press only brings up its player. Any other
    // playable book starts.
    if (playerStatus.status === "playing") {
      props.setExpandAudioPlayer(true);
    } else if (playerStatus.isPlayable) {
      void logEvent("clicked_play_audiobook", { id, downloadStatus: status });
      unheard("An audiobook can't be played", props.playAudiobook(id));
    }
  };

  const openMenu = () => {
    logMenu("opens_menu_audiobook");
    setIsMenuOpen(true);
  };
  // Closes the menu before leaving, so it isn't still open over the next screen. Both product
  // screens take the same parameters.
  const showDetails = () => {
    logMenu("opens_title_details");
    closeMenu();
    const params = { itemId: book.pdpId, origin: "AudioBook", isSelection: false, showAudioBook: true };
    navigate(showExp118 ? "audioPdp" : "pdp", params);
  };
  // The menu closes without waiting for the deletion.
  const remove = () => {
    logMenu("remove_download_from_menu");
    unheard("A downloaded audiobook stays", props.deleteAudiobook(id));
    closeMenu();
  };
  // Leads to two events, this one and the one in `requestDownload`, so the latter counts presses
  // and menu downloads together.
  const download = () => {
    logMenu("start_download_from_menu");
    requestDownload();
  };

  // Only dims the row. An offline press on a book that isn't downloaded still gets through and,
  // unless the phone saves power, raises the toast.
  const isReady = isOnline || downloadStatus.status === "downloaded";
  // The whole book area takes presses, but only the cover counts as a button for screen readers
  // and the keyboard; otherwise the same action would be met twice. Offline the cover gives way to
  // a placeholder.
  return (
    <View style={[styles.row, isLast && styles.lastRow]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={press}
        style={[styles.book, !isReady && styles.dimmed]}
      >
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`Audiobook ${index} Download Status ${downloadStatus.status} Reading Status ${progress.status}, ${title}`}
          onPress={press}
        >
          {isOnline ? (
            <AudiobookJacket img={book.audioBookImg} size="small" hasShadow />
          ) : (
            <AudiobookPlaceholder size="small" />
          )}
        </TouchableOpacity>
        <View style={styles.words}>
          <H6Alt headingLevel={2}>{title}</H6Alt>
          {authors?.length > 0 && (
            <P3 top={2} custom={{ color: ColorPalette.gray5 }}>
              By {formatAuthors(authors)}
            </P3>
          )}
          <View style={styles.status}>
            <LibraryItemStatusIndicator
              book={book}
              canDownload={canDownload}
              isPowerSave={isPowerSave}
              isOffline={!isOnline}
            />
          </View>
        </View>
      </Pressable>
      {!book.hasFuturePubDate && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="threeDotsButton"
          onPress={openMenu}
          style={styles.dots}
        >
          <ThreeDots size={20} />
        </TouchableOpacity>
      )}
      <LibraryItemMenu
        book={book}
        visible={isMenuOpen}
        isOnline={isOnline}
        close={closeMenu}
        showDetails={showDetails}
        remove={remove}
        download={download}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 16,
    borderTopWidth: 1,
    borderColor: ColorPalette.gray2,
  },
  lastRow: { borderBottomWidth: 1 },
  book: { flex: 1, flexDirection: "row", alignItems: "center" },
  dimmed: { opacity: 0.5 },
  words: { flex: 1, marginLeft: 16 },
  status: { marginTop: 6 },
  dots: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
});
