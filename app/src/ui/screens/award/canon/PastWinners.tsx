/*
 * Offers two sections of earlier winners, both ending in a link to the past finalists. One has
 * fixed text and the small carousel that tags each book with its year. The other takes its heading
 * from the caller and uses the general category carousel with badges. Both draw on the
 * "yrvn-winners" category.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { CategoryCarousel } from "@/ui/components/product/CategoryCarousel";
import { Link } from "@/ui/elements/navigation/Link";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { PastWinnersCarousel } from "./PastWinnersCarousel";

/**
 * The event name is optional: without it the link is given no click data, as in the section for
 * members who watch the vote.
 */
const AllFinalistsLink = ({ event }: { event?: string }) => {
  const { navigate } = useAppNavigation();
  return (
    <Link
      type="center"
      size={16}
      logClickData={event ? { eventName: event } : undefined}
      onPress={() => navigate("yrvnFinalists")}
    >
      View all past finalists
    </Link>
  );
};

/** Earlier winners, for members who watch the others vote. */
export const PastYrvnWinners = () => (
  <View style={look.section}>
    <HeaderAndSubheader
      size="h2"
      hed="Who has joined the canon?"
      dek="The winner will be announced in February."
      custom={look.heading}
    />
    <PastWinnersCarousel />
    <AllFinalistsLink />
  </View>
);

/** Earlier winners, once the finalists are known. */
export const PastWinnersBlock = ({ hed }: { hed: string }) => (
  <View style={look.section}>
    <HeaderAndSubheader size="h2" hed={hed} custom={look.heading} />
    <CategoryCarousel
      category="yrvn-winners"
      size={JacketSizes.Large}
      showBadges
      hideHeader
      origin="YRVN Winners"
    />
    <AllFinalistsLink event="clicked_view_all_past_finalists_from_the_canon" />
  </View>
);

/**
 * The padding is on the heading and not on the section, so the carousels can scroll to the
 * screen's edges.
 */
const look = StyleSheet.create({
  section: { gap: 16, paddingVertical: 32 },
  heading: { paddingHorizontal: 20 },
});
