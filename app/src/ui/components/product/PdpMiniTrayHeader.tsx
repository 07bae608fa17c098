/*
 * Draws the title line above a tray, with an optional link that opens the category in the add-ons
 * stack. `PdpMiniTray` and `YrvnFinalistTray` share it.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Link } from "@/ui/elements/navigation/Link";
import { H6 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `categoryUrl` is used by the link alone, as its `groupId`. A caller that sets `showViewAll`
 * should therefore pass it too; the finalists' tray needs neither.
 */
type PdpMiniTrayHeaderProps = { title: string; showViewAll?: boolean; categoryUrl?: string };

export const PdpMiniTrayHeader = ({ title, showViewAll = false, categoryUrl }: PdpMiniTrayHeaderProps) => {
  const { navigate } = useAppNavigation();
  const viewAll = () =>
    navigate("AddonsStack", {
      screen: "addonsDetail",
      params: { groupId: categoryUrl, groupType: "category" },
    });
  return (
    <View style={styles.line}>
      <H6 headingLevel={2} custom={styles.title}>
        {title}
      </H6>
      {showViewAll && (
        <Link type="standalone" size={12} onPress={viewAll}>
          View all
        </Link>
      )}
    </View>
  );
};

/**
 * The title may shrink, so a long one wraps and leaves the link its room.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  title: { flexShrink: 1 },
});
