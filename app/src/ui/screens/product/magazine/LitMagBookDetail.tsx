/*
 * Draws the issue's details, the offer banner and one full-width button. The button's text and
 * state come from `getLitMagAddonCta`, fed with the magazine policy and price from the account and
 * with flags read from the box in the store. A press either renews a failed card or adds the
 * page's first product to the box.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { countryPolicyAddonPrice } from "@/services/catalogue/prices";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import type { LitMagPdp } from "@/types";
import { BookDetails } from "@/ui/components/product/details/BookDetails";
import { useMagazineActions } from "@/ui/components/product/useMagazineActions";
import { Button } from "@/ui/elements/form/Button";
import { addonFlags, getLitMagAddonCta } from "./addonCta";
import { LitMagPdpOfferBanner } from "./LitMagPdpOfferBanner";

/** The issue's name and author, what the club offers with it, and the way into the box. */
export const LitMagBookDetail = ({ pdp }: { pdp?: LitMagPdp | null }) => {
  const { account, isLitMagCCFail } = useAccount();
  const box = useAppSelector(selectBox);
  const { isAdding, addIssue, renew } = useMagazineActions();
  const { copy, isActive } = getLitMagAddonCta(
    account?.litMagPolicy?.type,
    addonFlags(box?.items),
    countryPolicyAddonPrice(account?.policy, account?.countryCode, account?.loyaltyTier),
  );
  // Undefined while `pdp` is null or has no products; the button is then disabled, except for a
  // failed card.
  const productId = pdp?.products?.[0]?.productId;

  const press = () => {
    // Renewal is tested first because it needs no product: with a failed card the button can be
    // pressed even before the issue has loaded.
    if (isLitMagCCFail) renew();
    else if (productId !== undefined) {
      // The details are gathered here but logged only when `addIssue` calls back, so a press alone
      // reports nothing from this component.
      const about = { path: "litMagPdp", productId, pdpTitle: pdp?.title };
      void addIssue(productId, () => void logEvent("clicked_add_to_box_lit_mag_on_pdp", about));
    }
  };
  return (
    <View style={look.section}>
      <BookDetails pdp={pdp} isPdp />
      <LitMagPdpOfferBanner customStyle={look.below} />
      <Button
        isFullWidth
        top={16}
        testID="btn-add-to-box"
        isDisabled={!isActive || (productId === undefined && !isLitMagCCFail)}
        isLoading={isAdding}
        onPress={press}
      >
        {copy}
      </Button>
    </View>
  );
};

const look = StyleSheet.create({
  section: { alignItems: "center", paddingHorizontal: 20 },
  below: { marginTop: 16 },
});
