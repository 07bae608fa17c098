/*
 * Picks the content of the rating sheet from rateStep. The search stands alone, while the other
 * steps appear under the active book's header. The caller passes in RateBook and MyBookRating, so
 * the same steps can serve different versions of them.
 */
import { type ComponentType, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useKeyboardHeight } from "@/platform/keyboard";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { RateAndReview } from "./RateAndReview";
import { RateBookSearch } from "./RateBookSearch";
import type { RateBookProps } from "./RatingForm";
import { RecommendBook } from "./RecommendBook";

type Props = { RateBook: ComponentType<RateBookProps>; MyBookRating: ComponentType };

/** What the rating sheet holds at each step. */
export const RateSteps = ({ RateBook, MyBookRating }: Props) => {
  const { rateStep, activeBook } = useReadingChallenge2024();
  const keyboardHeight = useKeyboardHeight();
  const isStill = useReducedMotion();
  // The initialiser keeps one animated value for the component's whole life; a new one at each
  // render would lose the position.
  const [offset] = useState(() => new Animated.Value(0));
  // The form calls this with -20 and "forRate" to move up, and with no reason to return to 0. The
  // native driver cannot animate marginTop, so it stays off.
  const keyboardCB: RateBookProps["keyboardCB"] = (target, reason) =>
    Animated.timing(offset, {
      toValue: reason === "forRate" ? target : 0,
      duration: isStill ? 0 : 300,
      useNativeDriver: false,
    }).start();

  // No book has been chosen for rating at this step, so the header is left out.
  if (rateStep === "rateBookSearch") {
    return (
      <View style={[styles.content, { paddingBottom: keyboardHeight }]}>
        <RateBookSearch />
      </View>
    );
  }
  return (
    <Animated.View style={[styles.content, { marginTop: offset }]}>
      <RateAndReview />
      {rateStep === "rate" && <RateBook keyboardCB={keyboardCB} />}
      {rateStep === "myRating" && <MyBookRating />}
      {rateStep === "pdpRecommend" && activeBook && (
        <View style={{ paddingBottom: keyboardHeight + 40 }}>
          <RecommendBook location="pdp" bookShowing={activeBook} />
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ content: { width: "100%" } });
