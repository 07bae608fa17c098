/*
 * Chooses what stands under a line's copy: a "Change" link to the book list, a "Remove" link, a
 * spinner during a removal, or nothing. The checks run in order and the first match wins, so the
 * spinner comes before the rules about the kind of line. `useBoxRemoval` carries out the removal,
 * and the analytics event follows only when it reports a start.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import type { BoxItem, Cycle } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P2Alt } from "@/ui/elements/text";
import { canShipLine } from "./boxLineRules";
import { isSecondTap } from "./isSecondTap";
import { useBoxRemoval } from "./useBoxRemoval";

type BoxCartItemActionProps = {
  item?: BoxItem;
  isSelection?: boolean;
  isSubIntroLitMag?: boolean;
  isSubscriptionLitMag?: boolean;
  displayedCycle?: Cycle | null;
  isPendingShip?: boolean;
};

export const BoxCartItemAction = ({
  item,
  isSelection,
  isSubIntroLitMag,
  isSubscriptionLitMag,
  displayedCycle,
  isPendingShip,
}: BoxCartItemActionProps) => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  const nextCycleId = useAppSelector((state) => state.store?.nextCycle?.id);
  const { removingItem, removeItemFromBox } = useBoxRemoval();

  // Without the check for undefined, an unknown next cycle would equal a missing `displayedCycle`
  // and pass as the next box.
  const isNextBox = nextCycleId !== undefined && displayedCycle?.id === nextCycleId;
  // An empty line is dropped only if the account cannot ship and this is not the next box. A line
  // with an item goes on to the checks below.
  if (!canShipLine(account) && !isNextBox && !item) return null;
  if (removingItem) {
    return (
      <View style={styles.spinner}>
        <Spinner size="medium" />
      </View>
    );
  }
  if (isSubscriptionLitMag) return null;

  const linkType = isPendingShip ? "disabled" : "standalone";
  const policyType = account?.policy?.type;
  // Users and leads get "Change" on add-ons as well, so "Remove" is never reached for them.
  if (policyType === "User" || policyType === "Lead" || isSelection) {
    const change = () => {
      if (!isPendingShip && !isSecondTap("see books")) {
        navigate("MainTabNavigator", { screen: "DaRireStack", params: { screen: "darire" } });
      }
    };
    return (
      <Link size={14} type={linkType} onPress={change}>
        Change
      </Link>
    );
  }

  if (!item) return null;
  const remove = () => {
    const { id } = item.product;
    // A pending shipment ends here before any removal starts. A falsy result, as for a repeated
    // tap, skips the event, so one removal is logged once.
    if (isPendingShip || !removeItemFromBox(id)) return;
    void logEvent(`remove_${isSubIntroLitMag ? "subIntroLitMag" : id}_from_box`, { ...item });
  };
  return (
    <View style={styles.row}>
      <Link size={14} type={linkType} onPress={remove}>
        Remove
      </Link>
      {item.isUpsell && <P2Alt> | </P2Alt>}
    </View>
  );
};

const styles = StyleSheet.create({
  // As high as the link that it stands in for.
  spinner: { width: 50, height: 18, alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row" },
});
