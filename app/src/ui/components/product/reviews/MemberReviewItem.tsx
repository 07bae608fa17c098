/*
 * Renders one member's review: name, loyalty tier and rating on a line, then the place and the
 * quoted text. Missing parts of the name or place are dropped together with their separators.
 */
import { StyleSheet, View } from "react-native";
import type { MemberReview } from "@/types";
import { RelationshipTierHeartCircle } from "@/ui/components/loyalty/RelationshipTierHeartCircle";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { H5Alt, P1, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `hasRule` is decided by the list, since an item does not know its own position.
 */
type MemberReviewItemProps = { memberReview: MemberReview; hasRule: boolean };

/** "Ana S." */
const shortName = ({ first_name, last_name }: MemberReview) =>
  [first_name, last_name && `${last_name.charAt(0)}.`].filter(Boolean).join(" ");

/**
 * "Troy" and "NY" give "Troy, NY"; without a city only "NY" is left, with no comma.
 */
const place = ({ city, state }: MemberReview) => [city, state].filter(Boolean).join(", ");

export const MemberReviewItem = ({ memberReview, hasRule }: MemberReviewItemProps) => {
  const { loyalty_tier, rating, review } = memberReview;
  // A rating without words has no quote. The explicit `null` matters, because an empty string
  // outside a text element is an error in React Native.
  return (
    <View style={[styles.review, hasRule && styles.withRule]}>
      <View style={styles.line}>
        <View style={styles.member}>
          <H5Alt custom={styles.name}>{shortName(memberReview)}</H5Alt>
          <RelationshipTierHeartCircle size={24} left={8} loyaltyTier={loyalty_tier} />
        </View>
        <RatingIcon rating={rating} size={24} />
      </View>
      <P3 top={4} custom={styles.place}>
        {place(memberReview)}
      </P3>
      {review ? <P1 top={12}>{`“${review}”`}</P1> : null}
    </View>
  );
};

/**
 * `flexShrink` on both the member and the name lets a long name give way, so that the heart and
 * the rating keep their size.
 */
const styles = StyleSheet.create({
  review: { paddingTop: 16 },
  withRule: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  member: { flexDirection: "row", alignItems: "center", flexShrink: 1 },
  name: { flexShrink: 1 },
  place: { color: ColorPalette.gray5 },
});
