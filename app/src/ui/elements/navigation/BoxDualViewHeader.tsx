import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useBox } from "@/providers/BoxProvider";
import { useAppSelector } from "@/store";
import { ColorPalette } from "@/ui/theme/ColorPalette";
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
  return (
    <View style={styles.row}>
      <View style={styles.tabs}>
        <Tabs activeTab={activeTab} action={select} tabs={tabs} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // The padding leaves room for the header's buttons, which lie over both ends of the row.
  row: {
    paddingHorizontal: 56,
    backgroundColor: ColorPalette.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  // Lets the tabs' bottom border cover the row's.
  tabs: { marginBottom: -1 },
});
