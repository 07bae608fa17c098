import { useState } from "react";
import type { DHCard } from "@/types";
import { CardWrapper } from "./CardWrapper";
import { CarouselPages } from "./CarouselPages";
import { carouselEventData } from "./cardEventData";
import { InViewPortLogger } from "./InViewPortLogger";

/** The card's own link takes the place of the first page's. */
const pagesOf = ({ cards, ctas }: DHCard) =>
  (cards ?? []).map((page, index) => {
    const link = index === 0 ? ctas?.cta1 : undefined;
    return link ? { ...page, cta: link.cta, ctaAction: link.url } : page;
  });

export const CarouselBlocksWrapper = ({ data, homePageId }: { data: DHCard; homePageId?: number }) => {
  // A feed that is read again leaves the pages as they are while somebody swipes them.
  const [pages] = useState(() => pagesOf(data));
  if (!pages.length) return null;
  return (
    <InViewPortLogger
      data={data}
      homePageId={homePageId}
      eventName="DH_hasSeen_carousel_wrapper"
      shape={carouselEventData}
    >
      <CardWrapper id={data.id} hed={data.hed} dek={data.dek}>
        <CarouselPages pages={pages} />
      </CardWrapper>
    </InViewPortLogger>
  );
};
