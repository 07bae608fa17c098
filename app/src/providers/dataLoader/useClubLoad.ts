import { useContext, useEffect, useRef, useState } from "react";
import { appFeatureApi } from "@/api/appFeatureApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { showFirstScreen } from "@/navigation/showFirstScreen";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { readClub } from "@/providers/dataLoader/readClub";
import { useRetryInView } from "@/providers/dataLoader/useRetryInView";
import { useRegion } from "@/providers/RegionProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { appEmitter } from "@/services/appEmitter";
import { isRefusedSignIn } from "@/services/outcome";
import { stored } from "@/services/storedValues";
import { useLatest } from "@/services/useLatest";
import { useAppDispatch, useAppSelector } from "@/store";
import { setAppFeatures, setTheme } from "@/store/actions";
import { enterMonth } from "@/store/operations/storeSettings";
import { selectCurrentCycle } from "@/store/slices/store";
import type { AppMode } from "@/types";

type View = "SiteEmergency" | "App" | "AppNotice";

const viewOf: Record<AppMode, View> = {
  "site-emergency": "SiteEmergency",
  "app-notice": "AppNotice",
  "site-maintenance": "App",
  "all-systems-go": "App",
};

/** A load that has been pending for longer may hold responses from before the phone slept, even of another month. */
const SHARED_MS = 60_000;

/**
 * Loads the club's settings and the month into the store. They also decide on the `view`: the app, a notice about the
 * account or the emergency page.
 */
export const useClubLoad = () => {
  const dispatch = useAppDispatch();
  const { canadaMode } = useRegion();
  const { account, authenticate } = useAccount();
  const { connectionStatus, appMode, setAppMode } = useContext(AppStatusContext);
  const { fetchRafSkipRenewalOfferData } = useAppFeature101();

  const retryInView = useRetryInView();

  const [view, setView] = useState<View>();
  const [signIns, setSignIns] = useState(0);
  const hasMonth = useAppSelector((state) => selectCurrentCycle(state) !== undefined);
  const latest = useLatest({ account, canadaMode, appMode, view, hasMonth });
  /** The member whom the last load or account change was for. A new record of the same member needs no full load. */
  const rememberedId = useRef<number | undefined>(undefined);
  const loads = useRef({ started: 0, written: 0, signOuts: 0 });
  const isRefused = useRef(false);
  const underWay = useRef<{ accountId?: number; since: number; load: Promise<void> } | undefined>(undefined);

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

  /** More than one function notices a sign-in. They share one load, unless the phone has slept since it began. */
  const loadAll = async () => {
    const accountId = signedInMember.id();
    const held = underWay.current;
    if (held && held.accountId === accountId && Date.now() - held.since < SHARED_MS) return held.load;
    const own = { accountId, since: Date.now(), load: load() };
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

  /** Signs the member in with the stored token. A visitor is neither signed in nor a failure. */
  const signIn = async () => {
    let failure: unknown;
    const isSignedIn = await authenticate((reason) => {
      failure = reason;
    });
    isRefused.current = isRefusedSignIn(failure);
    // The same member may log in now. The month, which this sign-in would have loaded, is still due then.
    if (isRefused.current) rememberedId.current = undefined;
    if (isSignedIn) setSignIns((count) => count + 1);
    return { isSignedIn, failure };
  };

  /** Whether another sign-in may succeed: one is stored, and the club hasn't rejected it. */
  const canSignIn = async () => !isRefused.current && Boolean(await stored.token.read());

  /** Loads what a member or a visitor needs after a sign-in. */
  const loadFor = async (isSignedIn: boolean) => {
    // On a bad connection, an earlier sign-in may have succeeded but its load failed. The month has to be loaded even
    // if this sign-in fails.
    const { account: held, hasMonth: isMonthHere } = latest.current;
    const isMonthDue = held !== undefined && held.id === signedInMember.id() && !isMonthHere;
    await (isSignedIn || isMonthDue ? loadAll() : endStoppage());
  };

  useEffect(() => {
    if (signIns) showFirstScreen();
  }, [signIns]);

  useEffect(
    () =>
      appEmitter.on("accountNotice", () => {
        setView("AppNotice");
        setAppMode("app-notice");
      }),
    [setAppMode],
  );

  /** Compares the ids, since a member may be replaced by another one without a sign-out, after a rejected sign-in. */
  const isRemembered = () => rememberedId.current === account?.id;

  /** Ends at a newer record of the account, which begins a load of its own. */
  const loadForSignIn = () =>
    retryInView(loadAll, () => !isRemembered() && latest.current.account === account);

  /** To be called after each change of the account. `isStarted` is false until the start has ended. */
  const followAccount = async (isStarted: boolean) => {
    if (isStarted && account && !isRemembered() && connectionStatus.isConnected) return loadForSignIn();
    if (isStarted && !account) {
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

  /** Makes the next load send its own requests. The responses of the pending one may be lost. */
  const forgetPendingLoad = () => {
    underWay.current = undefined;
  };

  return { view, loadAll, signIn, canSignIn, loadFor, followAccount, forgetPendingLoad };
};
