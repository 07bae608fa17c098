/*
 * Shows rows for the saved card and the shipping address, and opens an editor from the link in
 * each. The editors are rendered after the rows and get a close function that clears the shared
 * state. The parent decides through showsCard whether the card's row may appear, while the address
 * row depends on the account alone.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { addressLines } from "@/services/account/addressLines";
import { savedCard } from "@/services/account/savedCard";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { EditBilling } from "@/ui/components/billing/EditBilling";
import { EditShipping } from "@/ui/components/billing/EditShipping";
import { DetailsRow } from "@/ui/components/shared/DetailsRow";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";

/** The card that pays and the address that the box goes to, each with its editor. */
export const OrderPayment = ({ showsCard, isPaying }: { showsCard: boolean; isPaying: boolean }) => {
  const { account } = useAccount();
  // One value for both editors, so at most one is open; undefined means none.
  const [openEditor, setOpenEditor] = useState<"editBilling" | "editShipping">();
  const close = () => setOpenEditor(undefined);
  // The card's row needs both this card and showsCard, so it is left out when the account has no
  // saved card.
  const card = savedCard(account?.paymentMethod);
  // While the member pays, the link is disabled and loses its handler, so no editor can be opened
  // from it. The label names what "Change" or "Edit" refers to for screen readers.
  const editLink = (editor: typeof openEditor, text: string, label: string) => (
    <Link
      mod="p2"
      type={isPaying ? "disabled" : "standalone"}
      accessibilityLabel={label}
      onPress={isPaying ? undefined : () => setOpenEditor(editor)}
    >
      {text}
    </Link>
  );
  return (
    <>
      {showsCard && card && (
        <DetailsRow label="Payment method">
          <CurrentPaymentMethodBlock {...card} align="right" alt />
          {editLink("editBilling", "Change", "Change Payment Method")}
        </DetailsRow>
      )}
      {account?.address && (
        <DetailsRow label="Shipping">
          <View>
            {addressLines(account.address).map((line) => (
              <P1 key={line} custom={look.right}>
                {line}
              </P1>
            ))}
          </View>
          {editLink("editShipping", "Edit", "Edit Shipping Address")}
        </DetailsRow>
      )}
      {openEditor === "editBilling" && <EditBilling closeAction={close} />}
      {openEditor === "editShipping" && <EditShipping closeAction={close} />}
    </>
  );
};

const look = StyleSheet.create({
  right: { textAlign: "right" },
});
