import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { powerSave } from "@/platform/powerSave";
import { Audiobook, useAudiobooks } from "@/providers/AudiobooksProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { logger } from "@/services/logger";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { LibraryItem } from "./library/LibraryItem";
import { useToast } from "./library/useToast";

type PurchasedAudioBooksProps = {
  isOnline: boolean;
  setShowOffLineToast: (isShown: boolean) => void;
  /** All without it. */
  limit?: number;
};

const usePowerSave = () => {
  const [isPowerSave, setIsPowerSave] = useState(false);
  useFocusEffect(
    useCallback(() => {
      powerSave.isPowerSaveModeEnabled().then(setIsPowerSave, () => {});
    }, []),
  );
  return isPowerSave;
};

/** The member's audiobooks with their downloads. */
export const PurchasedAudioBooks = ({ isOnline, setShowOffLineToast, limit }: PurchasedAudioBooksProps) => {
  const { library, refreshFromBackend, canDownload, ...operations } = useAudiobooks();
  const { setExpandAudioPlayer } = usePlayer();
  const isPowerSave = usePowerSave();
  const showToast = useToast(setShowOffLineToast);

  useEffect(() => {
    // The books that are here can be heard all the same.
    refreshFromBackend().catch((error) =>
      logger.warn("The audiobooks could not be brought up to date", error),
    );
  }, [refreshFromBackend]);

  const shown = limit ? library.slice(0, limit) : library;
  return (
    <PageSection top={0}>
      {shown.map((id, index) => (
        <Audiobook key={id} id={id}>
          <LibraryItem
            index={index}
            isLast={index === shown.length - 1}
            downloadAudiobook={operations.downloadAudiobook}
            deleteAudiobook={operations.deleteAudiobook}
            playAudiobook={operations.playAudiobook}
            setExpandAudioPlayer={setExpandAudioPlayer}
            isOnline={isOnline}
            canDownload={canDownload}
            isPowerSave={isPowerSave}
            showToast={showToast}
          />
        </Audiobook>
      ))}
    </PageSection>
  );
};
