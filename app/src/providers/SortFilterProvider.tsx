import { type ComponentType, createContext, type ReactNode, useContext, useState } from "react";

export type SortFilter = {
  sortedBy: string;
  updateSortedBy: (sortedBy: string) => void;
  filteredBy: Set<string>;
  /** Replaces the set whole. */
  updateFilteredBy: (filteredBy: Set<string>) => void;
  showFilter: boolean;
  updateShowFilter: (showFilter: boolean) => void;
};

export const SortFilterContext = createContext<SortFilter>({
  sortedBy: "",
  updateSortedBy: () => {},
  filteredBy: new Set(),
  updateFilteredBy: () => {},
  showFilter: false,
  updateShowFilter: () => {},
});

/** The root mounts one; a screen may mount its own to keep a separate choice for its part of the tree. */
export const SortFilterProvider = ({ children }: { children?: ReactNode }) => {
  const [sortedBy, updateSortedBy] = useState("");
  const [filteredBy, updateFilteredBy] = useState<Set<string>>(new Set());
  const [showFilter, updateShowFilter] = useState(false);
  return (
    <SortFilterContext.Provider
      value={{ sortedBy, updateSortedBy, filteredBy, updateFilteredBy, showFilter, updateShowFilter }}
    >
      {children}
    </SortFilterContext.Provider>
  );
};

/** The six members win over properties of the same names. */
export const withSortFilter = <Props extends object>(Component: ComponentType<Props>) => {
  const WithSortFilter = (props: Omit<Props, keyof SortFilter>) => (
    <Component {...({ ...props, ...useContext(SortFilterContext) } as Props)} />
  );
  return WithSortFilter;
};
