/*
 * Draws a header that folds out the badges earned in 2024: the main ones in a first grid, the rest
 * of the first tier in a second. A press logs the event, turns the arrow, prepares the layout
 * animation and then flips the open state, which mounts or unmounts the content. A completed
 * challenge turns frame and header gold and adds the sheen.
 */
import { useState } from "react";
import { Animated, LayoutAnimation, StyleSheet, TouchableOpacity, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { isBookBoss, isCalled } from "@/services/challenge/namedBadges";
import { getCompletedBadgesPerTier } from "@/services/challenge/readingChallengeRules";
import { ArrowDropdown } from "@/ui/elements/icons/ArrowDropdown";
import { Background } from "@/ui/elements/shared/Background";
import { useLayoutMotion } from "@/ui/elements/shared/useLayoutMotion";
import { H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BadgeGrid } from "./BadgeGrid";
import { GoldSheen } from "./GoldSheen";

/**
 * Lasts 300 ms like the turn of the arrow in `toggleDropdown`, so change the two durations
 * together.
 */
const fade = {
  duration: 300,
  update: { type: LayoutAnimation.Types.easeInEaseOut, property: LayoutAnimation.Properties.opacity },
};

/** The badges of 2024 that the member has earned. `great` are the main badges of the two tiers. */
const useEarnedBadges = () => {
  const { readingChallenge } = useReadingChallenge2024();
  // The first tier is split by `isBookBoss`: a match goes into `great`, anything else into
  // `others`, so no badge is drawn twice.
  const first = getCompletedBadgesPerTier(readingChallenge, 2024, 1);
  // Of the second tier only the Challenge Crusher is kept; another completed badge of that tier
  // would not be shown.
  const last = getCompletedBadgesPerTier(readingChallenge, 2024, 2);
  return {
    great: [...first.filter(isBookBoss), ...last.filter(isCalled("Challenge Crusher"))],
    others: first.filter((badge) => !isBookBoss(badge)),
  };
};

interface Props {
  top?: number;
  bottom?: number;
  /** Draws it in gold. */
  isChallengeCompleted: boolean;
}

export const CompletedChallengeDropdown = ({ top = 0, bottom = 0, isChallengeCompleted }: Props) => {
  const { great, others } = useEarnedBadges();
  const [isOpen, setIsOpen] = useState(false);
  // Has no setter, so it keeps the value of the first render. If the challenge is completed while
  // this is mounted, the header turns gold but its sheen stands still.
  const [wasGoldAtFirst] = useState(isChallengeCompleted);
  // 1 points down, 0 up.
  const [arrow] = useState(() => new Animated.Value(1));
  const isStill = useReducedMotion();
  const animateLayout = useLayoutMotion(fade);
  // `isOpen` is still the state before the press here. A press on a closed dropdown logs "Expand"
  // and sends the arrow to 0; a press on an open one logs "Collapse" and sends it to 1.
  const toggleDropdown = () => {
    logEvent(`Clicked_RC_CompletedChallengeDropdown_${isOpen ? "Collapse" : "Expand"}`);
    // With reduced motion the duration is 0, so the arrow jumps to its end position instead of
    // turning.
    Animated.timing(arrow, {
      toValue: isOpen ? 1 : 0,
      duration: isStill ? 0 : 300,
      useNativeDriver: nativeDriver,
    }).start();
    // Must come before the state change, because a LayoutAnimation applies to the layout that
    // follows it.
    animateLayout();
    setIsOpen(!isOpen);
  };
  // Maps the value to an angle in reverse: 1 gives 0deg, 0.5 gives 90deg and 0 gives 180deg.
  const rotate = arrow.interpolate({ inputRange: [0, 1], outputRange: ["180deg", "0deg"] });
  // Is `false` for an unfinished challenge, which React Native skips in a style array. It comes
  // after the base styles below so that its colours win.
  const gold = isChallengeCompleted && styles.gold;
  return (
    <View style={[styles.frame, isOpen && styles.openFrame, gold, { marginTop: top, marginBottom: bottom }]}>
      <TouchableOpacity
        activeOpacity={0.98}
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggleDropdown}
        style={[styles.header, isOpen && styles.openHeader, gold]}
      >
        {isChallengeCompleted && <GoldSheen moves={wasGoldAtFirst} />}
        <H6Alt custom={styles.title}>Your completed 2024 badges</H6Alt>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <ArrowDropdown size={24} color={ColorPalette.black} />
        </Animated.View>
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.content}>
          {!isChallengeCompleted && (
            <Background fromColor="white" toColor="#E1ECF4" custom={styles.backdrop} />
          )}
          <BadgeGrid badges={great} isNameSingleLine paddingTop={16} />
          <BadgeGrid badges={others} paddingTop={16} />
        </View>
      )}
    </View>
  );
};

/**
 * The header's corners follow from the frame around it, radius less border: 4 - 1.5 = 2.5 when
 * closed and 8 - 1 = 7 when open. The header also clips its overflow, since the sheen is twice as
 * wide as it is.
 */
const styles = StyleSheet.create({
  frame: {
    borderWidth: 1.5,
    borderRadius: 4,
    borderColor: ColorPalette.primary2,
    backgroundColor: ColorPalette.white,
  },
  openFrame: { borderWidth: 1, borderRadius: 8 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 2.5,
    overflow: "hidden",
    backgroundColor: ColorPalette.primary1,
  },
  openHeader: {
    borderTopLeftRadius: 7,
    borderTopRightRadius: 7,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  gold: { borderColor: ColorPalette.gold3, backgroundColor: ColorPalette.yrvnPrimary1 },
  title: { flexShrink: 1 },
  content: { minHeight: 16, paddingHorizontal: 8, paddingBottom: 16 },
  backdrop: { top: 0, borderBottomLeftRadius: 7, borderBottomRightRadius: 7 },
});
