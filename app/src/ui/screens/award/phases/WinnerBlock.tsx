/*
 * Shows the winning book with its badge, description and button, and the winner's video below. The
 * button's label, spinner and error text come from useWinnerButton, which receives showPdp as its
 * fallback. A tap on the block and a press by somebody who can't add the book therefore end on the
 * same page. Without a winner, or with a winner that has no pdp, nothing is rendered.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Badge, HtmlNode, YrvnFinalist } from "@/types";
import { BookTagsWrapper } from "@/ui/components/product/BookTagsWrapper";
import { VideoPlayer } from "@/ui/components/shared/VideoPlayer";
import { Button } from "@/ui/elements/form/Button";
import { Error as ErrorBanner } from "@/ui/elements/form/Error";
import { P1 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BackgroundSplitColor } from "./BackgroundSplitColor";
import { FinalistsSpotlightItem } from "./FinalistsSpotlightItem";
import { useWinnerButton } from "./useWinnerButton";

const plain = (text: string): HtmlNode => ({ nodeType: "TEXT", text });

/**
 * The tooltip is a small tree of HTML nodes: text, the title in an em, and a closing "!". A
 * missing title becomes an empty em, so the sentence still renders.
 */
const winnerBadge = (title = ""): Badge => ({
  displayName: "2024 Yrvn Winner",
  name: "yrvn",
  position: 1,
  type: "yrvn",
  value: "yrvn",
  tooltip: {
    nodeType: "span",
    children: [
      plain("Each year thousands of members vote for our Yearvane award—congrats to "),
      { nodeType: "em", children: [plain(title)] },
      plain("!"),
    ],
  },
});

/**
 * The background starts in the offWhite1 that the block above uses, so the two join without a
 * seam.
 */
const WinnerVideoBlock = ({ winnerData }: { winnerData: YrvnFinalist }) => (
  <BackgroundSplitColor
    fromColor={ColorPalette.offWhite1}
    toColor={ColorPalette.white}
    isHardStop
    custom={look.filmHolder}
  >
    <View style={look.film}>
      <VideoPlayer
        data={{
          video: winnerData.winnerVideo,
          placeholder: winnerData.winnerVideoPlaceholder,
          page: "yrvn_winner_page",
        }}
        paddingModifier={40}
        homePageId={0}
      />
    </View>
  </BackgroundSplitColor>
);

type WinnerBlockProps = { winnerData?: YrvnFinalist; hed: string };

/** The book of the year. */
export const WinnerBlock = ({ winnerData, hed }: WinnerBlockProps) => {
  const { navigate } = useAppNavigation();
  const pdp = winnerData?.pdp;
  // Defined before the check for a winner, so it has to cope with a missing pdp itself and then
  // does nothing.
  const showPdp = () => {
    if (pdp) navigate("pdp", { itemId: pdp.id, origin: "Yrvn" });
  };
  // Hooks must run in the same order on each render, so this one stays above the early return and
  // accepts an undefined id.
  const { isInBox, isLoading, message, press } = useWinnerButton(pdp?.id, showPdp);
  if (!winnerData || !pdp) return null;

  return (
    <View>
      {/* For touch only. Keyboards and screen readers use the picture inside, which leads to the same page. */}
      <Pressable accessible={false} tabIndex={-1} onPress={showPdp} style={look.block}>
        <HeaderAndSubheader size="h2" hed={hed} />
        <FinalistsSpotlightItem yrvnFinalists={winnerData} forWinner />
        <BookTagsWrapper badges={[winnerBadge(pdp.title)]} />
        <P1 custom={look.description}>{winnerData.description}</P1>
        {message ? <ErrorBanner custom={look.message}>{message}</ErrorBanner> : null}
        <Button isFullWidth isDisabled={isInBox} isLoading={isLoading} onPress={press}>
          {isInBox ? "Already in box" : "Get this book"}
        </Button>
      </Pressable>
      <WinnerVideoBlock winnerData={winnerData} />
    </View>
  );
};

/**
 * The block centres its children, so the description and the error stretch themselves to full
 * width. The film hides its overflow, or the video's corners would stick out of the rounded frame.
 */
const look = StyleSheet.create({
  block: {
    alignItems: "center",
    gap: 20,
    paddingTop: 32,
    paddingBottom: 32,
    paddingHorizontal: 20,
    backgroundColor: ColorPalette.offWhite1,
  },
  description: { alignSelf: "stretch" },
  message: { alignSelf: "stretch" },
  filmHolder: { alignItems: "center" },
  film: { overflow: "hidden", borderRadius: 8 },
});
