/*
 * Shows a new member the status card, the number of boxes still to aim for, a carousel of benefits
 * and the comparison of tiers. The carousel keeps the current page in its own state, which drives
 * the dots and tells a real swipe from the pager's opening report.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { boxesTo } from "@/services/account/tiers";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { StatusCard } from "@/ui/components/loyalty/StatusCard";
import { Pager } from "@/ui/components/shared/Pager";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Card } from "@/ui/elements/shared/Card";
import { PaginationDots } from "@/ui/elements/shared/progress/PaginationDots";
import { H5 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { TierComparisonBlock } from "./TierComparisonBlock";
import { _NEW_MEMBER_CARDS_DATA, _NEW_MEMBER_CARDS_DATA_CA } from "./tierContent";

/** What awaits a member who isn't a Friend yet. */
export const NewMemberBlock = ({ account }: { account: Account }) => (
  <View style={look.body}>
    <View style={look.padded}>
      <StatusCard />
    </View>
    <HeaderAndSubheader
      size="h2"
      hed="We’re good to our Friends."
      dek={`Ship ${boxesTo.Friend} boxes to become a Friend and enjoy all the benefits.`}
      custom={look.padded}
    />
    <BenefitsCarousel />
    <TierComparisonBlock hasHeading account={account} />
  </View>
);

const BenefitsCarousel = () => {
  const { canadaMode } = useRegion();
  // Both the pages and the number of dots come from this one list, so they can't disagree when the
  // region changes it.
  const cards = canadaMode ? _NEW_MEMBER_CARDS_DATA_CA : _NEW_MEMBER_CARDS_DATA;
  // Undefined until the pager has reported once. The dots show the first page meanwhile.
  const [page, setPage] = useState<number>();

  // Opening on page 0 finds `page` undefined, so nothing is logged and 0 is stored. A swipe to the
  // second card then logs `card_index` 1, counted from zero.
  const settle = (index: number) => {
    // The pager's first call reports the page that it opens on, which is no swipe.
    if (page !== undefined) {
      logEvent("rc_benefit_swiped_to_image", { card_index: index, card_title: cards[index]?.dek });
    }
    // Stored after the check, and for the opening report as well; otherwise the first real swipe
    // would be taken for the opening and go unlogged.
    setPage(index);
  };
  return (
    <View>
      <Pager
        tabIndex={0}
        pages={cards.map(({ img, dek }) => (
          <Card key={img} noShadow top={0} bottom={0} left={0} right={0} custom={look.card}>
            <CachedImage
              source={{ uri: settings.staticAssetHost + img }}
              contentFit="contain"
              style={look.picture}
            />
            <H5 center>{dek}</H5>
          </Card>
        ))}
        onPageSelected={settle}
      />
      <PaginationDots totalScreens={cards.length} activeIndex={page ?? 0} top={16} />
    </View>
  );
};

/**
 * The picture's 167 and the gap of 12 take 179 of the card's 210, which leaves 31 for the text
 * before a card grows taller.
 */
const look = StyleSheet.create({
  body: { gap: 48 },
  padded: { paddingHorizontal: 20 },
  card: {
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    minHeight: 210,
    paddingHorizontal: 20,
    borderWidth: 0,
    backgroundColor: "transparent",
  },
  picture: { width: "100%", height: 167 },
});
