/*
 * Lists what the gift costs, with a promotion line only while a promotion is applied. The plan's
 * price for the gift's country goes through giftAmounts once, together with promotion and tax
 * rate, so the figures shown belong together.
 */
import { StyleSheet, View } from "react-native";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { giftAmounts } from "@/services/gifts/giftAmounts";
import { useAppSelector } from "@/store";
import { selectGiftPurchase } from "@/store/slices/giftPurchase";
import { SummaryLine } from "@/ui/components/shared/SummaryLine";
import { useGiftCurrency } from "./useGiftCurrency";

export const GiftOrderLines = ({ taxRate }: { taxRate?: number | null }) => {
  const { plan, promo } = useAppSelector(selectGiftPurchase);
  // Without a price the sums start from 0, so the lines can still be drawn.
  const price = countryPlanPrice(plan, useGiftCurrency().country) ?? 0;
  const { subtotal, discount, tax, total } = giftAmounts(price, promo, taxRate);
  return (
    <View style={look.lines}>
      <SummaryLine description="Subtotal" price={subtotal} />
      {promo.id ? <SummaryLine description={promo.description} price={discount} /> : null}
      <SummaryLine description="Estimated tax" price={tax} />
      <SummaryLine description="Today's total" price={total} isTotal />
    </View>
  );
};

const look = StyleSheet.create({ lines: { gap: 12, marginTop: 8 } });
