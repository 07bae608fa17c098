/*
 * Slides a strip into view when the store holds a wishlist update, and out again when that update
 * is cleared. The update's type becomes `mode`, which picks the text, the link beside it and
 * whether the strip is shown. Undo sends the book back through `addToWishlist`, and the resulting
 * store change supplies the next notice. The strip stays mounted while hidden, so one pair of
 * animated values serves both directions.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useAppDispatch, useAppSelector } from "@/store";
import { setWishlistUpdateSuccess } from "@/store/actions";
import { addToWishlist } from "@/store/operations/wishlist";
import { selectWishlist } from "@/store/slices/wishlist";
import { noticeStyles } from "@/ui/components/shared/noticeStyles";
import { Link } from "@/ui/elements/navigation/Link";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P2Alt } from "@/ui/elements/text";
import { useScreenStyles } from "@/ui/useScreenStyles";

const noticeTime = 3000;
const hiddenOffset = -20;

const texts = {
  add: "Added to your TBR.",
  delete: "Removed from your TBR.",
  ratedDelete: "Rating and review submitted.",
};

/** Reports a change of the to-be-read list, and takes a removal back. */
export const WishlistUpdateStatus = ({ offsetHeight }: { offsetHeight: number }) => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { routeName } = useScreenStyles();
  const { rateStep } = useReadingChallenge2024();
  const wishlist = useAppSelector(selectWishlist);
  // Holds the very `wishlist` object that was current when an action began. Comparing identities
  // makes the wait end by itself on success and on failure alike, with no flag to reset.
  const [busyWith, setBusyWith] = useState<typeof wishlist>();
  const [opacity] = useState(() => new Animated.Value(0.01));
  const [offset] = useState(() => new Animated.Value(hiddenOffset));

  const isStill = useReducedMotion();

  const update = wishlist.wishlistUpdateSuccess;
  // The notice of a rating waits until the member has left the rating flow.
  const mode = update?.type === "ratedDelete" && rateStep ? undefined : update?.type;
  const isShown = Boolean(mode);
  // Every response of the club replaces `wishlist` in the store, which ends the wait.
  const isBusy = busyWith === wishlist;

  // Position and opacity move together. With reduced motion the offset jumps in 0 ms while the
  // fade keeps its 300 ms; otherwise the strip takes 600 ms in and 300 ms out. An `offsetHeight`
  // of 90 moves it from -20 to 90.
  useEffect(() => {
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, {
        toValue,
        duration,
        easing: Easing.out(Easing.ease),
        useNativeDriver: nativeDriver,
      });
    const motion = Animated.parallel([
      move(opacity, isShown ? 1 : 0.01, 300),
      move(offset, isShown ? offsetHeight : hiddenOffset, isStill ? 0 : isShown ? 600 : 300),
    ]);
    motion.start();
    // A change of direction halfway stops the old motion, and the new one goes on from the values
    // reached.
    return () => motion.stop();
  }, [isShown, offsetHeight, isStill, opacity, offset]);

  // Removal and addition notices stay until the store changes; a rating notice clears itself after
  // `noticeTime`. The count starts when `mode` becomes `ratedDelete`, thus after the rating flow,
  // and the cleanup cancels it if another notice takes over or the component unmounts.
  useEffect(() => {
    if (mode !== "ratedDelete") return;
    const timer = setTimeout(() => dispatch(setWishlistUpdateSuccess(null)), noticeTime);
    return () => clearTimeout(timer);
  }, [mode, dispatch]);

  const leaveFor = (stack: "TBRStack" | "BookshelfStack", screen: "tbr" | "challenge") => {
    setBusyWith(wishlist);
    dispatch(setWishlistUpdateSuccess(null));
    navigate(stack, { screen });
  };

  const undo = () => {
    // A second press before the response would send the same request twice.
    if (!update || isBusy) return;
    setBusyWith(wishlist);
    void dispatch(addToWishlist(Number(update.id)));
  };

  return (
    <LiveRegion
      pointerEvents={isShown ? "auto" : "none"}
      style={[noticeStyles.notice, styles.line, { opacity, transform: [{ translateY: offset }] }]}
    >
      {mode && <P2Alt>{texts[mode]}</P2Alt>}
      {mode === "add" && routeName !== "tbr" && (
        <Link size={14} accessibilityLabel="View your TBR" onPress={() => leaveFor("TBRStack", "tbr")}>
          View your TBR
        </Link>
      )}
      {mode === "delete" &&
        (isBusy ? (
          <Spinner size="small" />
        ) : (
          <Link size={14} accessibilityLabel="Undo" onPress={undo}>
            Undo
          </Link>
        ))}
      {mode === "ratedDelete" && routeName !== "challenge" && (
        <Link size={14} onPress={() => leaveFor("BookshelfStack", "challenge")}>
          See it
        </Link>
      )}
    </LiveRegion>
  );
};

const styles = StyleSheet.create({
  line: { justifyContent: "space-between", gap: 12, paddingHorizontal: 16 },
});
