/*
 * Lists the member's audiobooks under their earnings, in a scroll view that has no header of its
 * own. The connection and the app's mode come from useAppStatus and are passed down to the list
 * and to the block that replaces it when it is empty. Unlike the Listen page, this one keeps the
 * earnings in view while offline.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useLibraryIds } from "@/providers/audiobooks/useLibraryIds";
import { AudiobookEarningsBlock } from "@/ui/components/audio-books/AudiobookEarningsBlock";
import { LibraryEmptyBlock } from "@/ui/components/audio-books/LibraryEmptyBlock";
import { OfflineToast } from "@/ui/components/audio-books/OfflineToast";
import { PurchasedAudioBooks } from "@/ui/components/audio-books/PurchasedAudioBooks";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { OfflineBanner } from "./OfflineBanner";

/** The page "Your audiobooks". */
export const AudioBooksListenComponent = () => {
  const { account } = useAccount();
  const { appMode, isOnline } = useAppStatus();
  // Only tightens the space under the earnings, 20 in place of 32; what an empty library shows is
  // left to whenEmpty.
  const isEmpty = useLibraryIds().length === 0;
  // Set from inside PurchasedAudioBooks and read by OfflineToast, so it lives in their common
  // parent.
  const [showOffLineToast, setShowOffLineToast] = useState(false);
  return (
    <ErrorBoundary>
      <View style={{ flex: 1, backgroundColor: ColorPalette.white }}>
        <ScrollViewWithAnimatedPosition contentContainerStyle={styles.content}>
          <AudiobookEarningsBlock
            totalEarningsCount={account?.loyaltyStats?.earnings ?? 0}
            top={0}
            bottom={isEmpty ? 20 : 32}
          />
          <PurchasedAudioBooks
            isOnline={isOnline}
            setShowOffLineToast={setShowOffLineToast}
            whenEmpty={<LibraryEmptyBlock appMode={appMode} isOnline={isOnline} />}
          />
        </ScrollViewWithAnimatedPosition>
        {!isOnline && <OfflineBanner />}
        <OfflineToast showOffLineToast={showOffLineToast} />
      </View>
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: 12, paddingBottom: 20 } });
