/*
 * Shows the audiobook download settings, where the feature is on for the user's country, and the
 * link for deleting personal data. Pressing that link sets one flag, `isDeletionAsked`, and the
 * account decides what it opens: the log-in for a visitor, a notice to cancel first for a member,
 * or the deletion form for anyone else. The switches read and write their values through the app
 * settings provider.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSettings } from "@/providers/AppSettingsProvider";
import { useRegion } from "@/providers/RegionProvider";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { settings } from "@/settings";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { FootRoom } from "@/ui/containers/frames/FootRoom";
import { Link } from "@/ui/elements/navigation/Link";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { Label2 } from "@/ui/elements/text";
import { CancellationRequiredModal } from "./CancellationRequiredModal";
import { DeleteAccountModal } from "./DeleteAccountModal";
import { SettingSwitch } from "./SettingSwitch";

const caution = (
  <SVGImage uri={`${settings.staticAssetHost}icons/Caution_16x16.svg`} width={24} height={24} />
);

/** The settings of this device, and the way to have one's data deleted. */
export const AppSettings = () => {
  const { account } = useAccount();
  // Used when there is no account, or the account has no country code.
  const { countryHeader } = useRegion();
  const { featuresbyFeatureName } = useAppFeatures();
  // Tells whether this screen has focus. It can lose focus and stay mounted, so its state survives
  // a visit elsewhere.
  const isInFront = useIsFocused();
  const [isDeletionAsked, setIsDeletionAsked] = useState(false);
  // Also called during render below. React allows that for a component's own state, and the render
  // it causes finds the flag false, so it doesn't repeat.
  const closeDeletion = () => setIsDeletionAsked(false);
  // Depends on the policy's type alone. A "Courtesy" account, for example, is no member here and
  // may ask for deletion right away.
  const isMember = account?.policy?.type === "Member";

  // Closes the log-in when a visitor leaves it. Otherwise it would replace the settings on the next visit.
  if (isDeletionAsked && !account && !isInFront) closeDeletion();
  // The flag stays set during the log-in. Once the account arrives with this screen still in
  // front, the fitting modal opens without a second press.
  if (isDeletionAsked && !account) return <LoginForm />;

  // Both modals stay in the tree and share the flag. `isMember` splits it between them, so they
  // are never visible together.
  return (
    <ErrorBoundary>
      <ScrollView contentContainerStyle={look.page}>
        {showAppFeature(featuresbyFeatureName["Audio Books"], account?.countryCode ?? countryHeader) && (
          <DownloadSettings />
        )}
        <Link type="center" size={16} onPress={() => setIsDeletionAsked(true)}>
          Delete my personal information
        </Link>
        <FootRoom />
      </ScrollView>
      <DeleteAccountModal isVisible={isDeletionAsked && !isMember} closeAction={closeDeletion} />
      <CancellationRequiredModal isVisible={isDeletionAsked && isMember} closeAction={closeDeletion} />
    </ErrorBoundary>
  );
};

/**
 * Kept apart from the page so that it is mounted just where audiobooks are offered. The caution
 * belongs to the Wi-Fi switch and comes and goes with it.
 */
const DownloadSettings = () => {
  const { downloadOverWiFi, autoRemoveDownload, updateDownloadOverWiFi, updateAutoRemoveDownload } =
    useAppSettings();
  return (
    <View style={look.downloads}>
      <Label2 headingLevel={2}>Audiobook download</Label2>
      <SettingSwitch
        label="Download on Wi-Fi only"
        eventName="setting_download_on_wifi"
        isOn={downloadOverWiFi}
        update={updateDownloadOverWiFi}
      />
      {downloadOverWiFi && (
        <StatusMessage style="icon" icon={caution}>
          If you lose connection while downloading, your download will not pause and data will be used.
        </StatusMessage>
      )}
      <SettingSwitch
        label="Auto-remove download when finished"
        eventName="setting_remove_downloads"
        isOn={autoRemoveDownload}
        update={updateAutoRemoveDownload}
      />
    </View>
  );
};

const look = StyleSheet.create({
  page: { gap: 32, paddingVertical: 32, paddingHorizontal: 20 },
  downloads: { gap: 12 },
});
