/*
 * Reads the account's status and shows the notice that comes with it, with an optional button to a
 * page outside the app and a link to log out. The read repeats whenever the account record
 * changes. A failed read signs the member out through the same `logOut` as the link, and a shared
 * guard stops a second sign-out while one is running.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { messageApi } from "@/api/messageApi";
import { browser } from "@/platform/browser";
import { Image } from "@/platform/image";
import { useAccount } from "@/providers/AccountProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import type { AccountNotice } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { NonMemberHeader } from "@/ui/elements/navigation/NonMemberHeader";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { H2, P1 } from "@/ui/elements/text";
import { parseHtmlTree } from "@/ui/elements/text/richText";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Replaces the app while the account has a notice that the member must deal with first. */
export const AppNotification = () => (
  <ErrorBoundary>
    <Notice />
  </ErrorBoundary>
);

/**
 * Separate from `AppNotification` so that the error boundary lies above it and catches what it
 * throws while rendering.
 */
const Notice = () => {
  const { account, setLogout } = useAccount();
  const [notice, setNotice] = useState<AccountNotice>();
  // A ref, not state, because it changes at once: a second press before the next render already
  // sees it.
  const isLeaving = useRef(false);

  const logOut = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    // The guard is released on failure too, so the member can try to log out again.
    setLogout(true).finally(() => {
      isLeaving.current = false;
    });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: read again for each account record only
  useEffect(() => {
    if (!account) return;
    // Belongs to this run of the effect. The cleanup clears it, and a late answer for an earlier
    // account then neither shows a notice nor signs anyone out.
    let isCurrent = true;
    // Both handlers go to the same `then`, so the second one handles a failed read and not an
    // error thrown by the first. A `catch` after it would sign the member out for both.
    messageApi.getAccountStatus().then(
      (status) => {
        // "OK" means that there is no notice any more. The last one stays until the app replaces this page.
        if (!isCurrent || !status || status === "OK") return;
        // An origin of "Cancelled" is tracked as "Cancelled Notification Screen". A notice without
        // an origin is shown but not tracked.
        if (status.origin) analyticsService.trackScreenView(`${status.origin} Notification Screen`);
        setNotice(status);
      },
      () => isCurrent && logOut(),
    );
    return () => {
      isCurrent = false;
    };
  }, [account]);

  // Until a notice arrives all of these are undefined, and the page has just its header and "Log
  // out". Each part is left out separately, and of `hed` and `dek` the first node alone is drawn.
  const { iconType, hed, dek, linkText, link } = notice ?? {};
  return (
    <View style={styles.page}>
      <NonMemberHeader showLogOut={false} />
      <ScrollView contentContainerStyle={styles.column}>
        {iconType && (
          <Image
            style={styles.picture}
            contentFit="cover"
            source={{ uri: `${settings.staticAssetHost}elements/account-${iconType}.png` }}
          />
        )}
        {hed?.[0] && (
          <H2 center top={24}>
            {parseHtmlTree(hed[0])}
          </H2>
        )}
        {dek?.[0] && (
          <P1 center top={8}>
            {parseHtmlTree(dek[0])}
          </P1>
        )}
        {linkText && (
          <Button
            isFullWidth
            top={24}
            accessibilityLabel={linkText}
            onPress={() => {
              // A button text without a link still draws the button, but pressing it does nothing.
              // A link that fails to open is logged and leaves the page as it is.
              if (link) browser.openOutside(link).catch((e) => logger.warn("TCL: AppNotification -> e", e));
            }}
          >
            {linkText}
          </Button>
        )}
        <Link mod="p1" top={12} custom={styles.logOut} onPress={logOut}>
          Log out
        </Link>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  column: { paddingTop: 24, paddingHorizontal: 20, paddingBottom: 24, alignItems: "center" },
  picture: { width: "100%", aspectRatio: 1.25, borderRadius: 16, overflow: "hidden" },
  logOut: { paddingVertical: 11 },
});
