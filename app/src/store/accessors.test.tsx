/*
 * Renders the two state hooks under a real store and checks both directions: what is dispatched on
 * the store shows in the hook's result, and setters taken from the hook change the state. `reader`
 * builds a new store per call, so nothing that one test sets reaches the other.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { createAppStore } from "@/store";
import { setMaintenanceMode, setPickingPeriod } from "@/store/actions";
import { useStoreState } from "@/store/useStoreState";
import { useTempDataState } from "@/store/useTempDataState";

const reader = <T,>(hook: () => T) => {
  const store = createAppStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { store, result: renderHook(hook, { wrapper }).result };
};

test("useStoreState: settings, interface flags, and functions that every render shares", async () => {
  const { store, result } = reader(useStoreState);
  const { setTheme, isInMaintenanceMode } = result.current;
  expect(result.current).not.toHaveProperty("theme");
  act(() => {
    store.dispatch(setPickingPeriod(false));
    store.dispatch(setMaintenanceMode(true));
    setTheme({ id: 6 });
  });
  expect(result.current).toMatchObject({ isPickingPeriodOpen: false, theme: { id: 6 }, appFeatures: [] });
  // The function keeps its identity through the state changes, yet the copy taken before them
  // resolves to the new mode.
  expect(result.current.isInMaintenanceMode).toBe(isInMaintenanceMode);
  expect(await isInMaintenanceMode()).toBe(true);
});

test("useTempDataState reads and sets the hand-over flags", () => {
  const { result } = reader(useTempDataState);
  expect(result.current.tempData).toBeNull();
  act(() => void result.current.setTempData({ skipSurvey: true }));
  expect(result.current.tempData).toEqual({ skipSurvey: true });
});
