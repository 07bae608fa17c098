/*
 * Draws the products of a box as a column of sections. The box first goes through useLeavingLines,
 * and getBoxSections splits the resulting shownBox into the groups that Section and Lines render.
 * A line that has left the box is thus still in its group while its ClosingLine closes. Whether a
 * section exists is decided with leaving lines included, but its count and its own isLeaving leave
 * them out, so a section closes together with its last line.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { addOnLimit } from "@/services/account/tiers";
import { getBoxSections } from "@/services/catalogue/boxSections";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { Account, BoxItem, BoxRecord, Cycle } from "@/types";
import { BoxCartItem, type BoxCartItemProps } from "@/ui/components/box/BoxCartItem";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxCartListHeader } from "./BoxCartListHeader";
import { ClosingLine } from "./ClosingLine";
import { isMissedRenewal } from "./cartRules";
import { FreeYrvnBlockForBox } from "./FreeYrvnBlockForBox";
import { LitMagBoxBlock } from "./LitMagBoxBlock";
import { useLeavingLines } from "./useLeavingLines";

type BoxCartItemsListProps = {
  box?: BoxRecord | null;
  displayedCycle?: Cycle | null;
  nextCycle?: Cycle | null;
  isPendingShip: boolean;
  isPickingPeriodOpen: boolean;
  isFutureCart: boolean;
  isExp159: boolean;
};

/**
 * Printed after the slash in the goods label. Upsells count toward it too: 1 upsell and 1 good
 * read "(2/3)".
 */
const GOODS_LIMIT = 3;
/** Between the lines of a section. */
const GAP = 16;
/**
 * Policy types whose members can choose a RDVN even while the picking period is closed.
 */
const joining = ["Lead", "User", "Visitor", "Rejoin"];

/**
 * A missing policy becomes "", which is not in the list, so the answer is false. The subtype can
 * still refuse a listed type: "Rejoin" with "CC Fail" gives false.
 */
const canPickNow = (policy: Account["policy"]) =>
  joining.includes(policy?.type ?? "") && policy?.subType !== "CC Fail" && policy?.subType !== "Grace Period";

/** The products in the box, by section. */
export const BoxCartItemsList = ({
  box,
  displayedCycle,
  nextCycle,
  isPendingShip,
  isPickingPeriodOpen,
  isFutureCart,
  isExp159,
}: BoxCartItemsListProps) => {
  const { account } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  const { modalType, modalMessage } = useRouteParams("boxPreview");
  // Has to run before the return for a missing box, because hooks must be called in the same order
  // on every render.
  const { shownBox, isLeaving } = useLeavingLines(box);
  if (!box) return null;

  // Reads shownBox, not box; with box, a removed line would vanish at once instead of closing.
  const { selection, addons, upsells, freeYrvn, goods, prizes, litMagIntro, litMagSubscription } =
    getBoxSections(shownBox);
  // Shared by the item components below. It carries the real box, without the lines kept only for
  // their closing.
  const line = { box, displayedCycle, isPendingShip };
  // Three add-ons of which one is leaving count as 2, so the label is right before the animation
  // ends.
  const count = (items: BoxItem[]) => items.filter((item) => !isLeaving(item)).length;
  // One magazine at most is drawn, and an intro wins over a subscription.
  const magazine = litMagIntro[0] ?? litMagSubscription[0];
  const canHaveRdvn = isPickingPeriodOpen || canPickNow(account?.policy);
  // Both features must have exactly these statuses. A missing account or feature makes the chain
  // falsy, and the block is left out.
  const hasFreeYrvn =
    isPickingPeriodOpen &&
    account?.cycleActions?.bffMemberNoCycleResponse &&
    featuresbyFeatureName["YRVN 2023"]?.status === "Phase3" &&
    featuresbyFeatureName["BFF Ship YRVN"]?.status === "Active";

  // The header is dropped for a missed renewal. Its isNextBox tests nextCycle first, since two
  // missing cycles would otherwise compare as equal ids.
  return (
    <View>
      {!isMissedRenewal({ account, isPickingPeriodOpen, isExp159 }) && (
        <BoxCartListHeader
          isFutureCart={isFutureCart}
          isNextBox={Boolean(nextCycle) && displayedCycle?.id === nextCycle?.id}
          nextLabel={nextCycle?.label}
          hasCycleResponse={account?.cycleActions?.hasCycleResponse}
          preorderMessage={box.parsedHardcoverPreorderMessage}
          error={modalType === "error" ? modalMessage : undefined}
        />
      )}
      <Section label="YOUR RDVN">
        <BoxCartItem
          key={selection?.product.id}
          {...line}
          item={selection}
          isSelection
          canHaveRdvn={canHaveRdvn}
        />
      </Section>
      {addons.length > 0 && (
        <Section
          isLeaving={!count(addons)}
          label={`Add-ons (${count(addons)}/${addOnLimit(account?.loyaltyTier)})`}
        >
          <Lines items={addons} {...line} isLeaving={isLeaving} />
        </Section>
      )}
      {hasFreeYrvn && (
        <Section>
          <FreeYrvnBlockForBox freeYrvn={freeYrvn[0]} box={box} isPendingShip={isPendingShip} />
        </Section>
      )}
      {upsells.length + goods.length > 0 && (
        <Section
          isLeaving={!count([...upsells, ...goods])}
          label={`The Goods (${count([...upsells, ...goods])}/${GOODS_LIMIT})`}
        >
          <Lines items={upsells} {...line} isLeaving={isLeaving} isUpsell />
          <Lines items={goods} {...line} isLeaving={isLeaving} isSwag />
        </Section>
      )}
      {prizes.length > 0 && (
        <Section isLeaving={!count(prizes)} label="Prizes">
          <Lines items={prizes} {...line} isLeaving={isLeaving} isSwag isJacketBordered />
        </Section>
      )}
      {magazine && (
        <Section isLeaving={isLeaving(magazine)}>
          <LitMagBoxBlock item={magazine} {...line} />
        </Section>
      )}
    </View>
  );
};

type SectionProps = { label?: string; isLeaving?: boolean; children: ReactNode };

/**
 * Passes no gap to ClosingLine, because the section's spacing is padding inside the closing view.
 * Without a label the child brings its own heading, as FreeYrvnBlockForBox does.
 */
const Section = ({ label, isLeaving = false, children }: SectionProps) => (
  <ClosingLine isLeaving={isLeaving}>
    <View style={look.section}>
      {label && <BoxBlockHeader title={label} />}
      {children}
    </View>
  </ClosingLine>
);

type LinesProps = { items: BoxItem[]; isLeaving: (item: BoxItem) => boolean } & BoxCartItemProps;

/**
 * Takes isLeaving out of the rest, so BoxCartItem doesn't receive the function. The product id is
 * the key, so it must be unique within one list.
 */
const Lines = ({ items, isLeaving, ...line }: LinesProps) =>
  items.map((item) => (
    <ClosingLine key={item.product.id} isLeaving={isLeaving(item)} gap={GAP}>
      <BoxCartItem {...line} item={item} />
    </ClosingLine>
  ));

/**
 * The section's gap must equal the one Lines gives to ClosingLine: a closing line ends at a top
 * margin of -16, which cancels the 16 between neighbours.
 */
const look = StyleSheet.create({
  section: {
    gap: GAP,
    marginHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
});
