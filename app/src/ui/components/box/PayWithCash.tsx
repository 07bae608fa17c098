/*
 * Offers a checkbox that switches an add-on between a credit and dollars. A tap sends the choice
 * through the store's operation and marks the box as updating until the request ends. A refusal,
 * from the club or because a shipment is pending, remounts the checkbox so that it shows the
 * line's own value again.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppDispatch } from "@/store";
import { updatePaymentType } from "@/store/operations/box";
import type { BoxItem } from "@/types";
import { Checkbox } from "@/ui/elements/form/Checkbox";
import { InfoIcon } from "@/ui/elements/icons/InfoIcon";
import { Tooltip } from "@/ui/elements/shared/Tooltip";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { addOnLinePrices } from "./boxLineRules";

type PayWithCashProps = { item: BoxItem; isPendingShip?: boolean };

/** Lets the member keep a credit and pay an add-on in dollars. */
export const PayWithCash = ({ item, isPendingShip }: PayWithCashProps) => {
  const { account } = useAccount();
  const dispatch = useAppDispatch();
  const [isUpdating, setIsUpdating] = useState(false);
  const [refusals, setRefusals] = useState(0);
  // A ref changes at once, while `isUpdating` changes only at the next render. It therefore stops
  // a second tap that comes before that render.
  const isSent = useRef(false);

  const { addOnPrice, couponPrice } = addOnLinePrices(account, item);
  // `||` treats a coupon price of 0 as no coupon, so 0 beside an add-on price of 14.99 gives "Pay
  // $14.99".
  const amount = couponPrice || addOnPrice;
  // Without a price there is nothing to offer. The return stays below the hooks to keep their
  // order.
  if (amount == null) return null;

  const stop = () => {
    isSent.current = false;
    setIsUpdating(false);
  };
  const refuse = () => setRefusals((count) => count + 1);
  const toggle = (isChecked: boolean) => {
    if (isSent.current) return;
    // Nothing is sent here, but the checkbox has already changed its own state and needs the
    // reset.
    if (isPendingShip) {
      refuse();
      return;
    }
    isSent.current = true;
    setIsUpdating(true);
    void dispatch(updatePaymentType(item.product, isChecked ? "cash" : "credit", refuse)).finally(stop);
  };

  return (
    <View style={styles.row}>
      {/* Mounted anew after a refusal. The checkbox keeps its own state and would show the refused choice. */}
      <Checkbox
        key={refusals}
        fontSize={14}
        initialValue={Boolean(item.doNotApplyCredit && !item.useCoupon)}
        isUpdating={isUpdating}
        action={toggle}
      >
        {`Pay $${amount}`}
      </Checkbox>
      <Tooltip
        popoverText={`Check this box if you prefer to pay $${amount} with cash instead of with a credit.`}
      >
        <InfoIcon color={ColorPalette.primary5} size={16} />
      </Tooltip>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
});
