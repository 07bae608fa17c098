/*
 * Gives the magazine's cards their common frame: a coloured page, the content in the middle and
 * two buttons at the foot. The buttons' behaviour comes in through `actions`; the frame adds their
 * texts, colours, accessibility labels and analytics.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import type { LitMagCarouselCard } from "@/types";
import { Button, ButtonStyle, ButtonType } from "@/ui/elements/form/Button";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { inkOn } from "@/ui/theme/inkOn";
import { groundOf } from "./groundOf";
import { textOf } from "./textOf";
import type { CardActions } from "./useCardActions";

export type CardProps = { card: LitMagCarouselCard; actions: CardActions };

type CardFrameProps = CardProps & {
  children: ReactNode;
  /** The card's kind, for the analytics events. */
  kind: "textImage" | "image" | "text";
  /** The primary button's text while it is disabled; its usual text when absent. */
  disabledText?: string;
};

/** A page of the carousel: its content, and the two buttons below. */
export const CardFrame = ({ card, actions, children, kind, disabledText }: CardFrameProps) => {
  // While `isAdding`, the primary button is disabled and the secondary one shows the loading
  // state.
  const { primary, secondary, isAdding } = actions;
  const primaryText = textOf(card.primaryCtaCopy);
  // White ink means a dark ground, where the transparent button needs a white edge and text. A
  // disabled one keeps its usual colours.
  const isOnDark = inkOn(groundOf(card)) === ColorPalette.white && !secondary.isDisabled;
  const secondaryText = textOf(card.secondaryCtaCopy);
  // Only these cards get prefixed labels. The primary label is dropped while that button is
  // disabled, so it doesn't hide `disabledText` from screen readers.
  const isNamed = kind === "textImage";
  // Runs the action first and logs after it. The logged text is the card's own copy, even where
  // `disabledText` is shown.
  const press = (cta: "primary" | "secondary", ctaText: string) => {
    actions[cta].press(`litMagCarouselCard-${cta}-cta`);
    logEvent(`clicked_lit_mag_carousel_${cta}_cta`, { card: kind, cta, ctaText });
  };
  return (
    <View style={[styles.page, { backgroundColor: groundOf(card) }]}>
      <View style={styles.content}>{children}</View>
      <View style={styles.buttons}>
        <Button
          isFullWidth
          isDisabled={primary.isDisabled || isAdding}
          accessibilityLabel={
            isNamed && !primary.isDisabled ? `textImageCardButton ${primaryText}` : undefined
          }
          onPress={() => press("primary", primaryText)}
        >
          {(primary.isDisabled && disabledText) || primaryText}
        </Button>
        <Button
          style={ButtonStyle.Secondary}
          type={ButtonType.Transparent}
          isFullWidth
          isDisabled={secondary.isDisabled}
          isLoading={isAdding}
          accessibilityLabel={isNamed ? `textImageCardLink ${secondaryText}` : undefined}
          custom={isOnDark && styles.onDark}
          customText={isOnDark && styles.onDark}
          onPress={() => press("secondary", secondaryText)}
        >
          {secondaryText}
        </Button>
      </View>
    </View>
  );
};

/**
 * `page` and `content` both grow, so in a carousel as tall as its tallest card the buttons stay at
 * the foot. `onDark` is passed for both the button's box and its text, hence a border and a text
 * colour in one style.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 20, padding: 20 },
  content: { flexGrow: 1, justifyContent: "center" },
  buttons: { gap: 12 },
  onDark: { borderColor: ColorPalette.white, color: ColorPalette.white } as object,
});
