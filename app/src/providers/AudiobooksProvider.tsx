/** Stand-in: the library of purchased audiobooks. */

import { createContext, type ReactNode, useContext } from "react";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useRegion } from "@/providers/RegionProvider";

interface AudiobooksContextValue {
  /** The ids of the member's purchased audiobooks. */
  library: string[];
}

const AudiobooksContext = createContext<AudiobooksContextValue>({ library: [] });

export const AudiobooksProvider = ({ children }: { children?: ReactNode }) => children;

export const useAudiobooks = () => useContext(AudiobooksContext);

/** Audiobooks are not sold in Canada; the ones a member owns can be heard without a connection. */
export const useAudiobooksFeature = () => {
  const { canadaMode } = useRegion();
  const { isOnline } = useAppStatus();
  const { library } = useAudiobooks();
  const showOfflineAudiobooks = !canadaMode && !isOnline && library.length > 0;
  return { showOfflineAudiobooks, shouldShowAudioBooks: !canadaMode || showOfflineAudiobooks };
};
