/*
 * Follows a flag in the store: when it turns on, an effect fades and slides the notice in and
 * starts a timer. The timer plays the movement backwards and clears the flag, which makes the
 * notice ready for the next copy.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useAppDispatch, useAppSelector } from "@/store";
import { showLinkCopied } from "@/store/operations/wishlist";
import { noticeStyles } from "@/ui/components/shared/noticeStyles";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { H6Alt } from "@/ui/elements/text";

const noticeTime = 3000;

/** Says for a moment that a share link has been copied. */
export const LinkCopied = () => {
  const dispatch = useAppDispatch();
  const notice = useAppSelector(({ wishlist }) => wishlist.showLinkCopied);
  // The store holds either false or an object, so false is ruled out before the property is read.
  const isLinkCopied = notice !== false && notice.copyLinkVisible;
  // The initialiser runs once, so the same animated value survives re-renders and a running fade
  // isn't reset.
  const [opacity] = useState(() => new Animated.Value(0.01));
  const [offset] = useState(() => new Animated.Value(0));

  const isStill = useReducedMotion();

  useEffect(() => {
    if (!isLinkCopied) return;
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
    // With reduced motion the slide gets a duration of 0 and jumps into place, while the fade is
    // kept.
    Animated.parallel([move(opacity, 1, 300), move(offset, 20, isStill ? 0 : 600)]).start();
    const timer = setTimeout(() => {
      Animated.parallel([move(opacity, 0.01, 300), move(offset, 0.01, isStill ? 0 : 300)]).start();
      dispatch(showLinkCopied(false));
    }, noticeTime);
    // Keeps an old timer from firing after unmounting or after the effect starts again.
    return () => clearTimeout(timer);
  }, [isLinkCopied, isStill, dispatch, opacity, offset]);

  // The region stays mounted and only its text comes and goes, as screen readers announce changes
  // within a live region.
  return (
    <LiveRegion
      pointerEvents="none"
      style={[noticeStyles.notice, styles.notice, { opacity, transform: [{ translateY: offset }] }]}
    >
      {isLinkCopied && <H6Alt>Link copied!</H6Alt>}
    </LiveRegion>
  );
};

const styles = StyleSheet.create({
  // Stops below the header, at the same height as the notice of the to-be-read list.
  notice: { top: 70, justifyContent: "center" },
});
