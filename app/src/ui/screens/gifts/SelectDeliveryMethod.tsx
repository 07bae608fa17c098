/*
 * Lets a member pick how the gift travels and stores the choice when they go on to the details.
 * The stored currency decides which methods are listed, and the feature flags decide the text for
 * a mailed card. A choice stays in local state until Next is pressed, so leaving the screen
 * earlier changes nothing in the purchase. Mounting the step also withdraws the coupon flag that
 * the confirmation screen reads later.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { nativeDriver } from "@/platform/nativeDriver";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setGiftDeliveryMethod } from "@/store/slices/giftPurchase";
import { forMember } from "@/ui/components/entry/forMember";
import { PlanSelectButton } from "@/ui/components/plans/PlanSelectButton";
import { Button } from "@/ui/elements/form/Button";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { useLayoutMotion } from "@/ui/elements/shared/useLayoutMotion";
import { deliveryLabels, describeMethod, offeredMethods } from "./deliveryMethods";
import { CountryOrBulkNote, RedemptionNotice } from "./GiftNotes";
import { GiftStepsWrapper } from "./GiftStepsWrapper";

/** The opacity of an element that fades in when its screen gets the focus. */
const useFadeWithScreen = () => {
  const isFocused = useIsFocused();
  // The initializer function makes one Animated.Value for the component's whole life; a new one on
  // each render would lose the running fade.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // On focus the element is fully visible after 275 ms, 75 of waiting and 200 of fading. On blur
    // it vanishes almost at once, so the next visit fades in from nothing again.
    const motion = isFocused ? { toValue: 1, delay: 75, duration: 200 } : { toValue: 0, duration: 5 };
    Animated.timing(opacity, { ...motion, easing: Easing.ease, useNativeDriver: nativeDriver }).start();
  }, [isFocused, opacity]);
  return opacity;
};

/** The second step of buying a gift: the delivery method. */
const DeliveryStep = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { setAccount } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  const { method: stored, currencyCode } = useAppSelector(selectGiftPurchase);
  const [chosen, setChosen] = useState(stored);
  const opacity = useFadeWithScreen();
  const slide = useLayoutMotion();
  const methods = offeredMethods(currencyCode);
  // A choice counts only while it is offered. If "card" was stored and the currency is now CAD,
  // this is undefined, no option is selected and Next is disabled.
  const method = methods.find((one) => one === chosen);

  // Otherwise the coupon of an earlier gift would be shown as this gift's.
  const hideCoupon = useEffectEvent(() => setAccount({ showCoupon: false }));
  // Runs once per mount; the effect event reaches the current setAccount without making it a
  // dependency.
  useEffect(() => hideCoupon(), []);

  const goOn = () => {
    dispatch(setGiftDeliveryMethod(method ?? null));
    navigate("giftSelectDetail");
  };

  return (
    <GiftStepsWrapper
      activeStep="Delivery"
      header="Choose your delivery method."
      subHead="It’s all about how you like to give and how they like to get."
    >
      <PageSection top={0}>
        <Animated.View accessibilityRole="radiogroup" style={[look.methods, { opacity }]}>
          {methods.map((one) => (
            <PlanSelectButton
              key={one}
              plan={one}
              data={{
                soleContent: deliveryLabels[one],
                hiddenText: describeMethod(one, featuresbyFeatureName),
              }}
              selectedPlan={method}
              action={() => {
                slide();
                setChosen(one);
              }}
            />
          ))}
        </Animated.View>
        <Button isFullWidth top={24} isDisabled={!method} onPress={goOn}>
          Next
        </Button>
        <RedemptionNotice />
        <CountryOrBulkNote />
      </PageSection>
    </GiftStepsWrapper>
  );
};

export const SelectDeliveryMethod = forMember(DeliveryStep);

const look = StyleSheet.create({ methods: { gap: 12 } });
