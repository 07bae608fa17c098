/*
 * Lists the member's audiobooks and decides what stands in their place while there are none. The
 * ids come from the audiobooks context, and a backend read refreshes them. Each id gets its own
 * `Audiobook` wrapper, inside which the row finds its book. Connection, power saving and leave to
 * download are read once here and passed down, so the rows agree.
 */
import { useFocusEffect } from "@react-navigation/native";
import { type ReactNode, useCallback, useState } from "react";
import { powerSave } from "@/platform/powerSave";
import { Audiobook, useAudiobooks } from "@/providers/AudiobooksProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { useClubRead } from "@/services/useClubRead";
import { useToday } from "@/services/useToday";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { LibraryItem } from "./library/LibraryItem";
import { useToast } from "./library/useToast";

type PurchasedAudioBooksProps = {
  isOnline: boolean;
  setShowOffLineToast: (isShown: boolean) => void;
  /** The number of books to show; by default all. */
  limit?: number;
  /** Shown to a member who has no audiobooks. */
  whenEmpty: ReactNode;
};

/**
 * False until the phone has answered. Asks again at each focus and at each change reported while
 * the screen has focus.
 */
const usePowerSave = () => {
  const [isPowerSave, setIsPowerSave] = useState(false);
  // The callback must stay the same between renders, or the effect would subscribe anew each time.
  // What `subscribe` returns serves as the cleanup on blur.
  useFocusEffect(
    useCallback(() => {
      // A failed reading is dropped and the last known value stays.
      const ask = () => void powerSave.isPowerSaveModeEnabled().then(setIsPowerSave, () => {});
      ask();
      return powerSave.subscribe(ask);
    }, []),
  );
  return isPowerSave;
};

/** The member's audiobooks with their downloads. */
export const PurchasedAudioBooks = ({
  isOnline,
  setShowOffLineToast,
  limit,
  whenEmpty,
}: PurchasedAudioBooksProps) => {
  const { library, refreshFromBackend, canDownload, ...operations } = useAudiobooks();
  const { setExpandAudioPlayer } = usePlayer();
  const isPowerSave = usePowerSave();
  const showToast = useToast(setShowOffLineToast);

  // Finds books that have come out since, or were bought on the website. Those already listed can be played meanwhile.
  const { isHere, hasFailed, readAgain } = useClubRead(
    ["purchasedAudiobooks", isOnline],
    refreshFromBackend,
    {
      isWanted: isOnline,
      asOf: useToday(),
    },
  );

  // Offline no read is wanted, so waiting for one would spin forever; `whenEmpty` shows at once
  // instead. A failed read only matters here: books already listed stay on screen without an
  // error.
  if (library.length === 0) {
    if (hasFailed) return <ComponentErrorBlock top={12} refresh={readAgain} />;
    return isOnline && !isHere ? <Spinner size="large" top={40} /> : whenEmpty;
  }
  // A limit of 0 counts as no limit. With a limit of 3 and five books, the third is the last row.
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
