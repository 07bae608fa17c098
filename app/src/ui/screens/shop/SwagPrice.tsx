/*
 * Displays a price, or two when a reduced one applies: the usual price struck through, then the
 * reduced one with a loyalty mark for BFFs. Amounts arrive as text without the dollar sign, and an
 * empty string means that there is none.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { RelationshipTierHeartCircle } from "@/ui/components/loyalty/RelationshipTierHeartCircle";
import { LineThroughBlock } from "@/ui/elements/shared/LineThroughBlock";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1Alt } from "@/ui/elements/text";

interface Props {
  hasPromoPrice?: boolean;
  price: string;
  /** The price for BFFs. Empty where they pay the usual one. */
  promoPrice: string;
  isBff?: boolean;
  showLoyaltyTier: boolean;
  account?: Account;
}

export const SwagPrice = ({ hasPromoPrice, price, promoPrice, isBff, showLoyaltyTier, account }: Props) => {
  // Both the entitlement and an amount are needed. With price "24" and promoPrice "19.00" the row
  // shows $24 struck through and $19.00; with an empty promoPrice just $24 is shown, and with no
  // price either, nothing.
  if (!hasPromoPrice || !promoPrice) {
    return price ? <P1Alt center top={12} bottom={16}>{`$${price}`}</P1Alt> : null;
  }
  return (
    <View style={styles.row}>
      {price ? <LineThroughBlock size="p1Alt" text={`$${price}`} /> : null}
      <P1Alt>{`$${promoPrice}`}</P1Alt>
      {isBff &&
        (showLoyaltyTier ? (
          <RelationshipTierHeartCircle account={account} size={24} />
        ) : (
          <SVGImage uri={`${settings.staticAssetHost}svgs/bff_badge_blue.svg`} width={20} height={20} />
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    marginTop: 12,
    marginBottom: 16,
  },
});
