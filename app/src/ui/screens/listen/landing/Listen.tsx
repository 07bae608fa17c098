/*
 * Chooses what the tab shows from the connection and the account. Online without an account id,
 * that is the login form; otherwise it is a scrolling page of blocks with the banners after it.
 * Mounting the screen also marks one message as seen if its notification is due.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useNotifications } from "@/providers/NotificationsProvider";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { FootRoom } from "@/ui/containers/frames/FootRoom";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { OfflineBanner } from "@/ui/screens/listen/OfflineBanner";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AudioBooksBlock } from "./AudioBooksBlock";
import { ForFreeBlock } from "./ForFreeBlock";
import { FreeAudiobooksPreviewExp } from "./FreeAudiobooksPreviewExp";

const FREE_AUDIOBOOK_MESSAGE = 49;

/** The Listen tab's first screen: previews, podcasts, and the member's audiobooks. */
export const Listen = () => {
  const { account, markMessageAsSeen } = useAccount();
  const { isOnline } = useAppStatus();
  const { showFreeAudiobookNotification } = useNotifications();

  // An effect event sees the values of the latest render, so the effect below can leave its
  // dependencies empty.
  const clearNotice = useEffectEvent(() => {
    if (showFreeAudiobookNotification()) void markMessageAsSeen(FREE_AUDIOBOOK_MESSAGE);
  });
  // Runs once on mount, also when the login form is shown, since the hooks stand before that
  // return.
  useEffect(() => clearNotice(), []);

  // Offline, a missing account doesn't lead to the form, and the page with its offline content is
  // shown.
  if (isOnline && !account?.id) return <LoginForm />;

  const type = account?.policy?.type;
  const canBuyAudiobooks = (type === "Member" || type === "Rejoin") && account?.countryCode !== "CA";
  return (
    <ErrorBoundary>
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <FreeAudiobooksPreviewExp />
          <ForFreeBlock isOnline={isOnline} />
          {(!isOnline || canBuyAudiobooks) && <AudioBooksBlock />}
          <FootRoom />
        </ScrollView>
        <PromoBanner />
        {!isOnline && <OfflineBanner />}
      </View>
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  content: { paddingTop: 24, paddingBottom: 20 },
});
