/*
 * Shows members' quotes as cards in a swipeable pager, with dots below for the current page. The
 * pager reports the page it lands on, and that index is kept here to drive the dots and the
 * analytics event. Pages and dots are both counted from the finalists, so they match.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { YrvnFinalist } from "@/types";
import { Pager } from "@/ui/components/shared/Pager";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Card } from "@/ui/elements/shared/Card";
import { PaginationDots } from "@/ui/elements/shared/progress/PaginationDots";
import { Label2, P1 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Expects the bare name of the cover image, as the folder and the .jpg ending are added here. The
 * quotation marks are added too, so the text should come without them.
 */
const QuoteBlockItem = ({ quoteData }: { quoteData: NonNullable<YrvnFinalist["quoteMember"]> }) => (
  <View style={look.quote}>
    <CachedImage
      source={{ uri: `${settings.staticAssetHost}covers/list/${quoteData.image}.jpg` }}
      style={look.cover}
    />
    <View style={look.words}>
      <P1>{`“${quoteData.quote}”`}</P1>
      <View>
        <Label2 custom={look.grey}>{quoteData.member}</Label2>
        <Label2 custom={look.grey}>{quoteData.memberLocation}</Label2>
      </View>
    </View>
  </View>
);

type QuoteBlockProps = { yrvnFinalists: YrvnFinalist[]; quotesHeader: string };

/** Members' quotes about the finalists, one to a page. */
export const QuoteBlock = ({ yrvnFinalists, quotesHeader }: QuoteBlockProps) => {
  // Each page is as wide as the window, and the hook renders again when that width changes, for
  // example on rotation.
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);

  const select = (index: number) => {
    // Ignores a report of the page already shown, so only real changes are logged. Page 0 is the
    // starting state, so a report of it at the start logs nothing.
    if (index === page) return;
    setPage(index);
    // Pages count from 0 but the event from 1: landing on index 2 logs "to_3".
    void logEvent(`swipped_yrvn_quote_carousel_to_${index + 1}`);
  };
  return (
    <View style={look.block}>
      <HeaderAndSubheader size="h2" hed={quotesHeader} custom={look.heading} />
      <Pager
        width={width}
        onPageSelected={select}
        pages={yrvnFinalists.map(({ img, quoteMember = {} }) => (
          <Card key={img} padding={16} bottom={16} custom={look.card}>
            <QuoteBlockItem quoteData={quoteMember} />
          </Card>
        ))}
      />
      <PaginationDots totalScreens={yrvnFinalists.length} activeIndex={page} />
    </View>
  );
};

/**
 * The words take the width beside the 80-point cover. With a short quote, space-between keeps the
 * member's name at the bottom, level with the cover's lower edge.
 */
const look = StyleSheet.create({
  block: { gap: 16 },
  heading: { paddingHorizontal: 20 },
  card: { borderRadius: 12 },
  quote: { flexDirection: "row", gap: 16 },
  cover: { width: 80, height: 120 },
  words: { flex: 1, justifyContent: "space-between", gap: 12 },
  grey: { color: ColorPalette.gray5 },
});
