/*
 * Lists what the order consists of, in one of two layouts chosen by whether the box has a
 * selection. Without one, a single line describes the plan with its price and any former price;
 * with one, the box's items appear in groups, each under its own heading. The grouping and the
 * prices come from summaryRules, and the note about an applied promotion is worked out once for
 * both layouts.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import type { BoxItem, Plan, QuoteLines } from "@/types";
import { BoxCartItem, type BoxCartItemProps } from "@/ui/components/box/BoxCartItem";
import { PromoAppliedLine } from "@/ui/components/promo/PromoAppliedLine";
import { LogoStamp } from "@/ui/elements/icons/LogoStamp";
import { LineThroughBlock } from "@/ui/elements/shared/LineThroughBlock";
import { H5Alt, Label2, P2Alt } from "@/ui/elements/text";
import { boxGroups, planPrices } from "./summaryRules";

type OrderLinesProps = { plan: Plan; lines: QuoteLines; isBFFRejoin: boolean; isPaying: boolean };

/** What is in the box already, else the plan. */
export const OrderLines = ({ plan, lines, isBFFRejoin, isPaying }: OrderLinesProps) => {
  const { account, isRejoin = false } = useAccount();
  const box = useAppSelector(selectBox);
  const { selection, addOns, upsells, goods, magazines } = boxGroups(box);
  const prices = planPrices(lines, plan, { countryCode: account?.countryCode, isRejoin });
  // A rejoin without a pick counts as promoted even if the quote has no promotion line. A
  // subscription at $9.99 with a later price of $16.99 then still gets the note.
  const hasPromo = Boolean(lines.promo) || (isRejoin && !selection);
  // A promotion alone is not enough: at $16.99 against a later price of $16.99 nothing is lowered,
  // and the note stays away.
  const promoLine = hasPromo && prices.isDiscounted && !isBFFRejoin && <PromoAppliedLine />;

  if (!selection) {
    // From 12 cycles on a plan is called yearly. Missing cycles give NaN, which fails the
    // comparison, so the name falls back to monthly.
    const planName = Number(plan.cycles) >= 12 ? "Yearly plan" : "Monthly plan";
    return (
      <View style={look.group}>
        <Label2 headingLevel={2}>Order summary</Label2>
        <View style={look.line}>
          <LogoStamp />
          <View style={look.copy}>
            <H5Alt>{isRejoin ? planName : "Your first book"}</H5Alt>
            <P2Alt>{isRejoin ? "Skip or cancel anytime" : "Pick after you join"}</P2Alt>
          </View>
          <View style={look.prices}>
            <P2Alt>{prices.price}</P2Alt>
            {prices.formerPrice && <LineThroughBlock text={prices.formerPrice} />}
          </View>
        </View>
        {promoLine}
      </View>
    );
  }

  // The group's own props are spread last, so they win over the shared ones. Items are keyed by
  // product id, so a product may occur only once within a group.
  const boxLines = (items: BoxItem[], kind?: Partial<BoxCartItemProps>) =>
    items.map((item) => (
      <BoxCartItem
        key={item.product.id}
        item={item}
        box={box}
        isRejoin={isRejoin}
        isPendingShip={isPaying}
        {...kind}
      />
    ));
  // Empty groups lose their heading too. Upsells and goods share one heading, which appears if
  // either has an item.
  return (
    <View style={look.groups}>
      <View style={look.group}>
        <Label2 headingLevel={2}>YOUR RDVN</Label2>
        {boxLines([selection], { isSelection: true, selectionPlan: plan })}
        {promoLine}
      </View>
      {addOns.length > 0 && (
        <View style={look.group}>
          <Label2 headingLevel={2}>Add-ons (1/1)</Label2>
          {boxLines(addOns)}
        </View>
      )}
      {upsells.length + goods.length > 0 && (
        <View style={look.group}>
          <Label2 headingLevel={2}>The Goods</Label2>
          {boxLines(upsells, { isUpsell: true })}
          {boxLines(goods, { isSwag: true })}
        </View>
      )}
      {magazines.length > 0 && (
        <View style={look.group}>
          <Label2 headingLevel={2}>Quillet Subscription</Label2>
          {boxLines(magazines, { isSubscriptionLitMag: true })}
        </View>
      )}
    </View>
  );
};

const look = StyleSheet.create({
  groups: { gap: 24 },
  group: { gap: 12 },
  line: { flexDirection: "row", alignItems: "center", gap: 16 },
  copy: { flex: 1, gap: 4 },
  prices: { alignItems: "flex-end" },
});
