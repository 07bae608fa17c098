/*
 * Arranges the contents of the box in a set order, from the month's book and the add-ons down to
 * the extras. The first two blocks are drawn even when empty, while the extras need at least one
 * item. The blocks drawn here share one removal state and one way to open a product's page. The
 * magazine's place depends on whether it is an offer and whether the finalist's slot is filled.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import type { BoxItem, BoxProduct, LoyaltyTier } from "@/types";
import { useBoxProductPage } from "@/ui/components/box/useBoxProductPage";
import { useBoxRemoval } from "@/ui/components/box/useBoxRemoval";
import { Divider } from "@/ui/elements/shared/Divider";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { AddOnsBlock } from "./AddOnsBlock";
import { AddOnsExtrasBlock } from "./AddOnsExtrasBlock";
import { LitMagSubIntroForBoxPreview } from "./LitMagSubIntroForBoxPreview";
import { RdvnBlock } from "./RdvnBlock";

/**
 * The lists may be left out, which counts as empty.
 */
export type BoxPreviewListProps = {
  selection?: BoxItem;
  addons?: BoxItem[];
  upsells?: BoxItem[];
  swag?: BoxItem[];
  reward?: BoxItem[];
  litMagSubIntroItem?: BoxItem[];
  litMagCurrentSubsriptionItem?: BoxItem[];
  /** The block of the free award finalist, when the member has that perk. */
  freeYrvnSlot?: ReactNode;
  /** The account's own tier, not the one of its loyalty statistics. */
  loyaltyTier?: LoyaltyTier;
  addOnPrice?: number | null;
  currentMonth: string;
  isPause?: boolean;
  isRejoin?: boolean;
};

/** The contents of the box before check-out, block by block. */
export const BoxPreviewList = ({
  selection,
  addons = [],
  upsells = [],
  swag = [],
  reward = [],
  litMagSubIntroItem = [],
  litMagCurrentSubsriptionItem = [],
  freeYrvnSlot,
  loyaltyTier,
  addOnPrice,
  currentMonth,
  isPause,
  isRejoin,
}: BoxPreviewListProps) => {
  const { account } = useAccount();
  // Called once and spread into the blocks, so they work with the same `removingItem`. The
  // finalist's block arrives as a finished element and calls the hook itself.
  const removal = useBoxRemoval();
  const openPage = useBoxProductPage();
  // Adds the origin here, so the blocks need to pass no more than the product and the swag flag.
  const showPdp = (product: BoxProduct, isSwag?: boolean) =>
    openPage(product, { isSwag, litMagOrigin: "litMagBoxPreviewListItem" });

  // An offered magazine wins over a held subscription when the lists contain both. With neither,
  // `litMagBlock` is undefined and nothing is drawn.
  const introItem = litMagSubIntroItem[0];
  const litMagBoxItem = introItem ?? litMagCurrentSubsriptionItem[0];
  const litMagBlock = litMagBoxItem && (
    <View>
      <Divider top={0} bottom={0} left={0} right={0} />
      <LitMagSubIntroForBoxPreview
        litMagBoxItem={litMagBoxItem}
        status={account?.litMagPolicy?.type}
        removeItemFromBox={removal.removeItemFromBox}
        isRejoin={isRejoin}
      />
    </View>
  );

  // An offered magazine comes right after the add-ons if the finalist's slot is filled, and at the
  // end if not. A held subscription without an offer also goes to the end. The list tests compare
  // with `> 0`, because a bare 0 would be rendered as text, which React Native rejects outside a
  // text element. Prizes get no `showPdp`, so their jackets cannot be pressed.
  return (
    <ErrorBoundary>
      <View style={styles.list}>
        <RdvnBlock
          {...removal}
          selection={selection?.product}
          currentMonth={currentMonth}
          showPdp={showPdp}
        />
        <AddOnsBlock
          {...removal}
          addOns={addons}
          showPdp={showPdp}
          loyaltyTier={loyaltyTier}
          addOnPrice={addOnPrice}
          isPause={isPause}
          isRejoin={isRejoin}
        />
        {introItem && freeYrvnSlot && litMagBlock}
        {freeYrvnSlot}
        {upsells.length > 0 && (
          <AddOnsExtrasBlock {...removal} title="Other" addOnExtras={upsells} showPdp={showPdp} />
        )}
        {swag.length > 0 && (
          <AddOnsExtrasBlock
            {...removal}
            title="The goods"
            addOnExtras={swag}
            limit={3}
            showPdp={showPdp}
            isSwag
          />
        )}
        {reward.length > 0 && <AddOnsExtrasBlock {...removal} title="Prizes" addOnExtras={reward} />}
        {((introItem && !freeYrvnSlot) || litMagCurrentSubsriptionItem.length > 0) && litMagBlock}
      </View>
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({
  list: { gap: 32 },
});
