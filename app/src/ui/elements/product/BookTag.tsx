import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { Badge } from "@/types";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { Label3, P2Alt } from "@/ui/elements/text";
import { parseHtmlTree } from "@/ui/elements/text/richText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

export const BookTagTypes = {
  Debut: "debut",
  EarlyRelease: "exclusive",
  RepeatAuthor: "repeatAuthor",
  ThreepeatAuthor: "threepeatAuthor",
  FourpeatAuthor: "fourpeatAuthor",
  YrvnFinalist: "yrvnFinalist",
  Yrvn: "yrvn",
  YearlyLookBack: "missed",
  PerformedByAuthor: "performedByAuthor",
} as const;

const fill = (color: string) => ({ backgroundColor: color, borderColor: color });

/** The colour of every kind of tag, by the badge's `type`. */
export const bageStyles = StyleSheet.create({
  default: fill(ColorPalette.primary5),
  exclusive: fill(ColorPalette.colorBadgeEarlyRelease),
  repeatAuthor: fill(ColorPalette.colorBadgeRepeatAuthor),
  debut: fill(ColorPalette.colorBadgeDebut),
  new: fill(ColorPalette.colorBadgeEarlyRelease),
  yrvn: fill(ColorPalette.colorBadgeYrvn),
  rdvn: fill(ColorPalette.primary5),
  trlk: fill(ColorPalette.primary5),
  addon: fill(ColorPalette.gray5),
  threepeatAuthor: fill(ColorPalette.colorBadgeThreepeatAuthor),
  fourpeatAuthor: fill(ColorPalette.colorBadgeFourpeatAuthor),
  performedByAuthor: fill(ColorPalette.colorBadgePerformedByAuthor),
  yrvnFinalist: fill(ColorPalette.colorBadgeYrvnFinalist),
  missed: fill(ColorPalette.colorBadgeMissed),
  swagReward: fill(ColorPalette.colorBadgeReward),
  yearlyLookBack: fill(ColorPalette.colorBadgeMissed),
});

type BookTagProps = { badge: Badge; showTooltip?: boolean };

/** A badge of a product; with `showTooltip` a tap opens its explanation. */
export const BookTag = ({ badge, showTooltip = false }: BookTagProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const { displayName, tooltip, name } = badge;
  const color = bageStyles[badge.type as keyof typeof bageStyles];
  const isButton = showTooltip && Boolean(tooltip);

  return (
    <ErrorBoundary>
      <View style={styles.badgeWrapper}>
        <Pressable
          accessibilityRole={isButton ? "button" : "text"}
          accessibilityLabel={displayName}
          hitSlop={isButton ? 12 : undefined}
          disabled={!showTooltip}
          onPress={() => setIsOpen(!isOpen)}
          style={({ pressed }) => [styles.badge, color, pressed && pressedStyle]}
        >
          <Label3 bottom={0}>{displayName}</Label3>
        </Pressable>
      </View>
      {tooltip ? (
        <SlideModal
          visible={isOpen}
          closeAction={() => setIsOpen(false)}
          title={displayName}
          forBadgeData={badge}
          name={name}
          left={20}
          right={20}
          closeByTouchOutside
        >
          <P2Alt>
            {typeof tooltip === "string"
              ? tooltip
              : parseHtmlTree(tooltip, "FoldGrotesquePro", textStyles.p2Alt)}
          </P2Alt>
        </SlideModal>
      ) : null}
    </ErrorBoundary>
  );
};

const pressedStyle = { opacity: 0.98 };

/** The shape of the pill, for tags of other kinds. */
export const styles = StyleSheet.create({
  badge: { borderRadius: 2, borderWidth: 1, paddingVertical: 3, paddingHorizontal: 6 },
  badgeWrapper: { marginLeft: "auto", marginRight: "auto" },
});
