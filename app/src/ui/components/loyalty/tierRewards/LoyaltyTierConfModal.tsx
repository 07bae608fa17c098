/*
 * Shows a full-page greeting for a new Friend or BFF in two phases: first a welcome animation,
 * then a row of benefit slides that fades in over it. The modal component handles opening and
 * closing and reports through isShown when the page is really visible. Walkthrough starts its
 * timer on that signal and builds the slides, and useSlides moves the row and tracks which slides
 * have to stay visible.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { storeReview } from "@/platform/storeReview";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import type { Account } from "@/types";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { SidePane } from "@/ui/elements/shared/SidePane";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { clipped } from "@/ui/theme/clipped";
import { LoyaltyTierConfSlideBlock } from "./LoyaltyTierConfSlideBlock";
import { stepsFor } from "./tierSteps";
import { WelcomeTierAnimation } from "./WelcomeTierAnimation";

type LoyaltyTierConfModalProps = { showLTConf: boolean; setShowLTConf: (isShown: boolean) => void };

/** Greets a member who has just become a Friend or a BFF, and walks them through what that brings. */
export const LoyaltyTierConfModal = ({ showLTConf, setShowLTConf }: LoyaltyTierConfModalProps) => {
  const { account, refetchOrderHistory } = useAccount();
  const { canadaMode } = useRegion();
  // Set by the modal's onShow, not by showLTConf, so the animation and its timer don't start
  // before the page is on screen.
  const [isShown, setIsShown] = useState(false);
  const [wasOpen, setWasOpen] = useState(showLTConf);
  // Compares the prop with its previous value during rendering. React then renders again at once
  // with the new state, so a reopened modal doesn't first appear with the old isShown. Storing
  // wasOpen first is what ends the repetition.
  if (wasOpen !== showLTConf) {
    setWasOpen(showLTConf);
    // Not reset while closing: the content stays until the modal is gone.
    if (showLTConf) setIsShown(false);
  }
  const tier = account?.loyaltyStats?.loyaltyTier;
  if (!account || (tier !== "Friend" && tier !== "BFF")) return null;

  // The review request and the refetch aren't awaited, so neither can hold up the closing.
  const close = () => {
    void storeReview.request();
    setShowLTConf(false);
    void refetchOrderHistory();
  };
  return (
    <PageModal
      visible={showLTConf}
      title={`${tier} rewards`}
      closeAction={close}
      onShow={() => setIsShown(true)}
      bottom={0}
      left={0}
      right={0}
    >
      <Walkthrough
        key={`${tier}, ${canadaMode}`}
        account={account}
        canadaMode={canadaMode}
        isShown={isShown}
        close={close}
      />
    </PageModal>
  );
};

/** Milliseconds until the benefits replace the welcome animation; fewer with reduced motion. */
const benefitsAfter = { Friend: 8000, BFF: 11_500, still: 3000 };

type WalkthroughProps = { account: Account; canadaMode: boolean; isShown: boolean; close: () => void };

/**
 * The modal keys this component by tier and region, so a change of either mounts it afresh, with
 * newly computed steps and the first slide in front.
 */
const Walkthrough = ({ account, canadaMode, isShown, close }: WalkthroughProps) => {
  const { width } = useWindowDimensions();
  // Computed once: saving the birthday here would otherwise remove its slide while the member is on it.
  const [steps] = useState(() => stepsFor(account, canadaMode));
  // Until this is true the benefits are transparent, take no touches and have all their panes
  // marked hidden, so the animation underneath isn't disturbed.
  const [isRevealed, setIsRevealed] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const { slide, last, switchModalContent, translateX } = useSlides(width);
  const isStill = useReducedMotion();

  // The modal lets only Friend and BFF through, so whatever isn't BFF can be treated as Friend.
  const tier = account.loyaltyStats?.loyaltyTier === "BFF" ? "BFF" : "Friend";
  // Reduced motion outweighs the tier: a BFF waits 3 seconds instead of 11.5.
  const wait = benefitsAfter[isStill ? "still" : tier];
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => {
      setIsRevealed(true);
      Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: nativeDriver }).start();
    }, wait);
    // Stops the reveal if the modal closes early or the component unmounts. If wait changes, the
    // old timer is dropped and the full new time begins.
    return () => clearTimeout(timer);
  }, [isShown, wait, opacity]);

  return (
    <View style={look.body}>
      <WelcomeTierAnimation shouldAnimate={isShown} customStyle={look.card} />
      <Animated.View
        pointerEvents={isRevealed ? "auto" : "none"}
        style={[StyleSheet.absoluteFill, look.benefits, { opacity }]}
      >
        <Animated.View style={[look.row, { width: width * steps.length, transform: [{ translateX }] }]}>
          {steps.map((step, index) => {
            // Slides count from 1, while index counts from 0. The page label uses index and leaves
            // out the first and the last slide: of five steps, the second reads "1 of 3".
            const place = index + 1;
            return (
              <SidePane
                key={step.hed}
                width={width}
                isHidden={!isRevealed || (place !== slide && place !== last)}
                isLeaving={place !== slide}
              >
                <LoyaltyTierConfSlideBlock
                  slide={place}
                  data={step}
                  pagination={step.paginate ? `${index} of ${steps.length - 2}` : undefined}
                  switchModalContent={switchModalContent}
                  closeModal={close}
                  shouldAnimate={isRevealed}
                />
              </SidePane>
            );
          })}
        </Animated.View>
      </Animated.View>
    </View>
  );
};

/** `slide` is in front. `last` is the one before it, which stays visible until it has slid out. */
const useSlides = (width: number) => {
  // Holds the position in slides, not pixels, and is multiplied by the width only at the end. On a
  // page 390 wide, slide 3 has an offset of 2 and a shift of -780, and a new width applies without
  // another animation.
  const [offset] = useState(() => new Animated.Value(0));
  const [slide, setSlide] = useState(1);
  const [last, setLast] = useState(1);
  // With reduced motion the row jumps to the next slide instead of gliding.
  const duration = useReducedMotion() ? 0 : 300;

  useEffect(() => {
    // An animation that is interrupted by the next one reports finished as false, so last moves on
    // only once a slide has really arrived.
    Animated.timing(offset, { toValue: slide - 1, duration, useNativeDriver: nativeDriver }).start(
      ({ finished }) => finished && setLast(slide),
    );
  }, [slide, duration, offset]);

  return {
    slide,
    last,
    /** Works only from the slide just before `to`: a late response must not move the member back or skip a slide. */
    switchModalContent: (to: number) => setSlide((at) => (at === to - 1 ? to : at)),
    translateX: Animated.multiply(offset, -width),
  };
};

/**
 * The row is as wide as all slides together, so the body has to keep the ones beside the current
 * slide out of view.
 */
const look = StyleSheet.create({
  body: { flex: 1, ...clipped },
  card: { paddingTop: 24, paddingHorizontal: 20 },
  benefits: { backgroundColor: ColorPalette.white },
  row: { flex: 1, flexDirection: "row" },
});
