/*
 * Keeps the field for a promotion code folded behind a link, and passes the chosen plan to it so
 * that the code is entered for that plan.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Plan } from "@/types";
import { PromoCodeInput } from "@/ui/components/promo/PromoCodeInput";
import { Link } from "@/ui/elements/navigation/Link";
import { useLayoutMotion } from "@/ui/elements/shared/useLayoutMotion";
import { P1 } from "@/ui/elements/text";

export const PromoRow = ({ plan, isPaying }: { plan: Plan; isPaying: boolean }) => {
  // Cancel unmounts the input instead of hiding it, so opening it again mounts a new one.
  const [isOpen, setIsOpen] = useState(false);
  const slide = useLayoutMotion();
  // The motion is started before the state changes, thus before the input enters or leaves the
  // layout.
  const toggle = () => {
    slide();
    setIsOpen(!isOpen);
  };
  return (
    <View style={look.block}>
      <View style={look.row}>
        <P1>Promo</P1>
        <Link size={16} onPress={toggle}>
          {isOpen ? "Cancel" : "Enter promo code"}
        </Link>
      </View>
      {isOpen && <PromoCodeInput type="enroll" enrollPlan={plan} isOff={isPaying} />}
    </View>
  );
};

const look = StyleSheet.create({
  block: { gap: 16, marginTop: 24 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 20 },
});
