/*
 * Brings the store of experiments, which lives outside React, into a context. The provider follows
 * the store, asks it to load the list on mount and tells it the account to bucket by. The setters
 * write to the store and not to component state, and the store's change then renders the provider
 * again.
 */
import { createContext, type ReactNode, useEffect, useLayoutEffect, useSyncExternalStore } from "react";
import { useAccount } from "@/providers/AccountProvider";
import {
  type ExperimentsState,
  getExperimentsState,
  loadExperiments,
  resolveExperiment,
  setBucketingAccountId,
  setExperimentEntry,
  subscribeToExperiments,
} from "@/services/features/experiments";
import type { Experiment } from "@/types";

export type ExperimentsContextValue = ExperimentsState & {
  setLoading: (experimentId: number) => void;
  setData: (experimentId: number, data: unknown) => void;
  /** Forces a variant for the rest of the run. */
  setVariant: (experimentId: number, variant: number) => void;
  getExperimentById: (experimentId: number) => { variant: number; data?: unknown; experiment?: Experiment };
};

export const ExperimentsContext = createContext<ExperimentsContextValue | null>(null);

const entryOf = (id: number) => getExperimentsState().dataCache[id];
/**
 * Spreads the present entry, so that a variant or data set before survives. Without an entry there
 * is nothing to spread.
 */
const setLoading = (id: number) => setExperimentEntry(id, { ...entryOf(id), loading: true });
const setData = (id: number, data: unknown) => setExperimentEntry(id, { ...entryOf(id), loaded: true, data });
/**
 * Replaces the whole entry, so data loaded for another variant goes with it.
 */
const setVariant = (id: number, variant: number) => setExperimentEntry(id, { variant });

export const ExperimentsProvider = ({ children }: { children?: ReactNode }) => {
  const accountId = useAccount()?.account?.id;
  const state = useSyncExternalStore(subscribeToExperiments, getExperimentsState, getExperimentsState);

  useEffect(() => {
    loadExperiments();
  }, []);
  // Layout effects run before passive ones, so on mount the account is set before the load above
  // starts.
  useLayoutEffect(() => setBucketingAccountId(accountId), [accountId]);

  const getExperimentById = (id: number) => resolveExperiment(state, id, accountId);
  return (
    <ExperimentsContext.Provider value={{ ...state, setLoading, setData, setVariant, getExperimentById }}>
      {children}
    </ExperimentsContext.Provider>
  );
};
