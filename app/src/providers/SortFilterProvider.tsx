import { createContext, type ReactNode, useContext, useState } from "react";
import { withProps } from "@/providers/withProps";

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

/** Passes a component the fields of the nearest provider as props. */
export const withSortFilter = withProps("WithSortFilter", () => useContext(SortFilterContext));
