import { experimentApi } from "@/api/experimentApi";
import { createShared } from "@/platform/createShared";
import { logger } from "@/services/logger";
import type { Experiment } from "@/types";
import { getVariant } from "./variants";
import { visitorIdRead } from "./visitorId";

export type ExperimentEntry = { loading?: boolean; loaded?: boolean; data?: unknown; variant?: number };

export type ExperimentsState = {
  experimentsList: Experiment[];
  experimentsLoaded: boolean;
  dataCache: Record<number, ExperimentEntry | undefined>;
};

/**
 * The list and the forced variants live outside the provider, which is mounted anew whenever the app returns from
 * another view, such as an emergency's.
 */
const state = createShared<ExperimentsState>({
  experimentsList: [],
  experimentsLoaded: false,
  dataCache: {},
});
let accountId: number | undefined;
let request: Promise<void> | undefined;

const update = (patch: Partial<ExperimentsState>) => state.set({ ...state.get(), ...patch });

export const getExperimentsState = state.get;
export const subscribeToExperiments = state.subscribe;

const load = async () => {
  try {
    const answer = await experimentApi.getExperiments();
    // The variant of a visitor depends on their id, so the list takes effect only once the id has been read.
    await visitorIdRead;
    update({ experimentsLoaded: true, ...(Array.isArray(answer) && { experimentsList: answer }) });
  } catch (e) {
    request = undefined;
    logger.warn("TCL: ExperimentsProvider -> getExperiments -> e", e);
  }
};

/** Reads the list once per run, and again only after a failure. */
export const loadExperiments = () => {
  request ??= load();
  return request;
};

export const setExperimentEntry = (id: number, entry: ExperimentEntry) =>
  update({ dataCache: { ...state.get().dataCache, [id]: entry } });

export const setBucketingAccountId = (id: number | undefined) => {
  accountId = id;
};

/** A forced variant, 0 included, wins over the computed one. */
export const resolveExperiment = (
  { experimentsList, dataCache }: ExperimentsState,
  id: number,
  account?: number,
) => {
  const experiment = experimentsList.find((e) => e.id === id);
  const entry = dataCache[id];
  const variant = typeof entry?.variant === "number" ? entry.variant : getVariant(experiment, account);
  return { variant, data: entry?.data, experiment };
};

export const getAllVariants = () =>
  state.get().experimentsList.map((experiment) => ({
    expId: experiment.id,
    variant: getVariant(experiment, accountId),
  }));
