import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { stored } from "@/services/storedValues";

interface AppSettings {
  /** Deletes an audiobook's files once the member has finished it. */
  autoRemoveDownload: boolean;
  /** Books are downloaded on Wi-Fi alone. */
  downloadOverWiFi: boolean;
  updateAutoRemoveDownload: (value: boolean) => void;
  updateDownloadOverWiFi: (value: boolean) => void;
}

const AppSettingsContext = createContext<AppSettings>({
  autoRemoveDownload: false,
  downloadOverWiFi: false,
  updateAutoRemoveDownload: () => {},
  updateDownloadOverWiFi: () => {},
});

const useStoredFlag = (kept: typeof stored.downloadOverWiFi) => {
  const [value, setValue] = useState<boolean>();
  useEffect(() => {
    // Keeps what the member has chosen before the stored value is read. `stored` logs its own errors.
    kept.read().then(
      (read) => setValue((chosen) => chosen ?? read),
      () => {},
    );
  }, [kept]);
  const update = (next: boolean) => {
    setValue(next);
    kept.write(next).catch(() => {});
  };
  return [value ?? false, update] as const;
};

/** The settings of downloads on this device. */
export const AppSettingsProvider = ({ children }: { children?: ReactNode }) => {
  const [downloadOverWiFi, updateDownloadOverWiFi] = useStoredFlag(stored.downloadOverWiFi);
  const [autoRemoveDownload, updateAutoRemoveDownload] = useStoredFlag(stored.autoRemoveDownload);
  return (
    <AppSettingsContext.Provider
      value={{ autoRemoveDownload, downloadOverWiFi, updateAutoRemoveDownload, updateDownloadOverWiFi }}
    >
      {children}
    </AppSettingsContext.Provider>
  );
};

export const useAppSettings = () => useContext(AppSettingsContext);
