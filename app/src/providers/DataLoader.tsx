import { type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { apiClient } from "@/api/apiClient";
import { appFeatureApi } from "@/api/appFeatureApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { showFirstScreen } from "@/navigation/showFirstScreen";
import { browser } from "@/platform/browser";
import { type AppLifecycleState, lifecycle } from "@/platform/lifecycle";
import { NotificationBridge } from "@/platform/nativeBridges";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { appStateTracker } from "@/providers/dataLoader/appStateTracker";
import { readClub } from "@/providers/dataLoader/readClub";
import { retryWhile } from "@/providers/dataLoader/retryWhile";
import { useLostSignIn } from "@/providers/dataLoader/useLostSignIn";
import { useRegion } from "@/providers/RegionProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { appEmitter } from "@/services/appEmitter";
import { readLost } from "@/services/clubReads";
import { logger } from "@/services/logger";
import { useLatest } from "@/services/useLatest";
import { settings } from "@/settings";
import { useAppDispatch, useAppSelector } from "@/store";
import { setAppFeatures, setTheme } from "@/store/actions";
import { enterMonth } from "@/store/operations/storeSettings";
import { selectCurrentCycle } from "@/store/slices/store";
import type { AppMode } from "@/types";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";
import { AppNotification } from "@/ui/screens/appMode/AppNotification";
import { LoadingOverview } from "@/ui/screens/appMode/LoadingOverview";
import { SitePizza } from "@/ui/screens/appMode/SitePizza";

type View = "SiteEmergency" | "App" | "AppNotice";

const viewOf: Record<AppMode, View> = {
  "site-emergency": "SiteEmergency",
  "app-notice": "AppNotice",
  "site-maintenance": "App",
  "all-systems-go": "App",
};

/** "offline": the app was opened without a connection, and the member isn't signed in yet. */
type Stage = "loading" | "offline" | "open";

/** After this time without a response a start shows "Try again". */
const PATIENCE_MS = 20_000;

const membershipPage = `${settings.websiteHost}my-account/my-membership`;

/**
 * Loads the club's settings and the month into the store, and decides whether to show the app, a notice about the
 * account or the emergency page.
 */
export const DataLoader = ({ children }: { children?: ReactNode }) => {
  const dispatch = useAppDispatch();
  const { canadaMode } = useRegion();
  const { account, authenticate } = useAccount();
  const appStatus = useContext(AppStatusContext);
  const { connectionStatus, checkConnection, appMode, setAppMode } = appStatus;
  const { fetchRafSkipRenewalOfferData } = useAppFeature101();
  const { isConnected } = connectionStatus;

  const [stage, setStage] = useState<Stage>("loading");
  const isLoaded = stage !== "loading";
  const [view, setView] = useState<View>();
  const [hasFailed, setHasFailed] = useState(false);
  const [signIns, setSignIns] = useState(0);
  const hasMonth = useAppSelector((state) => selectCurrentCycle(state) !== undefined);
  const latest = useLatest({ account, canadaMode, isConnected, isLoaded, appMode, view, hasMonth });
  /** The member whom the last load or account change was for. A new record of the same member needs no full load. */
  const rememberedId = useRef<number | undefined>(undefined);
  const lastAppState = useRef<AppLifecycleState>(lifecycle.current());
  const loads = useRef({ started: 0, written: 0, signOuts: 0 });
  /** `opened` is the connection for which the start has succeeded. */
  const connects = useRef({ runs: 0, connection: 0, opened: 0 });
  const underWay = useRef<{ accountId?: number; load: Promise<void> } | undefined>(undefined);

  const isCanadian = () => {
    const countryCode = latest.current.account?.countryCode;
    return countryCode ? countryCode === "CA" : latest.current.canadaMode;
  };

  const load = async () => {
    const run = ++loads.current.started;
    const { signOuts } = loads.current;
    const accountId = signedInMember.id();
    const club = await readClub(isCanadian);
    // Ignores a load that a newer one has overtaken. After a sign-out, the former member's notice must not be shown.
    if (run < loads.current.written || signOuts !== loads.current.signOuts) return;
    loads.current.written = run;
    rememberedId.current = accountId;
    if (club.mode === "all-systems-go") {
      dispatch(enterMonth(club.actions));
      // Isn't awaited, since the app can open without the offer. It never throws.
      void fetchRafSkipRenewalOfferData();
    }
    setView(viewOf[club.mode]);
    setAppMode(club.mode);
  };

  /** More than one function notices a sign-in. They share one load. */
  const loadAll = async () => {
    const accountId = latest.current.account?.id;
    if (underWay.current && underWay.current.accountId === accountId) return underWay.current.load;
    const own = { accountId, load: load() };
    underWay.current = own;
    try {
      await own.load;
    } finally {
      if (underWay.current === own) underWay.current = undefined;
    }
  };

  /** Ends an emergency or maintenance for visitors, who have no full load that would do it. */
  const endStoppage = async () => {
    const isStopped = ["site-emergency", "site-maintenance"].includes(latest.current.appMode);
    if (!isStopped && latest.current.view !== "SiteEmergency") return;
    const { emergency, maintenance } = await storeSettingsApi.getFields(["maintenance", "emergency"]);
    if (emergency) return;
    setView("App");
    setAppMode(maintenance ? "site-maintenance" : "all-systems-go");
  };

  const signInAndLoad = async () => {
    const isSignedIn = await authenticate();
    if (isSignedIn) setSignIns((count) => count + 1);
    // On a bad connection, an earlier sign-in may have succeeded but its load failed. The month has to be loaded even
    // if this sign-in fails.
    const { account: held, hasMonth: isMonthHere } = latest.current;
    const isMonthDue = held !== undefined && held.id === signedInMember.id() && !isMonthHere;
    await (isSignedIn || isMonthDue ? loadAll() : endStoppage());
    return isSignedIn;
  };

  useEffect(() => {
    if (signIns) showFirstScreen();
  }, [signIns]);

  const connectOnce = async (connection: number) => {
    await checkConnection();
    if (isConnected) {
      const isEmergency = await storeSettingsApi.isInEmergencyMode();
      // Another run has opened the app already. A second sign-in would load everything again while the member uses
      // the app.
      if (connects.current.opened === connection) return;
      await (isEmergency ? loadAll() : signInAndLoad());
    }
    if (isConnected && connection === connects.current.connection) {
      connects.current.opened = connection;
      setStage("open");
    } else if (isConnected !== undefined) setStage((held) => (held === "loading" ? "offline" : held));
  };

  const connect = async () => {
    const run = ++connects.current.runs;
    const { connection } = connects.current;
    const isWanted = () => run === connects.current.runs && connects.current.opened !== connection;
    setHasFailed(false);
    const patience = setTimeout(() => isWanted() && setHasFailed(true), PATIENCE_MS);
    try {
      await retryWhile(() => connectOnce(connection), isWanted);
    } catch (e) {
      logger.warn("TCL: DataLoader -> connect -> e", e);
      if (!isWanted()) return;
      setHasFailed(true);
      // An app that was opened offline treats the member as a visitor until a sign-in succeeds.
      if (isConnected) setStage((held) => (held === "offline" ? "open" : held));
    } finally {
      clearTimeout(patience);
    }
  };

  /** Starts again without the pending responses, which may be lost. The earlier run may still open the app first. */
  const connectAnew = () => {
    apiClient.forgetAhead();
    underWay.current = undefined;
    return connect();
  };

  /** Compares the ids, since a member may be replaced by another one without a sign-out, after a rejected sign-in. */
  const isRemembered = () => rememberedId.current === account?.id;

  const loadForSignIn = () =>
    retryWhile(loadAll, () => !isRemembered() && latest.current.account?.id === account?.id);

  const followAccount = async () => {
    if (isLoaded && account && !isRemembered() && isConnected) await loadForSignIn();
    else if (isLoaded && !account) {
      loads.current.signOuts += 1;
      setView("App");
    } else {
      const features = await appFeatureApi.getAppFeatures();
      const theme = await storeSettingsApi.getTheme(isCanadian());
      dispatch(setTheme(theme));
      dispatch(setAppFeatures(features));
    }
    // If the member has changed during the load, it was the former one's. The next one's is still due.
    if (latest.current.account?.id === account?.id) rememberedId.current = account?.id;
  };

  const followAppState = async (state: AppLifecycleState) => {
    appStateTracker._handleAppStateChange(state);
    const previous = lastAppState.current;
    lastAppState.current = state;
    if (state !== "active") return;
    if (!previous || previous === "background") {
      // A suspended app gets some responses only when it wakes, and they may be days old.
      apiClient.forgetAhead();
      if (!isLoaded) await connectAnew();
      else if (await signInAndLoad()) {
        void readLost();
        await NotificationBridge?.clearNotifications();
      }
    }
    dispatch(setAppFeatures(await appFeatureApi.getAppFeatures()));
  };

  const logged = (flow: Promise<void>) => {
    flow.catch((e) => logger.warn("TCL: DataLoader -> e", e));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection starts a run
  useEffect(() => {
    connects.current.connection += 1;
    void (isConnected === false ? connectAnew() : connect());
  }, [isConnected]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the account counts, not the end of the loading
  useEffect(() => {
    logged(followAccount());
  }, [account]);

  useEffect(() => lifecycle.subscribe((state) => logged(followAppState(state))));

  useEffect(
    () =>
      appEmitter.on("accountNotice", () => {
        setView("AppNotice");
        setAppMode("app-notice");
      }),
    [setAppMode],
  );

  useEffect(
    () =>
      lifecycle.subscribeToUrls((url) => {
        if (url === membershipPage) browser.dismiss();
      }),
    [],
  );

  const isOpen = stage === "open" && isConnected === true && view !== "SiteEmergency";
  useLostSignIn(isOpen && !account, signInAndLoad);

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
