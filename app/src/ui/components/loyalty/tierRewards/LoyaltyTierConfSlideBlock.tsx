/*
 * Draws one step of a tier's welcome from the TierStep it is given: picture, heading, a way to go
 * on and, where the step asks for them, a Close link and a page number. It doesn't track the
 * current place itself. Going on calls switchModalContent with the next number, and the parent
 * decides what that shows, while a step with closeNGoPath leaves the modal instead. Tote and
 * birthday steps hand the way forward to ToteActions and BirthdayBlock, which replace the plain
 * button.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { device } from "@/platform/device";
import { nativeDriver } from "@/platform/nativeDriver";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P2Alt } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BirthdayBlock } from "../BirthdayBlock";
import { ToteActions } from "./ToteActions";
import type { TierStep } from "./tierSteps";

type LoyaltyTierConfSlideBlockProps = {
  /** Its place, from 1. */
  slide: number;
  data: TierStep;
  /**
   * Ready-made text such as "1 of 4". When it is missing or empty, no page number is drawn.
   */
  pagination?: string;
  switchModalContent: (slide: number) => void;
  closeModal: () => void;
  /** Fades the slide in. */
  shouldAnimate?: boolean;
};

/** One benefit of the new tier. */
export const LoyaltyTierConfSlideBlock = ({
  slide,
  data,
  pagination,
  switchModalContent,
  closeModal,
  shouldAnimate = false,
}: LoyaltyTierConfSlideBlockProps) => {
  const { width } = useWindowDimensions();
  const { navigate } = useAppNavigation();
  // The initializer runs once, so one Animated.Value lasts through all renders. It starts at 0,
  // which keeps the slide invisible until shouldAnimate is true.
  const [opacity] = useState(() => new Animated.Value(0));
  // Nothing here sets the value back to 0, so a slide that has faded in stays visible if
  // shouldAnimate later turns false.
  useEffect(() => {
    if (!shouldAnimate) return;
    Animated.timing(opacity, { toValue: 1, duration: 600, useNativeDriver: nativeDriver }).start();
  }, [shouldAnimate, opacity]);

  const { hed, dek, buttonCTA, showClose, closeNGoPath, specialActions } = data;
  // On Android a fallback image wins if the step has one. In every other case the bracket is falsy
  // and data.image is used. The ending of the chosen address then picks SVGImage or CachedImage
  // below.
  const image = (device.platform === "android" && data.androidFallbackImage) || data.image;
  // From slide 2 this asks for 3. No upper limit is checked here, so a list has to end in a step
  // with closeNGoPath.
  const goOn = () => switchModalContent(slide + 1);
  const press = () => {
    if (!closeNGoPath) {
      goOn();
      return;
    }
    navigate("AccountStack", { screen: closeNGoPath });
    closeModal();
  };
  return (
    <Animated.View style={[look.slide, { opacity }]}>
      <ScrollViewWithAnimatedPosition
        showDividerOnScroll
        alwaysBounceVertical
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={look.content}
      >
        {image.endsWith("svg") ? (
          <SVGImage uri={image} width={136} height={80} style={look.logo} />
        ) : (
          <CachedImage source={{ uri: image }} contentFit="cover" style={[look.picture, { width }]} />
        )}
        <View style={look.words}>
          <HeaderAndSubheader size="h2" hed={hed} dek={dek} bottom={24} />
          {specialActions === "toteActions" && (
            <ToteActions slide={slide} switchModalContent={switchModalContent} />
          )}
          {specialActions === "birthdayActions" && (
            <BirthdayBlock noHeader bottomPadding={120} nextAction={goOn} />
          )}
          {!specialActions && (
            <Button isFullWidth onPress={press}>
              {buttonCTA}
            </Button>
          )}
          {showClose && (
            <Link size={16} type="center" custom={look.close} onPress={closeModal}>
              Close
            </Link>
          )}
          {pagination && (
            <P2Alt center top={12} custom={look.place}>
              {pagination}
            </P2Alt>
          )}
        </View>
      </ScrollViewWithAnimatedPosition>
    </Animated.View>
  );
};

const look = StyleSheet.create({
  slide: { flex: 1 },
  content: { paddingBottom: 40 },
  logo: { alignItems: "center", marginTop: 24, marginBottom: 12 },
  picture: { height: 250, marginBottom: 24 },
  words: { paddingHorizontal: 20 },
  close: { marginTop: 4, paddingVertical: 8 },
  place: { color: ColorPalette.gray5 },
});
