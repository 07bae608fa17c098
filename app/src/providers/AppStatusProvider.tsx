/*
 * Keeps the device's connection status and the app's mode for the components inside. The status
 * comes from one fetch at mount, from the network subscription and from `checkConnection`, and all
 * three write the same state. `useAppStatus` derives the two flags from it at each call.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { network } from "@/platform/network";
import type { AppMode, ConnectionStatus } from "@/types";

type AppStatusContextValue = {
  connectionStatus: ConnectionStatus;
  /**
   * The connection is back, but the club hasn't answered yet who is signed in. Until then the app behaves as offline.
   */
  isConnecting?: boolean;
  checkConnection: () => Promise<void>;
  setAppMode: (mode: AppMode) => void;
  appMode: AppMode;
};

export const AppStatusContext = createContext<AppStatusContextValue>({
  connectionStatus: { details: null, isConnected: false, isInternetReachable: false, type: "none" },
  checkConnection: async () => {},
  setAppMode: () => {},
  appMode: "all-systems-go",
});

export const AppStatusProvider = ({ children }: { children?: ReactNode }) => {
  // Empty until the network first answers, so `isOnline` starts as false.
  const [connectionStatus, setConnectionStatus] = useState<ConnectionStatus>({});
  const [appMode, setAppMode] = useState<AppMode>("all-systems-go");

  // A failed fetch rejects to the caller, unlike the one at mount, and leaves the status as it
  // was.
  const checkConnection = async () => setConnectionStatus(await network.fetch());

  useEffect(() => {
    network.fetch().then(setConnectionStatus, () => {});
    // The returned function becomes the effect's cleanup at unmount.
    return network.subscribe(setConnectionStatus);
  }, []);

  return (
    <AppStatusContext.Provider value={{ connectionStatus, checkConnection, setAppMode, appMode }}>
      {children}
    </AppStatusContext.Provider>
  );
};

export const useAppStatus = () => {
  const status = useContext(AppStatusContext);
  // The strict comparison makes a null or undefined `isConnected` count as offline.
  return {
    ...status,
    isOnline: status.connectionStatus.isConnected === true,
    isMaintenanceOn: status.appMode === "site-maintenance",
  };
};
