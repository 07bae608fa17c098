/*
 * Draws the block of the subscription's magazine: a header, one line of text and the jacket.
 * `status` steers both text and link. A "Member" reads that the magazine is included, other
 * statuses read the offer, and "NonMember" alone gets the link that removes it.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { getLitMagIssueNumberFromCycleId } from "@/services/catalogue/litMagRules";
import { useAppSelector } from "@/store";
import type { BoxItem, LitMagPolicyType } from "@/types";
import { P2Alt } from "@/ui/elements/text";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxItemRender } from "./BoxItemRender";

type LitMagSubIntroForBoxPreviewProps = {
  litMagBoxItem: BoxItem;
  status?: LitMagPolicyType;
  /**
   * The result tells whether the removal was accepted. On false, `remove` stops before logging.
   */
  removeItemFromBox: (productId: number) => boolean;
  isRejoin?: boolean;
};

/** The magazine that comes with a subscription, held already or offered with this issue. */
export const LitMagSubIntroForBoxPreview = ({
  litMagBoxItem: { product, price },
  status,
  removeItemFromBox,
  isRejoin,
}: LitMagSubIntroForBoxPreviewProps) => {
  const { navigate } = useAppNavigation();
  const cycleId = useAppSelector((state) => state.store?.currentCycle?.id);

  // The issue brings its own leading space, so an unknown cycle leaves "Get Issue for" without a
  // gap. A price of 5 reads "only $5", and a price of 0 reads "FREE".
  const offer = () => {
    const issue = cycleId === undefined ? "" : ` ${getLitMagIssueNumberFromCycleId(cycleId)}`;
    const cost = price ? `only $${price}` : "FREE";
    return `Get Issue${issue} for ${cost} when you enroll in the QUILLET annual subscription.`;
  };
  const included = isRejoin
    ? "Included with your subscription and shipped separately at the end of the month. Rejoin and ship a box to get it now."
    : "Included with subscription.";

  // The order matters: the event is logged after the removal was accepted, so the second press of
  // a double tap is not counted.
  const remove = () => {
    if (!removeItemFromBox(product.id)) return;
    void logEvent("remove_lit_mag", { path: "boxPreview", pdpId: product.id });
  };

  // An undefined `onRemove` makes `BoxItemRender` leave out the link.
  return (
    <View style={styles.block}>
      <BoxBlockHeader title="QUILLET SUBSCRIPTION" />
      <P2Alt custom={styles.text}>{status === "Member" ? included : offer()}</P2Alt>
      <View style={styles.item}>
        <BoxItemRender
          product={product}
          onPress={() =>
            navigate("litMagPdp", { itemId: product.id, pageTitle: "", origin: "litMagBoxCartItem" })
          }
          onRemove={status === "NonMember" ? remove : undefined}
        />
      </View>
    </View>
  );
};

/**
 * `alignSelf` keeps the item as narrow as its content; otherwise it would stretch and centre the
 * jacket in the block.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  text: { color: ColorPalette.gray5 },
  item: { alignSelf: "flex-start" },
});
