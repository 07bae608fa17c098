import { createContext, type ReactNode, useContext, useEffect, useRef, useSyncExternalStore } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSettings } from "@/providers/AppSettingsProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { ReadingChallenge2024Context } from "@/providers/ReadingChallenge2024Provider";
import { useRegion } from "@/providers/RegionProvider";
import { logger } from "@/services/logger";
import { useClubRead } from "@/services/useClubRead";
import type { Account, AudiobookLibraryItem, AudiobookPurchase, PdpAudiobook } from "@/types";
import { claimLibrary, memoryLibrary } from "./audiobooks/audiobookLibrary";
import { createPurchases } from "./audiobooks/createPurchases";
import { downloadAudiobook } from "./audiobooks/downloads/downloadAudiobook";
import { loadLibrary, mergeFromClub } from "./audiobooks/loadLibrary";
import { playAudiobook, playPreview } from "./audiobooks/playAudiobook";
import { removeDownload } from "./audiobooks/removeDownload";
import { useLibraryIds } from "./audiobooks/useLibraryIds";

export interface AudiobooksContextValue {
  /** The ids of the member's purchased audiobooks, in the club's order. */
  library: number[];
  /** Deletes the files from the device; the book stays in the library. */
  deleteAudiobook: (digitalAssetId: number) => Promise<void>;
  /** Does nothing while downloads aren't allowed. */
  downloadAudiobook: (digitalAssetId: number) => Promise<void>;
  /**
   * Sends one order at a time for each audiobook: further calls meanwhile get the outcome of the pending one.
   * `redeemFreeAudiobook` does the same.
   */
  purchaseAudiobook: (
    digitalAssetId: number,
    withAccount?: boolean,
    isAudioBookSelection?: boolean,
  ) => Promise<AudiobookPurchase>;
  redeemFreeAudiobook: (digitalAssetId: number) => Promise<AudiobookPurchase>;
  /** Never fails. Yields whether the club has taken the request. */
  requestAudiobook: (productId: number) => Promise<boolean>;
  refreshFromBackend: () => Promise<void>;
  /** Fails when the book can't be played. */
  playAudiobook: (digitalAssetId: number) => Promise<void>;
  playPreview: (audiobook: PdpAudiobook) => Promise<void>;
  canDownload: boolean;
  isOffline: boolean;
}

const deleteAudiobook = (digitalAssetId: number) => removeDownload(memoryLibrary, digitalAssetId);
const nothingYet = async () => {};

export const AudiobooksContext = createContext<AudiobooksContextValue>({
  library: [],
  deleteAudiobook,
  downloadAudiobook: nothingYet,
  ...createPurchases({ setAccount: () => {}, getReadingChallenge: nothingYet }),
  refreshFromBackend: nothingYet,
  playAudiobook,
  playPreview,
  canDownload: false,
  isOffline: true,
});

/** An order changes at least one of these. After one on another device, the next read of the account has the change. */
const tracesOfOrders = ({ audiobooksPurchasedThisCycle, loyaltyStats, coupons }: Account) =>
  [
    audiobooksPurchasedThisCycle,
    loyaltyStats?.earnings,
    ...(coupons ?? []).map(({ status }) => status),
  ].join();

/**
 * Loads the signed-in member's library, and reads it from the club whenever the connection is back or the account tells
 * of a new order.
 */
const useMemberLibrary = (account: Account | undefined, isOnline: boolean) => {
  const member = account?.id;
  const before = useRef<number | undefined>(undefined);
  const claim = useRef<Promise<void>>(undefined);
  useEffect(() => {
    const hasLeft = before.current !== undefined && member === undefined;
    before.current = member;
    const update = async () => {
      await loadLibrary();
      if (hasLeft && isOnline) memoryLibrary.dispatch({ type: "replace", payload: [] });
      if (member !== undefined) await claimLibrary(member);
    };
    claim.current = update().catch((error) => logger.warn("Error initializing library", error));
  }, [member, isOnline]);

  const readLibrary = async () => {
    await claim.current;
    await mergeFromClub();
  };
  // `isOnline` is part of the key, so that the library is read again at each new connection.
  useClubRead(["audiobookLibrary", isOnline], readLibrary, {
    isWanted: member !== undefined && isOnline,
    asOf: account && tracesOfOrders(account),
  });
};

/** The member's purchased audiobooks, with everything that can be done with them. */
export const AudiobooksProvider = ({ children }: { children?: ReactNode }) => {
  const { account, setAccount } = useAccount();
  const { isOnline, connectionStatus } = useAppStatus();
  const { downloadOverWiFi } = useAppSettings();
  const { getReadingChallenge } = useContext(ReadingChallenge2024Context);
  const library = useLibraryIds();
  useMemberLibrary(account, isOnline);

  const canDownload = isOnline && !(downloadOverWiFi && connectionStatus.type !== "wifi");
  const value: AudiobooksContextValue = {
    library,
    deleteAudiobook,
    downloadAudiobook: async (id) => {
      if (canDownload) await downloadAudiobook(id);
    },
    ...createPurchases({ account, setAccount, getReadingChallenge }),
    refreshFromBackend: async () => {
      if (isOnline) await mergeFromClub();
    },
    playAudiobook,
    playPreview,
    canDownload,
    isOffline: !isOnline,
  };
  return <AudiobooksContext.Provider value={value}>{children}</AudiobooksContext.Provider>;
};

export const useAudiobooks = () => useContext(AudiobooksContext);

const AudiobookContext = createContext<AudiobookLibraryItem | null>(null);

/** Provides the audiobook with this id to `useAudiobook` in the components inside. */
export const Audiobook = ({ id, children }: { id: number; children?: ReactNode }) => {
  const { subscribe, get } = memoryLibrary;
  const book = useSyncExternalStore(
    subscribe,
    () => get().find(({ digitalAssetId }) => digitalAssetId === id) ?? null,
  );
  return <AudiobookContext.Provider value={book}>{children}</AudiobookContext.Provider>;
};

export const useAudiobook = () => useContext(AudiobookContext);

/** Audiobooks are not sold in Canada; the ones a member owns can be heard without a connection. */
export const useAudiobooksFeature = () => {
  const { canadaMode } = useRegion();
  const { isOnline } = useAppStatus();
  const { library } = useAudiobooks();
  const showOfflineAudiobooks = !canadaMode && !isOnline && library.length > 0;
  return { showOfflineAudiobooks, shouldShowAudioBooks: !canadaMode || showOfflineAudiobooks };
};
