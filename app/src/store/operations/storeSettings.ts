/*
 * Thunks that read the club's settings through the store and ask the server only for a field that
 * no action has set yet. Each getter looks in the `store` slice, fetches on a miss, dispatches the
 * answer and returns it. A request for a setting that fails rejects the promise and leaves that
 * field unset, so the next call asks again.
 */
import { cycleApi } from "@/api/cycleApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import type { AppAction, AppThunk, RootState } from "@/store";
import {
  resetShippingStatus,
  setCurrentCycle,
  setEmergencyMode,
  setMaintenanceMode,
  setNextCycle,
  setPickingPeriod,
  setPreviousCycle,
} from "@/store/actions";
import { type StoreRecord, selectCurrentCycle } from "@/store/slices/store";
import type { Cycle } from "@/types";

// A field counts as known once any action has set it, whatever the value.
const isKnown = (state: RootState, field: keyof StoreRecord) => field in (state.store ?? {});

/** Stores what the club says of the month. A new month resets the shipping status, which is that of the old box. */
export const enterMonth =
  (actions: AppAction[]): AppThunk<void> =>
  (dispatch, getState) => {
    // Read before the loop, since the actions may replace the current cycle.
    const before = selectCurrentCycle(getState())?.id;
    for (const action of actions) dispatch(action);
    const isOther = selectCurrentCycle(getState())?.id !== before;
    // The first cycle to arrive is no change of month: from `undefined` to 12 keeps the status,
    // from 12 to 13 resets it.
    if (before !== undefined && isOther) dispatch(resetShippingStatus());
  };

export const getIsPickingPeriodOpen =
  (): AppThunk<Promise<boolean | undefined>> => async (dispatch, getState) => {
    if (isKnown(getState(), "isPickingPeriodOpen")) return getState().store?.isPickingPeriodOpen;
    const isOpen = await storeSettingsApi.isPickingPeriodOpen();
    dispatch(setPickingPeriod(isOpen));
    return isOpen;
  };

export const getCurrentCycle = (): AppThunk<Promise<Cycle | undefined>> => async (dispatch, getState) => {
  if (isKnown(getState(), "currentCycle")) return getState().store?.currentCycle;
  const cycle = await storeSettingsApi.getCurrentCycle();
  dispatch(setCurrentCycle(cycle));
  if (!cycle) return cycle;
  // The neighbours are found by id: for cycle 12, first 13 is stored, then 11. The current cycle
  // is already known by then, so a second call made meanwhile returns without waiting for them.
  dispatch(setNextCycle(await cycleApi.getCycle(cycle.id + 1)));
  dispatch(setPreviousCycle(await cycleApi.getCycle(cycle.id - 1)));
  return cycle;
};

export const isInMaintenanceMode =
  (): AppThunk<Promise<boolean | undefined>> => async (dispatch, getState) => {
    if (isKnown(getState(), "isInMaintenanceMode")) return getState().store?.isInMaintenanceMode;
    const isOn = await storeSettingsApi.isInMaintenanceMode();
    dispatch(setMaintenanceMode(isOn));
    return isOn;
  };

export const isInEmergencyMode = (): AppThunk<Promise<boolean | undefined>> => async (dispatch, getState) => {
  if (isKnown(getState(), "isInEmergencyMode")) return getState().store?.isInEmergencyMode;
  const isOn = await storeSettingsApi.isInEmergencyMode();
  dispatch(setEmergencyMode(isOn));
  return isOn;
};
