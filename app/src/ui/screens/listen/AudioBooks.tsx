/*
 * Builds the Listen page from shared blocks: the header, the earnings, the purchased audiobooks
 * and the notices for being offline. The connection decides much of it, since without one the
 * earnings disappear and a banner appears.
 */
import { useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { AudiobookEarningsBlock } from "@/ui/components/audio-books/AudiobookEarningsBlock";
import { LibraryEmptyBlock } from "@/ui/components/audio-books/LibraryEmptyBlock";
import { OfflineToast } from "@/ui/components/audio-books/OfflineToast";
import { PurchasedAudioBooks } from "@/ui/components/audio-books/PurchasedAudioBooks";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageHeader } from "@/ui/elements/text/Headers";
import { OfflineBanner } from "./OfflineBanner";

/** The Listen tab's page while the listening screens are switched off. */
export const AudioBooks = () => {
  const { account } = useAccount();
  const { appMode, isOnline } = useAppStatus();
  // Kept here because two siblings need it: PurchasedAudioBooks gets the setter and OfflineToast
  // reads the value.
  const [showOffLineToast, setShowOffLineToast] = useState(false);
  // Both header options go off without a connection, and also with one whenever the mode is
  // anything but "all-systems-go".
  const isHeaderOff = !isOnline || appMode !== "all-systems-go";
  // The banner and the toast sit outside the scroll view, so they do not scroll away with the
  // books.
  return (
    <ErrorBoundary>
      <DynamicHeaderScrollView
        pageTitle="Listen"
        disableLeftOption={isHeaderOff}
        disableRightOption={isHeaderOff}
      >
        <PageHeader bottom={40}>Listen</PageHeader>
        {isOnline && (
          <AudiobookEarningsBlock
            totalEarningsCount={account?.loyaltyStats?.earnings ?? 0}
            top={0}
            bottom={10}
          />
        )}
        <PurchasedAudioBooks
          isOnline={isOnline}
          setShowOffLineToast={setShowOffLineToast}
          whenEmpty={<LibraryEmptyBlock appMode={appMode} isOnline={isOnline} />}
        />
      </DynamicHeaderScrollView>
      {!isOnline && <OfflineBanner />}
      <OfflineToast showOffLineToast={showOffLineToast} />
    </ErrorBoundary>
  );
};
