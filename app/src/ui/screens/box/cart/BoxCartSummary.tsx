/*
 * Shows the quote's lines, the saved card and the shipping address, and opens the editors for the
 * last two. Without a box it draws nothing, and without quote lines a spinner that can dispatch
 * retryQuote. BoxCartSummaryExp159 is the same summary with the variant of experiment 159 passed
 * in.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { addressLines } from "@/services/account/addressLines";
import { savedCard } from "@/services/account/savedCard";
import { sortProductsQuoteKeys } from "@/services/catalogue/sortProductsQuoteKeys";
import { isExp159On } from "@/services/features/exp159";
import { useAppDispatch } from "@/store";
import { retryQuote } from "@/store/operations/quote";
import type { BoxRecord, Quote } from "@/types";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { EditBilling } from "@/ui/components/billing/EditBilling";
import { EditShipping } from "@/ui/components/billing/EditShipping";
import { DetailsRow } from "@/ui/components/shared/DetailsRow";
import { RetryingSpinner } from "@/ui/components/shared/RetryingSpinner";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxCartSummaryItem } from "./BoxCartSummaryItem";

type BoxCartSummaryProps = {
  box?: BoxRecord | null;
  quote: { shipment: Quote | null };
  isPendingShip: boolean;
  exp159?: number;
};

/**
 * One value for both editors, so they can't be open at the same time; undefined means that neither
 * is.
 */
type OpenModal = "editBilling" | "editShipping";

/** What the box costs, which card pays and where it goes. */
export const BoxCartSummary = ({ box, quote, isPendingShip, exp159 = 0 }: BoxCartSummaryProps) => {
  const { account } = useAccount();
  const dispatch = useAppDispatch();
  const [openModal, setOpenModal] = useState<OpenModal>();
  const lines = quote.shipment?.lines;
  if (!box) return null;
  // The shipment is null until there is a price. The spinner gets the retry as a callback and
  // decides when to call it.
  if (!lines) return <RetryingSpinner top={40} readAgain={() => void dispatch(retryQuote())} />;

  // Needs the experiment and a failed card together. It turns the payment row to the error colour
  // and is handed on to the card block.
  const showExp159 = isExp159On(exp159) && account?.policy?.subType === "CC Fail";
  const card = savedCard(account?.paymentMethod);
  // Empty parts are dropped before joining, so a first name alone has no trailing space.
  const name = [account?.firstName, account?.lastName].filter(Boolean).join(" ");
  const close = () => setOpenModal(undefined);
  // Both the look and the handler depend on isPendingShip; the address and the card can't be
  // changed from here while the box is about to ship.
  const editLink = (modal: OpenModal, text: string, label: string) => (
    <Link
      mod="p2"
      type={isPendingShip ? "disabled" : "standalone"}
      accessibilityLabel={label}
      onPress={isPendingShip ? undefined : () => setOpenModal(modal)}
    >
      {text}
    </Link>
  );

  // A new address id remounts everything inside, open editors included. The choice of editor
  // survives, since openModal is held by the component and not by this view. The "products" entry
  // is filtered out before sorting, so the list starts with what the member pays.
  return (
    <View key={account?.address?.id} style={look.summary}>
      <View style={look.lines}>
        {sortProductsQuoteKeys(Object.keys(lines).filter((name) => name !== "products")).map((name) => (
          <BoxCartSummaryItem key={name} name={name} item={lines[name]} />
        ))}
      </View>
      <DetailsRow label="Payment method" color={showExp159 ? ColorPalette.error6 : undefined}>
        {card && <CurrentPaymentMethodBlock {...card} align="right" showExp159={showExp159} />}
        {editLink("editBilling", "Change", "Change Payment Method")}
      </DetailsRow>
      <DetailsRow label="Shipping">
        {account?.address && (
          <View>
            {[name, ...addressLines(account.address)].map((line) => (
              <P1 key={line} custom={look.right}>
                {line}
              </P1>
            ))}
          </View>
        )}
        {editLink("editShipping", "Edit", "Edit Shipping Address")}
      </DetailsRow>
      {openModal === "editBilling" && <EditBilling closeAction={close} />}
      {openModal === "editShipping" && <EditShipping closeAction={close} />}
    </View>
  );
};

/**
 * Callers can't pass exp159 themselves; it comes from the loaded variant. Plain BoxCartSummary
 * falls back to 0.
 */
export const BoxCartSummaryExp159 = (props: Omit<BoxCartSummaryProps, "exp159">) => (
  <VariantLoader experimentId={159}>
    <Variant>{({ variant }) => <BoxCartSummary {...props} exp159={variant} />}</Variant>
  </VariantLoader>
);

const look = StyleSheet.create({
  summary: { paddingHorizontal: 20 },
  lines: { gap: 12, paddingVertical: 20 },
  right: { textAlign: "right" },
});
