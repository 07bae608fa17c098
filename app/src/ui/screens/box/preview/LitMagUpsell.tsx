/*
 * Reads the magazine's current issue and offers it on a card under the contents of the box.
 * `useMagazineIssue` serves two places: `BoxPreview` waits for the read to end before it shows the
 * tray, and the card uses the answer. The card is left out for subscribers, without an answer, and
 * when the issue is in the box or out of stock.
 */
import { StyleSheet, View } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { getLitMagIssueNumberFromCycleId } from "@/services/catalogue/litMagRules";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";
import type { BoxRecord } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Card } from "@/ui/elements/shared/Card";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ProductWithDescription } from "./ProductWithDescription";

/**
 * The steps run one after the other. If either request fails, the function throws before the
 * event, so a view is not logged for an offer that was not fully read.
 */
const readIssue = async () => {
  const upsell = await litMagApi.getUpsell();
  // The club counts the offer as seen only after this request.
  await litMagApi.getLitMagRenewalDate({ overrideIssues: true });
  logEvent("viewed_lit_mag_upsell", { path: "boxPreview" });
  return upsell;
};

export const useMagazineIssue = () =>
  useClubRead("magazineIssue", readIssue, { asOf: useAppSelector(selectCurrentCycle)?.id });

/** Offers the magazine's current issue to members who do not subscribe to it. */
export const LitMagUpsell = ({ box }: { box: BoxRecord }) => {
  const { account, isLitMagSubscriber, hasLitMagCoupon } = useAccount();
  const cycle = useAppSelector(selectCurrentCycle);
  const thumbnail = useMagazineIssue().answer;
  const issue = thumbnail?.products?.[0];
  // Compares product ids, not page ids. A box without items gives undefined, which counts as not
  // added.
  const isAddedToBox = box.items?.some(({ product }) => product.id === issue?.productId);
  // The strict comparison with false keeps an issue on offer when its stock is not stated.
  if (isLitMagSubscriber || !thumbnail || isAddedToBox || issue?.isInStock === false) return null;

  // The price appears in the coupon line alone, which also needs the coupon and a known cycle. Its
  // `!= null` test lets a price of 0 through.
  const price = account?.countryCode === "CA" ? thumbnail.cadCouponPrice : thumbnail.couponPrice;
  return (
    <View style={look.band}>
      <Card padding={20} bottom={0} left={0} right={0}>
        <Label2 bottom={12}>Might want to check this out.</Label2>
        {hasLitMagCoupon && cycle && price != null ? (
          <StatusMessage custom={look.offer}>
            {`Add ISSUE ${getLitMagIssueNumberFromCycleId(cycle.id)} to your ${cycle.label} box for just $${price}.`}
          </StatusMessage>
        ) : null}
        <ProductWithDescription
          thumbnail={thumbnail}
          description="A tasty morsel of literary delight, cooked up just for you."
        />
      </Card>
    </View>
  );
};

const look = StyleSheet.create({
  band: { marginTop: 20, padding: 20, backgroundColor: ColorPalette.gray1 },
  offer: { marginBottom: 16 },
});
