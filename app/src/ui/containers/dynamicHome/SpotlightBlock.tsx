/*
 * Draws a feed card with its heading, text and links first and its picture, video or carousel
 * below. The card's type picks the media, and a card of another type ends after its links. The
 * logger around it all gets the card, the event name and the result of `mediaOf`, while `goTo`
 * goes to the links alone.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { settings } from "@/settings";
import type { DHCard } from "@/types";
import { cardText } from "@/ui/components/dynamicHome/cardText";
import { VideoPlayer } from "@/ui/components/shared/VideoPlayer";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H3, P1 } from "@/ui/elements/text";
import { CardWrapper } from "./CardWrapper";
import { CarouselPages } from "./CarouselPages";
import { CtaBlock, type GoTo } from "./CtaBlock";
import { mediaOf } from "./cardEventData";
import { InViewPortLogger } from "./InViewPortLogger";

type SpotlightBlockProps = { data: DHCard; homePageId?: number; goTo: GoTo };

const SpotlightMedia = ({ data, homePageId }: Omit<SpotlightBlockProps, "goTo">) => {
  // The picture is a square whose side is the window's width less 32, so 358 in a window 390 wide.
  // The hook draws it again when the window changes size.
  const edge = useWindowDimensions().width - 32;
  if (data.type === "image") {
    return (
      <CachedImage
        source={{ uri: settings.staticAssetHost + data.img }}
        contentFit="cover"
        style={[look.image, { width: edge, height: edge }]}
      />
    );
  }
  if (data.type === "video") return <VideoPlayer data={data} homePageId={homePageId} paddingModifier={32} />;
  // A carousel with an empty or absent list falls through to null, so the card shows just its
  // words.
  if (data.type === "carousel" && data.cards?.length) return <CarouselPages pages={data.cards} />;
  return null;
};

/** A card that puts its words and links before its media. */
export const SpotlightBlock = ({ data, homePageId, goTo }: SpotlightBlockProps) => {
  const hed = cardText(data.hed);
  const dek = cardText(data.dek);
  return (
    <InViewPortLogger
      data={data}
      homePageId={homePageId}
      eventName="DH_hasSeen_image_text_block"
      media={mediaOf(data)}
    >
      <CardWrapper id={data.id}>
        <View style={look.header}>
          {hed ? <H3 headingLevel={2}>{hed}</H3> : null}
          {dek ? <P1>{dek}</P1> : null}
          <CtaBlock data={data} goTo={goTo} top={0} showMultipleCTAs spotlightBlock />
        </View>
        <SpotlightMedia data={data} homePageId={homePageId} />
      </CardWrapper>
    </InViewPortLogger>
  );
};

const look = StyleSheet.create({ header: { padding: 16, gap: 8 }, image: { alignSelf: "center" } });
