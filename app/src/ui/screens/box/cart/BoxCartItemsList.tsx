import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { getBoxSections } from "@/services/catalogue/boxSections";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { Account, BoxItem, BoxRecord, Cycle } from "@/types";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxCartItem, type BoxCartItemProps } from "./BoxCartItem";
import { BoxCartListHeader } from "./BoxCartListHeader";
import { FreeYrvnBlockForBox } from "./FreeYrvnBlockForBox";
import { LitMagBoxBlock } from "./LitMagBoxBlock";

type BoxCartItemsListProps = {
  box?: BoxRecord | null;
  displayedCycle?: Cycle | null;
  nextCycle?: Cycle | null;
  isPendingShip: boolean;
  isPickingPeriodOpen: boolean;
  isFutureCart: boolean;
  isExp159: boolean;
};

const GOODS_LIMIT = 3;
const joining = ["Lead", "User", "Visitor", "Rejoin"];

const canPickNow = (policy: Account["policy"]) =>
  joining.includes(policy?.type ?? "") && policy?.subType !== "CC Fail" && policy?.subType !== "Grace Period";

/** The box, part by part. */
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
  if (!box) return null;

  const { selection, addons, upsells, freeYrvn, goods, prizes, litMagIntro, litMagSubscription } =
    getBoxSections(box);
  const line = { box, displayedCycle, isPendingShip };
  const magazine = litMagIntro[0] ?? litMagSubscription[0];
  const canHaveRdvn = isPickingPeriodOpen || canPickNow(account?.policy);
  const hasFreeYrvn =
    isPickingPeriodOpen &&
    account?.cycleActions?.bffMemberNoCycleResponse &&
    featuresbyFeatureName["YRVN 2023"]?.status === "Phase3" &&
    featuresbyFeatureName["BFF Ship YRVN"]?.status === "Active";
  const isMissedRenewal = isExp159 && account?.policy?.subType === "CC Fail" && !isPickingPeriodOpen;

  return (
    <View>
      {!isMissedRenewal && (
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
        <Section label={`Add-ons (${addons.length}/${account?.loyaltyTier === "New Member" ? 2 : 4})`}>
          <Lines items={addons} {...line} />
        </Section>
      )}
      {hasFreeYrvn && (
        <Section>
          <FreeYrvnBlockForBox freeYrvn={freeYrvn[0]} box={box} isPendingShip={isPendingShip} />
        </Section>
      )}
      {upsells.length + goods.length > 0 && (
        <Section label={`The Goods (${upsells.length + goods.length}/${GOODS_LIMIT})`}>
          <Lines items={upsells} {...line} isUpsell />
          <Lines items={goods} {...line} isSwag />
        </Section>
      )}
      {prizes.length > 0 && (
        <Section label="Prizes">
          <Lines items={prizes} {...line} isSwag isJacketBordered />
        </Section>
      )}
      {magazine && (
        <Section>
          <LitMagBoxBlock item={magazine} {...line} />
        </Section>
      )}
    </View>
  );
};

const Section = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={look.section}>
    {label && <BoxBlockHeader title={label} />}
    {children}
  </View>
);

const Lines = ({ items, ...line }: { items: BoxItem[] } & BoxCartItemProps) =>
  items.map((item) => <BoxCartItem key={item.product.id} {...line} item={item} />);

const look = StyleSheet.create({
  section: {
    gap: 16,
    marginHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
});
