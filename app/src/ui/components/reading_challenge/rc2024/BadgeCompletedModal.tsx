/*
 * Supplies the 2024 slide to the shared card for completed badges. The slide turns one badge's
 * stats into a heading, two texts and an icon.
 */
import type { ReadingChallengeStats } from "@/types";
import { BadgeCompletedCard } from "../BadgeCompletedCard";
import { BadgeSlide } from "../BadgeSlide";
import { BadgeIcon } from "./BadgeIcon";
import { POPUP_DEK, POPUP_SUB } from "./badgeCopy";

export const BadgeSliderItem = ({ item }: { item: ReadingChallengeStats }) => {
  // Also the key to both tables of copy, so it has to match their spelling exactly.
  const name = item.designMetaData?.challengeName ?? "";
  return (
    <BadgeSlide
      item={item}
      heading={`You earned\n ${name}!`}
      whatCounts={POPUP_SUB[name]}
      congratulation={POPUP_DEK[name]}
    >
      <BadgeIcon readingChallengeStats={item} width={96} height={96} marginBottom={0} />
    </BadgeSlide>
  );
};

/** Tells the member which badges of 2024 were completed just now. */
export const BadgeCompletedModal = () => <BadgeCompletedCard Slide={BadgeSliderItem} />;
