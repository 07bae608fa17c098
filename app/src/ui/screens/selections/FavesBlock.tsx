import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { CollapsibleBlock } from "@/ui/components/containers/CollapsibleBlock";
import { CategoryCarousel } from "@/ui/components/product/CategoryCarousel";
import { P1 } from "@/ui/elements/text";

/** Offers books that members love in place of the month's selections. */
export const FavesBlock = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => (
  <View style={customStyle}>
    <CollapsibleBlock
      ctaClosed="Choose a member fave"
      ctaExpanded="Hide member faves"
      size="p1"
      backgroundColor="gray1"
    >
      <CategoryCarousel
        category="member-faves"
        showGenre
        showBadges
        size="medium"
        showViewAll={false}
        isPdpBookTray={false}
        origin="mmls"
      />
    </CollapsibleBlock>
    <P1 center top={16}>
      or
    </P1>
  </View>
);
