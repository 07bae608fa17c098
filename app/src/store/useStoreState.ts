import { useAppSelector } from "@/store";
import { type Bound, useBound } from "@/store/bound";
import {
  getCurrentCycle,
  getIsPickingPeriodOpen,
  isInEmergencyMode,
  isInMaintenanceMode,
} from "@/store/operations/storeSettings";
import { type StoreRecord, storeActions } from "@/store/slices/store";
import type { UiState } from "@/store/slices/ui";

const creators = {
  ...storeActions,
  getIsPickingPeriodOpen,
  getCurrentCycle,
  isInMaintenanceMode,
  isInEmergencyMode,
};

type StoreAccess = Omit<StoreRecord, keyof typeof creators> & Bound<typeof creators> & UiState;

/**
 * The club's settings, cycles and interface flags with everything that changes them. `isInMaintenanceMode`
 * and `isInEmergencyMode` are the operations, not the stored flags.
 */
export const useStoreState = (): StoreAccess => {
  const store = useAppSelector((state) => state.store);
  const ui = useAppSelector((state) => state.ui);
  return { ...store, ...useBound(creators), ...ui };
};
