/*
 * Shows the code field or the applied promotion with a link to remove it. The promo id in the
 * store decides between them, so the view follows the store without any state of its own.
 */
import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import { resetGiftPromo, selectGiftPurchase, setGiftPromoError } from "@/store/slices/giftPurchase";
import { PromoCodeInput } from "@/ui/components/promo/PromoCodeInput";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const operations = { resetGiftPromo, setGiftPromoError };

/** The field for a promotion code or, once one is applied, the promotion. */
export const GiftPromo = ({ isBuying }: { isBuying: boolean }) => {
  const { promo } = useAppSelector(selectGiftPurchase);
  // Stays above the early return, because React needs the same hooks in the same order at each
  // render.
  const store = useBound(operations);
  if (!promo.id) return <PromoCodeInput type="gift" isOff={isBuying} />;
  const undoPromo = () => {
    store.resetGiftPromo();
    // The error has its own action and is cleared along with the promotion.
    store.setGiftPromoError(null);
  };
  // During a purchase the link looks disabled and also has no handler, so a press cannot remove
  // the promotion.
  return (
    <View style={look.row}>
      <P2Alt em custom={look.applied}>{`${promo.code} promo applied!`}</P2Alt>
      <Link mod="p2" type={isBuying ? "disabled" : "standalone"} onPress={isBuying ? undefined : undoPromo}>
        Remove
      </Link>
    </View>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  applied: { flexShrink: 1, color: ColorPalette.gray5 },
});
