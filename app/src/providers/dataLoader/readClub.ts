import { appFeatureApi } from "@/api/appFeatureApi";
import { cycleApi } from "@/api/cycleApi";
import { giftApi } from "@/api/giftApi";
import { messageApi } from "@/api/messageApi";
import { promoApi } from "@/api/promoApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { signedInMember } from "@/services/account/signedInMember";
import { isClubBusy } from "@/services/outcome";
import { wait } from "@/services/wait";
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

/** Seconds before a lost read is repeated. */
const pauses = [1, 3];

/**
 * Repeats a read while the club is busy. Otherwise one lost response would discard all the others. The pauses vary, so
 * that the phones of all members don't repeat in step.
 */
const patiently = async <Answer>(read: () => Promise<Answer>): Promise<Answer> => {
  const isSameMember = signedInMember.mark();
  for (const pause of pauses) {
    try {
      return await read();
    } catch (e) {
      // A sign-out fails the pending reads as if there were no response.
      if (!isClubBusy(e) || !isSameMember()) throw e;
      await wait(pause * (0.5 + Math.random()));
      if (!isSameMember()) throw e;
    }
  }
  return read();
};

export const readSwitches = () =>
  storeSettingsApi.getFields(["pickingPeriodOpen", "maintenance", "emergency"]);
export const readMonthSettings = () => storeSettingsApi.getFields(["litMagPdpId", "rafPromo", "rafPromoCA"]);

const readCycles = async () => {
  const cycle = await patiently(storeSettingsApi.getCurrentCycle);
  if (!cycle) throw new Error("The club has no current cycle");
  const [next, previous] = await Promise.all([
    patiently(() => cycleApi.getCycle(cycle.id + 1)),
    patiently(() => cycleApi.getCycle(cycle.id - 1)),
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
    patiently(storeSettingsApi.getFlexPercent),
    patiently(() => storeSettingsApi.getTheme(isCanadian())),
    patiently(storeSettingsApi.getTrancheData),
    patiently(promoApi.getBanners),
    patiently(giftApi.getLandingPages),
    patiently(appFeatureApi.getAppFeatures),
    patiently(storeSettingsApi.getDefaultMonthlyLeadPrices),
    patiently(readMonthSettings),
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
  const status = patiently(messageApi.getAccountStatus);
  // In an emergency this request may fail or take long. The switches tell of the emergency without it.
  status.catch(() => {});
  const { pickingPeriodOpen, maintenance, emergency } = await patiently(readSwitches);
  if (emergency) return { mode: "site-emergency" } as const;
  if (maintenance) return { mode: "site-maintenance" } as const;
  if ((await status) !== "OK") return { mode: "app-notice" } as const;
  return { mode: "all-systems-go", actions: await readMonth(isCanadian, pickingPeriodOpen) } as const;
};
