/*
 * Lays out one line of the box: jacket, copy, link, price, cash checkbox and product message. The
 * flags in the props say what kind of line it is, and they pass down to the parts that word, price
 * or lock it. Without an item the line shows a placeholder and an invitation, and the price,
 * checkbox and message are left out. The account comes from its provider, so callers pass only
 * what concerns the line.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import type { BoxItem, BoxRecord, Cycle, Plan } from "@/types";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { BoxCartItemAction } from "./BoxCartItemAction";
import { BoxCartItemCopy } from "./BoxCartItemCopy";
import { BoxCartItemPrice } from "./BoxCartItemPrice";
import { BoxCartItemProductMessage } from "./BoxCartItemProductMessage";
import { canShipLine, hasSpareCredit } from "./boxLineRules";
import { PayWithCash } from "./PayWithCash";
import { useBoxProductPage } from "./useBoxProductPage";

export type BoxCartItemProps = {
  /** Absent for an empty line. */
  item?: BoxItem;
  /**
   * Used to count spare credits. Without it, cash is offered only on a line that already uses a
   * credit.
   */
  box?: BoxRecord | null;
  isSelection?: boolean;
  isUpsell?: boolean;
  isSwag?: boolean;
  isFreeYrvn?: boolean;
  isSubIntroLitMag?: boolean;
  isSubscriptionLitMag?: boolean;
  /** Whether the member can pick the month's book now. */
  canHaveRdvn?: boolean;
  displayedCycle?: Cycle | null;
  /**
   * Disables the links and makes the cash checkbox turn down a tap.
   */
  isPendingShip?: boolean;
  isRejoin?: boolean;
  /** The plan whose price a pick costs while joining. */
  selectionPlan?: Partial<Plan>;
  isJacketBordered?: boolean;
  bottom?: number;
};

/** One line of the box in the cart and in the summaries of joining and rejoining. */
export const BoxCartItem = (props: BoxCartItemProps) => {
  const { item, box, isSelection, isSwag, isPendingShip, isSubscriptionLitMag, bottom = 0 } = props;
  const { account } = useAccount();

  // A line is a plain add-on when none of these flags is set. A new kind of line needs its flag
  // here too, or it may offer the cash checkbox.
  const isPlainAddOn = !(
    props.isUpsell ||
    isSelection ||
    isSwag ||
    props.isFreeYrvn ||
    props.isSubIntroLitMag ||
    isSubscriptionLitMag
  );
  // A line that already uses a credit keeps the checkbox, so the choice can be reversed. Another
  // line needs a spare credit: with 3 credits, one used and no pick in the box, 1 < 3 - 1 holds
  // and cash is offered.
  const canPayWithCash =
    isPlainAddOn &&
    canShipLine(account) &&
    account?.policy?.canPayForAddOn &&
    (item?.creditApplied || hasSpareCredit(box, account.credits));

  return (
    <View style={{ marginBottom: bottom }}>
      <View style={styles.line}>
        <LineJacket {...props} />
        <View style={styles.body}>
          <View style={styles.top}>
            <View style={styles.copy}>
              <BoxCartItemCopy item={item} isSelection={isSelection} canHaveRdvn={props.canHaveRdvn} />
              <BoxCartItemAction {...props} />
            </View>
            {item && (
              <BoxCartItemPrice
                item={item}
                selectionPlan={props.selectionPlan}
                isRejoin={props.isRejoin}
                isSubscriptionLitMag={isSubscriptionLitMag}
              />
            )}
          </View>
          {item && canPayWithCash && <PayWithCash item={item} isPendingShip={isPendingShip} />}
        </View>
      </View>
      {item && !isSubscriptionLitMag && <BoxCartItemProductMessage product={item.product} />}
    </View>
  );
};

const LineJacket = ({ item, isSelection, isSwag, isJacketBordered = false }: BoxCartItemProps) => {
  const openPage = useBoxProductPage();
  // This return has to stay below the hook, since React needs the same hooks in the same order at
  // every render.
  if (!item) return <HardcoverPlaceholder size="mini" iconType={isSelection ? "blank" : "browse"} />;

  const { product, rcReward } = item;
  const jacket = (
    <BookJacket
      img={product.img}
      size="mini"
      progressive
      hasShadow={!product.isRCReward}
      bordered={isJacketBordered}
    />
  );
  // Inserts and rewards get the bare jacket, with no button role and no page to open.
  if (product.productType === "insert" || rcReward) return jacket;
  return (
    <TouchableOpacity
      activeOpacity={0.98}
      accessibilityRole="button"
      accessibilityLabel={product.title}
      onPress={() => openPage(product, { isSwag, litMagOrigin: "litMagBoxCartItem" })}
    >
      {jacket}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 16 },
  body: { flex: 1, gap: 12 },
  top: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  copy: { flex: 1, alignItems: "flex-start", gap: 4 },
});
