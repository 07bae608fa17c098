/*
 * Thanks a member whose gift order went through and leads them on to whatever the purchase has
 * earned. Confirmation reads the account and the feature flags and derives two independent
 * conditions from them, one for the coupon and one for the raffle. Each that holds adds its own
 * card, so both cards can appear together; when neither holds, a drawing and a single button take
 * their place. Every way out offered here dispatches resetGiftPurchase before it navigates, so
 * that a finished purchase is not carried into the next gift.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { resetGiftPurchase } from "@/store/slices/giftPurchase";
import { forMember } from "@/ui/components/entry/forMember";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { Card } from "@/ui/elements/shared/Card";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H4, P1 } from "@/ui/elements/text";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";

/**
 * Nothing is inserted between host and path, and the extension is added here, so callers pass the
 * path without it: "Readicons/LOL" ends in "Readicons/LOL.svg".
 */
const drawing = (path: string) => `${settings.staticAssetHost}${path}.svg`;

type FollowUpProps = { icon: string; hed: string; dek: string; link: string; action: () => void };

/** A card that names a reward for buying the gift, with a link to where it is used. */
const FollowUp = ({ icon, hed, dek, link, action }: FollowUpProps) => (
  <Card bottom={24}>
    <View style={look.card}>
      <View style={look.heading}>
        <SVGImage uri={drawing(`svgs/${icon}`)} width={45} height={45} />
        <H4 headingLevel={2} custom={look.hed}>
          {hed}
        </H4>
      </View>
      <P1 center>{dek}</P1>
      <Link onPress={action}>{link}</Link>
    </View>
  </Card>
);

type CardProps = { resetGiftPurchase: () => void };

const GiftCoupon = ({ resetGiftPurchase: reset }: CardProps) => {
  const { navigate } = useAppNavigation();
  return (
    <FollowUp
      icon="book_series_blue"
      hed="One free add-on"
      dek="Get our one-time offer for a free add-on in your next box, all for spreading the RDVN joy."
      link="Choose add-on"
      action={() => {
        // The purchase is reset before leaving, because the add-ons live in another stack and
        // nothing after this press would clear the finished gift.
        reset();
        navigate("AddonsStack", { screen: "addons" });
      }}
    />
  );
};

const GiftRafChallengeCoupon = ({ resetGiftPurchase: reset }: CardProps) => {
  const { navigate } = useAppNavigation();
  return (
    <FollowUp
      icon="Icon_Gift"
      hed="+1 raffle entry earned!"
      dek="You have increased your chances to win 3 extra book credits and our exclusive merch bundle."
      link="See all entries"
      action={() => {
        reset();
        navigate("AccountStack", { screen: "raf" });
      }}
    />
  );
};

/** Thanks the buyer of a gift. */
const Confirmation = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { account, isMember } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  const reset = () => void dispatch(resetGiftPurchase());

  // The unused coupon alone is not enough. The delivery step sets showCoupon to false, so a coupon
  // left from an earlier gift stays unannounced until the flag is set again. The strict comparison
  // also leaves out a coupon whose isExpired is missing.
  const hasCoupon =
    account?.showCoupon &&
    account.coupons?.some(
      ({ type, status, isExpired }) => type === "Gift Purchase" && status === "Unused" && isExpired === false,
    );
  // Membership is tested besides the feature, since the feature can be on for an account that is
  // no member.
  const isInRaffle = isMember && isFeatureOnForAccount(featuresbyFeatureName["Raf Challenge"], account);
  // With a coupon but no raffle this is false: the drawing and the "Got it" button both disappear,
  // and the card's link becomes the way on.
  const isPlain = !hasCoupon && !isInRaffle;

  const finish = () => {
    reset();
    navigate("gift");
  };

  return (
    <DynamicHeaderScrollView pageTitle="Gifts">
      <PageSection isCentered bottom={16}>
        {isPlain && <SVGImage uri={drawing("Readicons/LOL")} width={90} height={90} />}
        <PageHeader top={isPlain ? 10 : 0}>Score.</PageHeader>
        <PageDek>
          Your gift order has been confirmed! You will receive an email with the details of your order
          shortly.
        </PageDek>
      </PageSection>
      {hasCoupon && <GiftCoupon resetGiftPurchase={reset} />}
      {isInRaffle && <GiftRafChallengeCoupon resetGiftPurchase={reset} />}
      {isPlain && (
        <PageSection top={0}>
          <Button isFullWidth onPress={finish}>
            Got it
          </Button>
        </PageSection>
      )}
    </DynamicHeaderScrollView>
  );
};

export const GiftPurchaseConfirmation = forMember(Confirmation);

/**
 * The components above use these styles before this line, which works because they read them only
 * when they render. The shrinking title wraps beside its drawing instead of running out of the
 * card.
 */
const look = StyleSheet.create({
  card: { alignItems: "center", gap: 16, padding: 20 },
  heading: { flexDirection: "row", alignItems: "center", gap: 12 },
  hed: { flexShrink: 1 },
});
