/*
 * Shows one month's box as a scrolling page above a bar with a single button. `cartRules` turns
 * the account, the box, the cycles and the picking period into what is displayed and which button
 * is offered. `useShipBox` does the shipping and owns its pending state, its error and whether the
 * payment window is open. That error is shown at the top of the page and also given to the payment
 * window as its reason. The wrapper at the end supplies the variant of experiment 159, which
 * affects the rules, the heading and the list.
 */
import { useEffect, useMemo, useRef } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { isExp159On } from "@/services/features/exp159";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectBoxStatus } from "@/store/slices/message";
import type { RichText } from "@/types";
import { EditBilling } from "@/ui/components/billing/EditBilling";
import { useAutoRenewFinePrint } from "@/ui/components/billing/useAutoRenewFinePrint";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { BoxMessage } from "@/ui/screens/box/BoxMessage";
import { FixedWrapperWithHeight } from "@/ui/screens/box/FixedWrapperWithHeight";
import { useFixedWrapperHeight } from "@/ui/screens/box/useFixedWrapperHeight";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxCartItemsList } from "./BoxCartItemsList";
import { BoxCartSummaryExp159 } from "./BoxCartSummary";
import { BoxStatusBlock } from "./BoxStatusBlock";
import { cartRules, isMissedRenewal } from "./cartRules";
import { useShipBox } from "./useShipBox";

type BoxCartProps = {
  /** The message that the box screen was opened with. The cart shows only errors. */
  modalType?: string;
  modalMessage?: RichText;
  /** Changes with every rejection. The cart then scrolls to the message. */
  errorCount?: number;
  /**
   * The confetti belongs to the page that replaces the cart, so the box screen keeps this flag.
   */
  setShipConfetti: (isShown: boolean) => void;
  /**
   * While this is true the box screen shows `boxOverview` instead of `dualView`, even if the box
   * has items. It has to go back to false when shipping fails.
   */
  setJustShipped: (hasShipped: boolean) => void;
  /** The box screen has tabs for two months, and this is the next month's. */
  isFutureCart?: boolean;
  /**
   * The variant's number. It is 0 if the cart is rendered without the wrapper below.
   */
  exp159?: number;
};

/** The box of one month with its price, and the button that ships it. */
export const BoxCart = ({
  modalType,
  modalMessage,
  errorCount = 0,
  setShipConfetti,
  setJustShipped,
  isFutureCart = false,
  exp159 = 0,
}: BoxCartProps) => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  const box = useAppSelector(selectBox);
  const quote = useAppSelector((state) => state.quote);
  const boxStatus = useAppSelector(selectBoxStatus);
  // Without store data both cycles are undefined and the picking period counts as closed.
  const { currentCycle, nextCycle, ...store } = useAppSelector((state) => state.store) ?? {};
  const isPickingPeriodOpen = Boolean(store.isPickingPeriodOpen);
  const isExp159 = isExp159On(exp159);
  const scrollView = useRef<ScrollView>(null);
  // The total also pads the end of the scrolled content, so that the bar doesn't cover the last
  // lines: a total of 114 gives 114 + 80 = 194.
  const { paddingTop, paddingBottom, totalFixedWrapperHeight } = useFixedWrapperHeight();

  // What is shown below comes from `displayedBox` and `displayedCycle`, which the rules choose, so
  // a change to which month appears belongs in `cartRules`.
  const { displayedCycle, displayedBox, canShipBox, isCCFail, isRenewalCart, hasButton, hasSelection } =
    cartRules({ account, box, currentCycle, nextCycle, isPickingPeriodOpen, isExp159 });
  const { isPendingShip, error, isBillingOpen, setIsBillingOpen, shipBox } = useShipBox({
    setShipConfetti,
    setJustShipped,
    // An error appears at the top, while the button can be pressed from anywhere on the page. The
    // ref is null once the cart has unmounted, and an answer may still arrive then.
    scrollToTop: () => scrollView.current?.scrollTo({ x: 0, y: 0, animated: true }),
  });
  // Depends on the count and not on the message, so the same rejection twice in a row scrolls
  // twice. The initial 0 means that nothing was rejected; a cart that mounts with a higher count
  // scrolls at once.
  useEffect(() => {
    if (errorCount > 0) scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [errorCount]);
  // The hook runs on each render, but its text is shown only in the consent block, which needs
  // `canShipBox`.
  const { autoRenewFinePrint } = useAutoRenewFinePrint({
    account,
    isCCFail,
    planPrice: countryPlanPrice(account?.renewalPlan, account?.countryCode),
  });
  // Decides who shows a rejection in the next month's cart: the list under its heading, or this
  // page if there is no heading. Both conditions must stay opposite, or the message would appear
  // twice or not at all. In the current month's cart this page shows it either way.
  const hasHeading = Boolean(displayedBox) && !isMissedRenewal({ account, isPickingPeriodOpen, isExp159 });
  // `BoxMessage` disappears once this list is another object, so it may change only with the box.
  const addons = useMemo(
    () => box?.items?.filter(({ isSelection, isSwag, rcReward }) => !(isSelection || isSwag || rcReward)),
    [box],
  );

  // Without a selection there is nothing to ship, so the button leads to the picking screen. With
  // one, a renewal cart opens the payment window first, and any other cart ships directly.
  const getPrimaryButton = () =>
    hasSelection ? (
      <Button
        isFullWidth
        accessibilityLabel="Ship My Box Button"
        isLoading={isPendingShip}
        onPress={isRenewalCart ? () => setIsBillingOpen(true) : shipBox}
      >
        Ship my box
      </Button>
    ) : (
      <Button isFullWidth onPress={() => navigate("darire")}>
        Pick a RDVN
      </Button>
    );

  // `key={errorCount}` mounts a new `BoxMessage` for each rejection. The old one hides for good
  // once the box has changed and would swallow a later message.
  return (
    <View style={look.cart}>
      <ScrollViewWithAnimatedPosition
        customRef={scrollView}
        showDividerOnScroll
        contentContainerStyle={{ paddingBottom: totalFixedWrapperHeight + 80 }}
      >
        {error ? (
          <FormError top={20} bottom={0} left={20} right={20}>
            {error}
          </FormError>
        ) : null}
        {/* The next month's cart shows the message under its heading, if it has one. */}
        {!(isFutureCart && hasHeading) && (
          <BoxMessage
            key={errorCount}
            isBoxCart
            modalType={modalType}
            modalMessage={modalMessage}
            addons={addons}
            displayedBox={displayedBox}
          />
        )}
        <View style={look.content}>
          <BoxStatusBlock
            box={displayedBox}
            displayedCycle={displayedCycle}
            currentCycle={currentCycle}
            boxStatus={boxStatus}
            isPickingPeriodOpen={isPickingPeriodOpen}
          />
          <BoxCartItemsList
            box={displayedBox}
            displayedCycle={displayedCycle}
            nextCycle={nextCycle}
            isPendingShip={isPendingShip}
            isPickingPeriodOpen={isPickingPeriodOpen}
            isFutureCart={isFutureCart}
            isExp159={isExp159}
          />
          <BoxCartSummaryExp159 quote={quote} box={displayedBox} isPendingShip={isPendingShip} />
          {canShipBox && (
            <View style={look.consent}>
              <TermsAgreementBlock
                cta="Ship my box"
                top={0}
                bottom={0}
                isCentered={false}
                paddingHorizontal={0}
                autoRenewFinePrint={autoRenewFinePrint}
              />
            </View>
          )}
        </View>
      </ScrollViewWithAnimatedPosition>
      {hasButton && (
        <FixedWrapperWithHeight paddingTop={paddingTop} paddingBottom={paddingBottom}>
          {getPrimaryButton()}
        </FixedWrapperWithHeight>
      )}
      {isBillingOpen && <EditBilling reason={error} closeAction={() => setIsBillingOpen(false)} />}
    </View>
  );
};

/**
 * The box screen uses this one. The variant is left out of the props, so a caller can't set it
 * past the experiment.
 */
export const BoxCartExp159 = (props: Omit<BoxCartProps, "exp159">) => (
  <VariantLoader experimentId={159}>
    <Variant>{({ variant }) => <BoxCart {...props} exp159={variant} />}</Variant>
  </VariantLoader>
);

const look = StyleSheet.create({
  cart: { flex: 1 },
  content: { marginBottom: 40 },
  consent: {
    marginHorizontal: 20,
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
});
