/*
 * Draws the box's add-ons as a grid of jackets, followed by placeholders for the places not yet
 * filled. The allowance depends on the tier and on whether the member is pausing or rejoining, and
 * it feeds the counter, the link and the choice between open and locked places. Items belong to
 * the parent: this block asks it to remove one and logs the event only if it agrees. Choosing more
 * happens on the add-ons screen.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRegion } from "@/providers/RegionProvider";
import { addOnLimit } from "@/services/account/tiers";
import { logEvent } from "@/services/analytics/analyticsService";
import type { BoxItem, BoxProduct, LoyaltyTier } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { P2Alt } from "@/ui/elements/text";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { getAddOnsDek, getAddonsAllowed } from "./addOnsAllowance";
import { BoxItemRender } from "./BoxItemRender";
import { JacketGrid } from "./JacketGrid";

type AddOnsBlockProps = {
  addOns?: BoxItem[];
  /**
   * The result tells whether the removal was carried out, and the analytics depend on it.
   */
  removeItemFromBox: (productId: number) => boolean;
  /**
   * Passed to every item, so that each can compare it with its own product.
   */
  removingItem: number;
  showPdp: (product: BoxProduct) => void;
  loyaltyTier?: LoyaltyTier;
  addOnPrice?: number | null;
  isPause?: boolean;
  isRejoin?: boolean;
};

/**
 * The number of places drawn is the "Friend" tier's limit, whatever the member's own tier. This is
 * what makes room for locked places when the member's allowance is lower.
 */
const SLOTS = addOnLimit("Friend");

/** The add-ons of the box, with the places that are still free or locked. */
export const AddOnsBlock = ({
  addOns = [],
  removeItemFromBox,
  removingItem,
  showPdp,
  loyaltyTier,
  addOnPrice,
  isPause,
  isRejoin,
}: AddOnsBlockProps) => {
  const { navigate } = useAppNavigation();
  const { canadaMode } = useRegion();
  const count = addOns.length;
  // Computed from the same flags as the explanatory text below. The two have to agree, or the
  // counter would contradict the sentence under it.
  const allowed = getAddonsAllowed(loyaltyTier, isPause, isRejoin);
  const dek = getAddOnsDek({ count, loyaltyTier, addOnPrice, isPause, isRejoin, canadaMode });
  // Shared by the header link and the empty places, so both open the same screen.
  const showAddOns = () => navigate("AddonsStack", { screen: "addons" });

  const remove = ({ id, productType }: BoxProduct) => {
    // Stops before logging when the parent turns the removal down.
    if (!removeItemFromBox(id)) return;
    // The magazine is sold as an add-on too, but has an event of its own that carries the product
    // id.
    if (productType === "litMag") void logEvent("remove_lit_mag", { path: "boxPreview", pdpId: id });
    else void logEvent("removed_addon_from_the_box");
  };

  // Placeholders continue the numbering after the chosen items. If `SLOTS` were 3, with 1 add-on
  // chosen and 2 allowed, the slots would be 1 and 2: slot 1 is below the allowance and can be
  // pressed, while slot 2 is locked. Once the add-ons reach `SLOTS`, no placeholders remain. The
  // header link goes away when the count equals the allowance, as nothing more can be added.
  return (
    <View style={styles.block}>
      <BoxBlockHeader title={`Add-ons (${count}/${allowed})`}>
        {allowed !== count && (
          <Link
            size={14}
            onPress={showAddOns}
            logClickData={{ eventName: "Clicked - see add ons from Addons block" }}
          >
            See add-ons
          </Link>
        )}
      </BoxBlockHeader>
      {dek && <P2Alt custom={styles.dek}>{dek}</P2Alt>}
      <JacketGrid>
        {addOns.map(({ product }) => (
          <BoxItemRender
            key={product.id}
            product={product}
            removingItem={removingItem}
            onPress={() => showPdp(product)}
            onRemove={() => remove(product)}
          />
        ))}
        {Array.from({ length: Math.max(0, SLOTS - count) }, (_, index) => count + index).map((slot) =>
          slot < allowed ? (
            <TouchableOpacity
              key={slot}
              activeOpacity={0.98}
              accessibilityRole="button"
              accessibilityLabel="Choose an add-on"
              onPress={showAddOns}
            >
              <HardcoverPlaceholder size="mini" iconType="browse" />
            </TouchableOpacity>
          ) : (
            <HardcoverPlaceholder key={slot} size="mini" iconType="locked" />
          ),
        )}
      </JacketGrid>
    </View>
  );
};

/**
 * The explanatory text is in gray to set it below the header in weight.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  dek: { color: ColorPalette.gray5 },
});
