/*
 * Keeps the cycle selected on the box screen as an id in state and shares it with the screens
 * below through a context. A tab press replaces it with the store's current or next cycle id.
 */
import { createContext, type ReactNode, useContext, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";

type BoxContextValue = {
  /** The cycle whose box the box screen shows. */
  activeHeaderId: number | undefined;
  /** 0 selects the current cycle, any other tab the next. */
  handleBoxTabs: (tabIndex: number) => void;
};

export const BoxContext = createContext<BoxContextValue>({ activeHeaderId: 0, handleBoxTabs: () => {} });

export const useBox = () => useContext(BoxContext);

export const BoxProvider = ({ children }: { children: ReactNode }) => {
  const { account } = useAccount();
  const hasItems = useAppSelector((state) => Boolean(state.box?.items?.length));
  const currentId = useAppSelector((state) => state.store?.currentCycle?.id);
  const nextId = useAppSelector((state) => state.store?.nextCycle?.id);
  // The first render alone decides this: with a cycle response and items in the box it is the next
  // cycle, otherwise the current one.
  const [activeHeaderId, setActiveHeaderId] = useState(
    account?.cycleActions?.hasCycleResponse && hasItems ? nextId : currentId,
  );
  const handleBoxTabs = (tabIndex: number) => setActiveHeaderId(tabIndex === 0 ? currentId : nextId);

  return <BoxContext value={{ activeHeaderId, handleBoxTabs }}>{children}</BoxContext>;
};
