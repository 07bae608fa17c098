import { appFeatureApi } from "@/api/appFeatureApi";
import { cycleApi } from "@/api/cycleApi";
import { giftApi } from "@/api/giftApi";
import { messageApi } from "@/api/messageApi";
import { promoApi } from "@/api/promoApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import {
  setAppFeatures,
  setBanners,
  setCurrentCycle,
  setDefaultMonthlyLeadPrices,
  setFlexPercent,
  setLandingPages,
  setLitMagPdpId,
  setNextCycle,
  setPickingPeriod,
  setPreviousCycle,
  setRafPromo,
  setRafPromoCA,
  setTheme,
  setTranche,
} from "@/store/actions";

export const readSwitches = () =>
  storeSettingsApi.getFields(["pickingPeriodOpen", "maintenance", "emergency"]);
export const readMonthSettings = () => storeSettingsApi.getFields(["litMagPdpId", "rafPromo", "rafPromoCA"]);

const readCycles = async () => {
  const cycle = await storeSettingsApi.getCurrentCycle();
  if (!cycle) throw new Error("The club has no current cycle");
  const [next, previous] = await Promise.all([
    cycleApi.getCycle(cycle.id + 1),
    cycleApi.getCycle(cycle.id - 1),
  ]);
  return { cycle, next, previous };
};

const readMonth = async (isCanadian: () => boolean, isPickingPeriodOpen: boolean | undefined) => {
  const [
    { cycle, next, previous },
    flexPercent,
    theme,
    tranche,
    banners,
    landingPages,
    features,
    prices,
    settings,
  ] = await Promise.all([
    readCycles(),
    storeSettingsApi.getFlexPercent(),
    storeSettingsApi.getTheme(isCanadian()),
    storeSettingsApi.getTrancheData(),
    promoApi.getBanners(),
    giftApi.getLandingPages(),
    appFeatureApi.getAppFeatures(),
    storeSettingsApi.getDefaultMonthlyLeadPrices(),
    readMonthSettings(),
  ]);
  return [
    setPickingPeriod(isPickingPeriodOpen),
    setCurrentCycle(cycle),
    setNextCycle(next),
    setPreviousCycle(previous),
    setDefaultMonthlyLeadPrices(prices),
    setFlexPercent(flexPercent),
    setTheme(theme),
    setTranche(tranche),
    setLitMagPdpId(settings.litMagPdpId),
    setRafPromo(settings.rafPromo),
    setRafPromoCA(settings.rafPromoCA),
    setBanners(banners),
    setLandingPages(landingPages),
    setAppFeatures(features),
  ];
};

/**
 * Returns the app's mode and, if the app may open, the actions that put the month into the store. Throws if a request
 * fails, so that the store never gets a part of the month.
 */
export const readClub = async (isCanadian: () => boolean) => {
  // In an emergency this request may fail, but the switches still have to be read: they tell of the emergency.
  const readStatus = messageApi.getAccountStatus().then(
    (answer) => ({ answer }),
    (failure: unknown) => ({ failure }),
  );
  const [status, { pickingPeriodOpen, maintenance, emergency }] = await Promise.all([
    readStatus,
    readSwitches(),
  ]);
  if (emergency) return { mode: "site-emergency" } as const;
  if (maintenance) return { mode: "site-maintenance" } as const;
  if ("failure" in status) throw status.failure;
  if (status.answer !== "OK") return { mode: "app-notice" } as const;
  return { mode: "all-systems-go", actions: await readMonth(isCanadian, pickingPeriodOpen) } as const;
};
