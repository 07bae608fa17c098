/*
 * Shows up to three purchased audiobooks under a header whose link opens the full list. The list
 * gets the connection state and a setter, and the toast beneath it reads the value which that
 * setter changes. If there are no books, a block that depends on the app's mode and connection
 * takes the list's place.
 */
import { useState } from "react";
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { OfflineToast } from "@/ui/components/audio-books/OfflineToast";
import { PurchasedAudioBooks } from "@/ui/components/audio-books/PurchasedAudioBooks";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { Link } from "@/ui/elements/navigation/Link";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { LibraryEmptyBlock } from "./LandingEmptyBlock";

/** The first of the member's audiobooks, and the way to all of them. */
export const AudioBooksBlock = () => {
  const { appMode, isOnline } = useAppStatus();
  const { navigate } = useAppNavigation();
  // Kept here because the list sets it and the toast, its sibling, reads it.
  const [showOffLineToast, setShowOffLineToast] = useState(false);
  const viewAll = (
    <Link size={14} accessibilityLabel="viewAll" onPress={() => navigate("audiobooks")}>
      View all
    </Link>
  );
  return (
    <ErrorBoundary>
      <View>
        <CategorySectionHeader header="Your audiobooks" noBorder navLink={viewAll} />
        <PurchasedAudioBooks
          isOnline={isOnline}
          setShowOffLineToast={setShowOffLineToast}
          whenEmpty={<LibraryEmptyBlock appMode={appMode} isOnline={isOnline} />}
          limit={3}
        />
        <OfflineToast showOffLineToast={showOffLineToast} />
      </View>
    </ErrorBoundary>
  );
};
