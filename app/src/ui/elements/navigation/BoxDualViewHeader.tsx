import { useEffect, useState } from "react";
import { useBox } from "@/providers/BoxProvider";
import { useAppSelector } from "@/store";
import { Tabs } from "./Tabs";

/** The two tabs that switch the box screen between this month's box and the next. */
export const BoxDualViewHeader = () => {
  const { handleBoxTabs } = useBox();
  const currentLabel = useAppSelector((state) => state.store?.currentCycle?.label ?? "");
  const nextLabel = useAppSelector((state) => state.store?.nextCycle?.label ?? "");
  const [tabs] = useState([{ title: `${currentLabel} box` }, { title: `${nextLabel} box` }]);
  const [activeTab, setActiveTab] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the dual view always opens on the next cycle
  useEffect(() => handleBoxTabs(1), []);

  const select = (index: number) => {
    handleBoxTabs(index);
    setActiveTab(index);
  };
  return <Tabs activeTab={activeTab} action={select} tabs={tabs} />;
};
