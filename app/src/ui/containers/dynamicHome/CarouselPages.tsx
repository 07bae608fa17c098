import { useState } from "react";
import { useWindowDimensions } from "react-native";
import type { CarouselPage } from "@/types";
import { Pager } from "@/ui/components/shared/Pager";
import { PaginationDots } from "@/ui/elements/shared/progress/PaginationDots";
import { CarouselBlock } from "./CarouselBlock";

/** The minimum height of the row with a page's link. Large or long text makes it higher. */
const LINK = 42;

/** Pictures to swipe through, with a dot for each, and room for the link of the one in front. */
export const CarouselPages = ({ pages }: { pages: CarouselPage[] }) => {
  const width = useWindowDimensions().width - 32;
  const [current, setCurrent] = useState(0);
  const [linkHeights, setLinkHeights] = useState<Record<number, number>>({});
  const hasLink = Boolean(pages[current]?.ctaAction);
  return (
    <>
      <Pager
        width={width}
        height={hasLink ? width + Math.max(LINK, linkHeights[current] ?? 0) : width}
        onPageSelected={setCurrent}
        pages={pages.map(({ id, img, cta, ctaAction }, index) => (
          <CarouselBlock
            key={id}
            img={img}
            cta={cta}
            ctaAction={ctaAction}
            onLinkHeight={(height) => setLinkHeights((known) => ({ ...known, [index]: height }))}
          />
        ))}
      />
      <PaginationDots totalScreens={pages.length} activeIndex={current} top={16} />
    </>
  );
};
