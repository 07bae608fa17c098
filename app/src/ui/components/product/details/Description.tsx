/*
 * Passes a recommendation and, if there is a judge, a small block about that judge to the shared
 * text section.
 */
import { View } from "react-native";
import { settings } from "@/settings";
import type { Pdp } from "@/types";
import { hasText } from "@/ui/elements/text/hasText";
import { DetailPageBlurb, type SectionBorder } from "./DetailPageBlurb";
import { type ScrollToPosition, useScrollToBlock } from "./useScrollToBlock";

type DescriptionProps = {
  pdp: Pdp;
  border?: SectionBorder;
  scrollToPosition?: ScrollToPosition;
  isHidden?: boolean;
};

/** A judge's recommendation, with the judge's name and picture. */
export const Description = ({
  pdp: { description, judge, judgeRole },
  border,
  scrollToPosition,
  isHidden = false,
}: DescriptionProps) => {
  const { block, scrollToBlock } = useScrollToBlock(scrollToPosition);
  // Comes after the hook, so switching `isHidden` doesn't change the order of hooks.
  if (isHidden || !hasText(description)) return null;
  // `collapsable={false}` stops Android from flattening this view away, which would leave `block`
  // without a native view to refer to.
  return (
    <View ref={block} collapsable={false}>
      <DetailPageBlurb
        hed="Why I love it"
        body={description}
        subSection={
          judge
            ? {
                hed: judge.name,
                subhed: judgeRole,
                imgURI: judge.img && `${settings.staticAssetHost}judges/${judge.img}`,
              }
            : undefined
        }
        border={border}
        scrollToPosition={scrollToBlock}
      />
    </View>
  );
};
