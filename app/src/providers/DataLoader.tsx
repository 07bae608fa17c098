import { type ReactNode, useContext, useEffect, useRef } from "react";
import { apiClient } from "@/api/apiClient";
import { appFeatureApi } from "@/api/appFeatureApi";
import { browser } from "@/platform/browser";
import { type AppLifecycleState, lifecycle } from "@/platform/lifecycle";
import { NotificationBridge } from "@/platform/nativeBridges";
import { useAccount } from "@/providers/AccountProvider";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { appStateTracker } from "@/providers/dataLoader/appStateTracker";
import { useCatchUp } from "@/providers/dataLoader/useCatchUp";
import { useClubLoad } from "@/providers/dataLoader/useClubLoad";
import { useStart } from "@/providers/dataLoader/useStart";
import { logger } from "@/services/logger";
import { useFollow } from "@/services/useFollow";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { setAppFeatures } from "@/store/actions";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";
import { AppNotification } from "@/ui/screens/appMode/AppNotification";
import { LoadingOverview } from "@/ui/screens/appMode/LoadingOverview";
import { SitePizza } from "@/ui/screens/appMode/SitePizza";

const membershipPage = `${settings.websiteHost}my-account/my-membership`;

const logged = (flow: Promise<unknown>) => {
  flow.catch((e) => logger.warn("TCL: DataLoader -> e", e));
};

/**
 * Loads the club at the start, after a sign-in and when the app comes back from the background. Until then it shows
 * the loading page, and after that the app, a notice about the account or the emergency page.
 */
export const DataLoader = ({ children }: { children?: ReactNode }) => {
  const dispatch = useAppDispatch();
  const { account } = useAccount();
  const appStatus = useContext(AppStatusContext);
  const { connectionStatus } = appStatus;
  const { isConnected } = connectionStatus;
  const club = useClubLoad();
  const { view, canSignIn, followAccount } = club;
  const catchUp = useCatchUp(club);
  const { stage, hasFailed, connectAnew } = useStart(club, catchUp);
  const isLoaded = stage !== "loading";
  const lastAppState = useRef<AppLifecycleState>(lifecycle.current());

  const followAppState = async (state: AppLifecycleState) => {
    appStateTracker._handleAppStateChange(state);
    const previous = lastAppState.current;
    lastAppState.current = state;
    if (state !== "active") return;
    if (!previous || previous === "background") {
      // A suspended app gets some responses only when it wakes, and they may be days old.
      apiClient.forgetAhead();
      // Until a start has signed the member in, only a start may: a second sign-in would load everything again.
      if (stage !== "open") await connectAnew();
      else if (await catchUp()) await NotificationBridge?.clearNotifications();
    }
    dispatch(setAppFeatures(await appFeatureApi.getAppFeatures()));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the account counts, not the end of the loading
  useEffect(() => {
    logged(followAccount(isLoaded));
  }, [account]);

  useEffect(() => lifecycle.subscribe((state) => logged(followAppState(state))));

  useEffect(
    () =>
      lifecycle.subscribeToUrls((url) => {
        if (url === membershipPage) browser.dismiss();
      }),
    [],
  );

  // After a start whose sign-in got no response, the member sees the visitors' pages.
  const findMember = async () => {
    const isVisited = stage === "open" && view !== "SiteEmergency" && !account;
    if (isVisited && (await canSignIn())) await catchUp();
  };
  useFollow([stage], () => logged(findMember()));

  // The connection is back after a start without one. Until the member is signed in, the app behaves as offline:
  // otherwise it would ask them to log in.
  const isConnecting = stage === "offline" && isConnected === true;
  const statusInside = isConnecting
    ? { ...appStatus, isConnecting, connectionStatus: { ...connectionStatus, isConnected: false } }
    : appStatus;

  const content = () => {
    if (!isLoaded) {
      // `LoadingOverview` covers the screens until the connection is known: they would be rendered for nothing.
      if (isConnected === undefined) return null;
      return isConnected ? <LoadingContent hasFailed={hasFailed} onRetry={connectAnew} /> : children;
    }
    if (view === "SiteEmergency") return <SitePizza />;
    if (view === "AppNotice") return <AppNotification />;
    return children;
  };

  return (
    <>
      <AppStatusContext.Provider value={statusInside}>{content()}</AppStatusContext.Provider>
      <LoadingOverview appLoaded={isLoaded || isConnected !== undefined} />
    </>
  );
};
