/*
 * Shows what a line costs and, struck through below it, a higher former price. The amounts are
 * worked out in `getLinePrices` from the line, the account and the subscription quote in the
 * store.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { BoxItem, Plan } from "@/types";
import { LineThroughBlock } from "@/ui/elements/shared/LineThroughBlock";
import { P2Alt } from "@/ui/elements/text";
import { getLinePrices } from "./boxLineRules";

type BoxCartItemPriceProps = {
  item: BoxItem;
  selectionPlan?: Partial<Plan>;
  isRejoin?: boolean;
  isSubscriptionLitMag?: boolean;
};

export const BoxCartItemPrice = (props: BoxCartItemPriceProps) => {
  const { account } = useAccount();
  const quote = useAppSelector(selectSubscriptionQuote);
  // `formerPrice` is set only when it exceeds `price`. `price` may be an empty text, as for a
  // joining member's pick without a quote.
  const { price, formerPrice } = getLinePrices({ ...props, account, quote });
  return (
    <View style={styles.column}>
      <View accessibilityLabel="BoxCartItemPrice">
        <P2Alt custom={styles.price}>{price}</P2Alt>
      </View>
      {formerPrice ? <LineThroughBlock text={formerPrice} size="p2Alt" /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: "flex-end" },
  price: { textAlign: "right" },
});
