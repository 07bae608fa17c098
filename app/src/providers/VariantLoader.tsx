import { mapValues } from "es-toolkit/object/mapValues";
import { createContext, type ReactNode, useContext } from "react";
import { ExperimentsContext } from "@/providers/ExperimentsProvider";
import type { Experiment } from "@/types";

type Assignment = { variant: number; data?: unknown; experiment?: Experiment };

const VariantLoaderContext = createContext<{ loaded: false } | ({ loaded: true } & Assignment)>({
  loaded: false,
});

/** Never waits: until the list is in, and for an unknown experiment, the variant is 0, the control form. */
export const VariantLoader = ({ experimentId, children }: { experimentId: number; children?: ReactNode }) => {
  const assignment = useContext(ExperimentsContext)?.getExperimentById(experimentId) ?? { variant: 0 };
  return (
    <VariantLoaderContext.Provider value={{ loaded: true, ...assignment }}>
      {children}
    </VariantLoaderContext.Provider>
  );
};

export const Variant = ({ children }: { children: (assignment: Assignment) => ReactNode }) => {
  const value = useContext(VariantLoaderContext);
  if (!value.loaded) throw new Error("Variant must be nested below a VariantLoader");
  const { variant, data, experiment } = value;
  return children({ variant, data, experiment });
};

type VariantsProps<Name extends string> = {
  /** The ids of the experiments, by the names under which `children` gets their variants. */
  of: Record<Name, number>;
  children: (variants: Record<Name, number>) => ReactNode;
};

/** For components that depend on several experiments. */
export const Variants = <Name extends string>({ of, children }: VariantsProps<Name>) => {
  const experiments = useContext(ExperimentsContext);
  return children(mapValues(of, (id) => experiments?.getExperimentById(id).variant ?? 0));
};
