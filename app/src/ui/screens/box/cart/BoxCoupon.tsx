/*
 * Offers to pay for an add-on with a coupon and, once a book in the box has useCoupon, says which
 * one is free. What is shown follows from the account and the box on each render; local state
 * covers dismissal, the running request and a failure. Redeeming doesn't switch the card by
 * itself: that happens when the box arrives with the redeemed book.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { updatePaymentType } from "@/store/operations/box";
import type { BoxRecord } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Card } from "@/ui/elements/shared/Card";
import { CloseButton } from "@/ui/elements/shared/CloseButton";
import { H4, P1 } from "@/ui/elements/text";
import { parseHtmlTree } from "@/ui/elements/text/richText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { addOnCoupons, couponCopy } from "./couponCopy";

const run = (text: string) => ({ nodeType: "TEXT", text });
/**
 * Builds the small node tree that parseHtmlTree renders, with the title emphasised: "Glass Hours"
 * gives "You’ll get Glass Hours for free this month."
 */
const freeLine = (title = "") => ({
  nodeType: "ROOT",
  children: [run("You’ll get "), { nodeType: "em", children: [run(title)] }, run(" for free this month.")],
});

type BoxCouponProps = { showBirthdayCoupon?: boolean; box?: BoxRecord | null };

/** The offer of a free add-on, and what it paid for once it is redeemed. */
export const BoxCoupon = ({ showBirthdayCoupon = false, box }: BoxCouponProps) => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  // Kept in the component only, so a dismissed card is back after a remount.
  const [isDismissed, setIsDismissed] = useState(false);
  const [isRedeeming, setIsRedeeming] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // A ref changes at once, while isRedeeming is seen after the next render. Two quick presses
  // would both pass a check of the state.
  const isSent = useRef(false);

  const coupons = addOnCoupons(account);
  // Birthday coupons alone are not enough unless the caller asks for them; any other add-on coupon
  // is.
  const isWanted = showBirthdayCoupon || coupons.some((type) => type !== "Birthday");
  if (!account?.showCoupon || isDismissed || !isWanted) return null;

  const copy = couponCopy(coupons, showBirthdayCoupon);
  // Leaves the books that count as add-ons: from the member's pick and "Glass Hours", just the
  // latter remains.
  const candidates = (box?.books ?? []).filter(
    (item) => !(item.isPromo || item.isSelection || item.isSwag || item.isFreeYrvn),
  );
  const freeAddOn = candidates.find((item) => item.useCoupon);
  const dismiss = () => setIsDismissed(true);

  // Comes before the check for an empty coupon list, so with showBirthdayCoupon set the
  // confirmation still appears when no coupon is left.
  if (freeAddOn) {
    return (
      <Card top={20} bottom={20} padding={20}>
        <View style={look.headline}>
          <View style={look.title}>
            <H4 accessibilityRole="header">{copy.applied}</H4>
            {copy.isBirthday && (
              <CachedImage
                source={{ uri: `${settings.staticAssetHost}informers/Icon_Tada.png` }}
                style={look.tada}
              />
            )}
          </View>
          <CloseButton size={16} color={ColorPalette.gray5} onPress={dismiss} />
        </View>
        <P1 top={8}>{parseHtmlTree(freeLine(freeAddOn.product.title))}</P1>
      </Card>
    );
  }
  if (coupons.length === 0) return null;

  // Pays for the first candidate, whichever it is. With no candidate the product is undefined; the
  // operation then sends no request and calls fail, which brings up the hint to choose an add-on.
  const redeem = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setIsRedeeming(true);
    const fail = () => setHasFailed(true);
    await dispatch(updatePaymentType(candidates[0]?.product, "coupon", fail));
    isSent.current = false;
    setIsRedeeming(false);
  };

  // The hint also requires that there is no candidate. It disappears as soon as an add-on is in
  // the box, although hasFailed stays true.
  return (
    <>
      {hasFailed && candidates.length === 0 && (
        <FormError top={20} bottom={0} left={20} right={20}>
          Choose an add-on to redeem this offer.{" "}
          <Link
            type="inline"
            size={14}
            knockout
            onPress={() => navigate("AddonsStack", { screen: "addons" })}
          >
            See the books
          </Link>
        </FormError>
      )}
      <Card top={20} bottom={20} padding={20}>
        {copy.title && <H4 accessibilityRole="header">{copy.title}</H4>}
        {copy.text && <P1 top={8}>{copy.text}</P1>}
        <View style={look.actions}>
          <Link size={16} onPress={dismiss}>
            No thanks
          </Link>
          <Button isLoading={isRedeeming} onPress={redeem}>
            {copy.button}
          </Button>
        </View>
      </Card>
    </>
  );
};

const look = StyleSheet.create({
  headline: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 8 },
  tada: { width: 36, height: 30 },
  actions: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 20,
    marginTop: 16,
  },
});
