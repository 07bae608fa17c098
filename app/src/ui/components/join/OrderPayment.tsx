import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { addressLines } from "@/services/account/addressLines";
import { savedCard } from "@/services/account/savedCard";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { EditBilling } from "@/ui/components/billing/EditBilling";
import { EditShipping } from "@/ui/components/billing/EditShipping";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The card that pays and the address that the box goes to, each with its editor. */
export const OrderPayment = ({ showsCard }: { showsCard: boolean }) => {
  const { account } = useAccount();
  const [openEditor, setOpenEditor] = useState<"editBilling" | "editShipping">();
  const close = () => setOpenEditor(undefined);
  const card = savedCard(account?.paymentMethod);
  return (
    <>
      {showsCard && card && (
        <Row label="Payment method">
          <CurrentPaymentMethodBlock {...card} align="right" alt />
          <Link
            mod="p2"
            accessibilityLabel="Change Payment Method"
            onPress={() => setOpenEditor("editBilling")}
          >
            Change
          </Link>
        </Row>
      )}
      {account?.address && (
        <Row label="Shipping">
          <View>
            {addressLines(account.address).map((line) => (
              <P1 key={line} custom={look.right}>
                {line}
              </P1>
            ))}
          </View>
          <Link
            mod="p2"
            accessibilityLabel="Edit Shipping Address"
            onPress={() => setOpenEditor("editShipping")}
          >
            Edit
          </Link>
        </Row>
      )}
      {openEditor === "editBilling" && <EditBilling closeAction={close} />}
      {openEditor === "editShipping" && <EditShipping closeAction={close} />}
    </>
  );
};

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={look.row}>
    <P1>{label}</P1>
    <View style={look.details}>{children}</View>
  </View>
);

const look = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 20,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  details: { flexShrink: 1, alignItems: "flex-end", gap: 8 },
  right: { textAlign: "right" },
});
