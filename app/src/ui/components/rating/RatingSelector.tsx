/*
 * Draws one rating button: an icon above a line of copy, which is the title, a count, a percentage
 * or whatever the caller's override returns. The border is marked while the button is active, and
 * for a moment after a press that carries an `actionValue`. The component keeps only that brief
 * mark in its state; what is active comes from the parent.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { toggled } from "@/platform/toggled";
import { textTransformRating } from "@/services/challenge/ratedBooks";
import type { BookRating } from "@/types";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { RatingIcon } from "./RatingIcon";

export type RatingSelectorProps = {
  /** "tall" leaves more room above and below. */
  size?: "tall" | "short";
  copyType?: "title" | "count" | "percentage";
  isActive?: boolean;
  /** Passed to `action`. If it is set, a press highlights the border for a moment. */
  actionValue?: BookRating | null;
  action: (value?: BookRating | null) => void;
  icon: BookRating;
  count?: number;
  percent?: number;
  /**
   * Shows the icon as active but leaves the border and the state given to `toggled` alone.
   */
  isHighlighted?: boolean;
  overrideButtonCopy?: (rating: BookRating) => string;
};

const highlightTime = 300;

export const RatingSelector = ({
  size = "tall",
  copyType = "title",
  isActive = false,
  actionValue,
  action,
  icon,
  count,
  percent,
  isHighlighted = false,
  overrideButtonCopy,
}: RatingSelectorProps) => {
  const [isPressed, setIsPressed] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The ref is read at unmount, not at mount, so the timer stopped is the latest one.
  useEffect(() => () => clearTimeout(timer.current), []);

  const title = textTransformRating("ratingButton", icon);
  const ownCopy = () => {
    // `Number.isInteger` lets 0 through and turns away undefined and fractions: 12 reads "12%",
    // while 12.5 falls back to the title.
    if (copyType === "percentage" && Number.isInteger(percent)) return `${percent}%`;
    if (copyType === "count" && Number.isInteger(count)) return String(count);
    return title;
  };
  const copy = overrideButtonCopy ? overrideButtonCopy(icon) : ownCopy();

  const press = () => {
    setIsPressed(Boolean(actionValue));
    action(actionValue);
    // Without this, the timer of an earlier press would end the new highlight early. Presses at 0
    // and 200 ms keep the border marked until 500 ms, not 300.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsPressed(false), highlightTime);
  };

  // The label names the rating even when the copy is a bare number: "Like" with a count of 1 is
  // read as "Like 1". Copy equal to the title is not said twice.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={copy === title ? title : `${title} ${copy}`}
      {...toggled(isActive)}
      onPress={press}
      style={[
        styles.button,
        size === "tall" ? styles.tall : styles.short,
        icon !== "loved" && styles.notFirst,
        (isActive || isPressed) && styles.marked,
      ]}
    >
      {icon !== "didn't read" && <RatingIcon rating={icon} size={24} isActive={isHighlighted || isActive} />}
      <H6Alt top={8} center>
        {copy}
      </H6Alt>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    ...Shadow.clickableItemShadow,
    flex: 1,
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorPalette.gray3,
    backgroundColor: ColorPalette.white,
    elevation: 2,
  },
  tall: { paddingVertical: 24 },
  short: { paddingVertical: 12 },
  notFirst: { marginLeft: 12 },
  marked: { borderColor: ColorPalette.primary5 },
});
