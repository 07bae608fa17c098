/*
 * Shows a small picture beside a heading, text and links, in a frame that reacts to a press
 * anywhere. A card is either expandable, with its text behind a toggle and no links, or plain,
 * with everything visible at once. Either way the words wait until the picture has loaded. Presses
 * on the card go to the box preview or to goTo, and the links inside use the same goTo.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { DHCard } from "@/types";
import { cardText } from "@/ui/components/dynamicHome/cardText";
import { ArrowDropdown } from "@/ui/elements/icons/ArrowDropdown";
import { H5, P1 } from "@/ui/elements/text";
import { CtaBlock, type GoTo } from "./CtaBlock";
import { mediaOf } from "./cardEventData";
import { dhCardWrapperStyles } from "./dhCardWrapperStyles";
import { InViewPortLogger } from "./InViewPortLogger";
import { PillPicture } from "./PillPicture";

type PillBlockProps = { data: DHCard; homePageId?: number; goTo: GoTo; showMultipleCTAs: boolean };

/** A compact card, pressable as a whole. Pinned ones tell how the member's box stands. */
export const PillBlock = ({ data, homePageId, goTo, showMultipleCTAs }: PillBlockProps) => {
  const { navigate } = useAppNavigation();
  // Without a picture nothing would ever call onLoad, so the card then starts as loaded.
  const [isPictureLoaded, setIsPictureLoaded] = useState(!data.img);
  // Changed only by the toggle. The inner touchable takes the press, so expanding doesn't also run
  // open.
  const [isExpanded, setIsExpanded] = useState(false);
  // A negative position marks a pinned card: -1 is pinned, 0 is not.
  const isPinned = data.position < 0;
  // On cards that aren't pinned, the expandable flag has no effect.
  const isExpandable = isPinned && Boolean(data.expandable);

  // The action "my-box" leads to the preview only on a pinned card; on others it goes to goTo like
  // the rest. A card without an action ignores the press.
  const open = () => {
    if (isPinned && data.action === "my-box") navigate("boxPreview");
    else if (data.action) goTo("pill", data);
  };

  // Converted before the check, so that a heading without words leaves no empty H5. The toggle
  // then falls back on the label "Details".
  const hed = cardText(data.hed);
  const heading = hed ? (
    <H5 headingLevel={2} custom={look.heading}>
      {hed}
    </H5>
  ) : null;
  const words = cardText(data.dek);
  // Expanded text sits below the whole row and needs the 12 above it. On a plain card it follows
  // the heading directly, without a gap.
  const dek = words ? <P1 top={isExpandable ? 12 : 0}>{words}</P1> : null;

  return (
    <InViewPortLogger data={data} homePageId={homePageId} eventName="DH_hasSeen_pill" media={mediaOf(data)}>
      {/* Not accessible as a whole: otherwise a screen reader couldn't reach the links inside. */}
      <TouchableOpacity
        accessible={false}
        activeOpacity={0.98}
        onPress={open}
        style={[dhCardWrapperStyles.outerWrapper, look.pill]}
      >
        <View style={look.row}>
          {data.img ? <PillPicture path={data.img} onLoad={() => setIsPictureLoaded(true)} /> : null}
          <View style={look.text}>
            {isPictureLoaded && isExpandable && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={hed ? undefined : "Details"}
                aria-expanded={isExpanded}
                onPress={() => setIsExpanded(!isExpanded)}
                style={look.toggle}
              >
                <View style={look.text}>{heading}</View>
                <ArrowDropdown size={24} isExpanded={isExpanded} />
              </TouchableOpacity>
            )}
            {isPictureLoaded && !isExpandable && (
              <>
                {heading}
                {dek}
                <CtaBlock data={data} goTo={goTo} showMultipleCTAs={showMultipleCTAs} top={8} />
              </>
            )}
          </View>
        </View>
        {isExpandable && isExpanded && dek}
      </TouchableOpacity>
    </InViewPortLogger>
  );
};

/**
 * The style "text" is used twice, for the column beside the picture and for the heading beside the
 * arrow; in both it takes the width that is left.
 */
const look = StyleSheet.create({
  pill: { padding: 16 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  text: { flex: 1 },
  heading: { flexShrink: 1 },
  toggle: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
});
