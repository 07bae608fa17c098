/*
 * Renders an icon beside the words "Secure Payment" as a fixed label, with outer margins that
 * default to zero; it holds no state and checks nothing.
 */
import { StyleSheet, View } from "react-native";
import { SecurePaymentIcon } from "@/ui/elements/icons/SecurePaymentIcon";
import { Label2 } from "@/ui/elements/text";

export const SecurePaymentBlock = ({ top = 0, bottom = 0 }: { top?: number; bottom?: number }) => (
  <View style={[look.row, { marginTop: top, marginBottom: bottom }]}>
    <SecurePaymentIcon />
    <Label2>Secure Payment</Label2>
  </View>
);

const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "flex-start", gap: 4 },
});
