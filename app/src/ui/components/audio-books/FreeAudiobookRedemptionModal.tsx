/*
 * Celebrates a free audiobook that a redeeming flow has put into `tempData.freeAudiobook`.
 * `useQuietPlayer` reacts to that value at once, while `useHandOver` opens the modal a second
 * later, so the player is out of the way by then. Closing and downloading both end in `leave`,
 * which navigates, shuts the player, closes the modal and tells the place of redemption that the
 * book is now owned.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { formatAuthors, formatFileSize } from "@/services/audio/audioFormat";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectTempData } from "@/store/slices/tempData";
import { useHandOver } from "@/store/useHandOver";
import type { Pdp } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { Divider } from "@/ui/elements/shared/Divider";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H3, H5, P1, P2, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Pauses the player and closes its full screen, which would cover the celebration. */
const useQuietPlayer = () => {
  // Read straight from the store and not from the hand-over, so the player is told to pause before
  // the modal's delay is over.
  const freeAudiobook = useAppSelector(selectTempData)?.freeAudiobook;
  const { isPlaying, togglePlayback, setExpandAudioPlayer } = usePlayer();
  // An effect event sees the latest `isPlaying` without being a dependency. If `isPlaying` were
  // one, playback started while the word is still there would be paused again.
  const hush = useEffectEvent(() => {
    setExpandAudioPlayer(false);
    // The call is a toggle, so without the check it would start a player that is paused.
    if (isPlaying) togglePlayback().catch((error) => logger.warn("The player could not pause", error));
  });
  // Runs on mount and when the redeemed book changes. Clearing the value runs it too, but then
  // nothing is hushed.
  useEffect(() => {
    if (freeAudiobook) hush();
  }, [freeAudiobook]);
};

/** Celebrates a redeemed audiobook, wherever it was redeemed. */
export const FreeAudiobookRedemptionModal = ({ exp158 }: { exp158: number }) => {
  const { navigate } = useAppNavigation();
  const { closeAudioPlayer } = usePlayer();
  const { downloadAudiobook } = useAudiobooks();
  const { isVisible, word, close } = useHandOver(({ freeAudiobook }) => freeAudiobook, { delay: 1000 });
  useQuietPlayer();

  // `forListening` is true after the download button and false after the close button. In variant
  // 1 both lead to the library; in the others, closing leads home.
  const leave = (forListening: boolean) => {
    if (forListening || exp158 === 1) navigate("MainTabNavigator", { screen: "listen" });
    else navigate("DaRireStack", { screen: "home" });
    // Not awaited: the modal closes and the status is reported even if the player fails to close.
    closeAudioPlayer().catch((error) => logger.warn("The player could not close", error));
    close();
    // The card or sheet where it was redeemed may still be open, with a spinning button.
    word.setPurchaseStatus?.("previouslyPurchased");
  };
  // Starts the download and leaves without waiting for it. A failure to start is logged, and the
  // member still lands in the library. Without an audiobook id the download is skipped, but the
  // modal closes all the same.
  const download = () => {
    const id = word.freeAudiobook?.audiobook?.id;
    // The book's row in the library shows the progress.
    if (id) downloadAudiobook(id).catch((error) => logger.warn("The download did not start", error));
    leave(true);
  };
  return (
    <PageModal
      visible={isVisible}
      title="Free audiobook"
      closeAction={() => leave(false)}
      left={0}
      right={0}
      bottom={0}
    >
      {word.freeAudiobook && (
        <ScrollView contentContainerStyle={styles.page}>
          <ConfettiBlock name="audiobook" time={80} />
          <H3 center headingLevel={1}>
            Enjoy your free audiobook!
          </H3>
          <P1 center top={12}>
            Head to your library and download to get started.
          </P1>
          <Divider left={0} right={0} top={32} bottom={12} />
          <Redeemed pdp={word.freeAudiobook} />
          {!word.freeAudiobook.audiobook?.hasFuturePubDate && (
            <Button isFullWidth top={32} onPress={download}>
              Download now to listen
            </Button>
          )}
        </ScrollView>
      )}
    </PageModal>
  );
};

/**
 * Shows the book from the kept word. The author line is left out when the list is missing or
 * empty, while the file size line is always rendered and relies on `formatFileSize` to handle a
 * missing size.
 */
const Redeemed = ({ pdp: { title, authors, audiobook } }: { pdp: Pdp }) => (
  <View style={styles.row}>
    <CachedImage
      source={{ uri: `${settings.fileHost}audiobook_covers/${audiobook?.coverImage}` }}
      style={styles.cover}
    />
    <View style={styles.texts}>
      <H5 headingLevel={2}>{title}</H5>
      {authors?.length ? (
        <P2 custom={{ color: ColorPalette.gray5 }}>{`by ${formatAuthors(authors)}`}</P2>
      ) : null}
      <P3 custom={styles.size}>{formatFileSize(audiobook?.fileSize)}</P3>
    </View>
  </View>
);

/**
 * The boundary is outermost, so an error while rendering the loader or the modal is caught here
 * and doesn't spread to the rest of the app.
 */
export const FreeAudiobookRedemptionModalExp = () => (
  <ErrorBoundary>
    <VariantLoader experimentId={158}>
      <Variant>{({ variant }) => <FreeAudiobookRedemptionModal exp158={variant} />}</Variant>
    </VariantLoader>
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20, paddingVertical: 32 },
  row: { flexDirection: "row", gap: 16 },
  cover: { width: 96, height: 96, borderRadius: 4 },
  texts: { flex: 1, gap: 4 },
  size: { fontFamily: "FoldGrotesquePro-Bold", color: ColorPalette.gray5 },
});
