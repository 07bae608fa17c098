import type { BoxItem } from "@/types";
import { BoxCartItem, type BoxCartItemProps } from "@/ui/components/box/BoxCartItem";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { LitMagSubFinePrint } from "./LitMagSubFinePrint";

/** The magazine in the box. Its introductory subscription renews, so its terms stand under it. */
export const LitMagBoxBlock = ({ item, ...line }: BoxCartItemProps & { item: BoxItem }) => (
  <>
    <BoxBlockHeader title="QUILLET subscription" />
    <BoxCartItem
      isJacketBordered={false}
      bottom={0}
      {...line}
      item={item}
      isSubIntroLitMag={item.isEnrollmentLitMag}
      isSubscriptionLitMag={item.isSubscriptionLitMag}
    />
    {item.isEnrollmentLitMag && <LitMagSubFinePrint />}
  </>
);
