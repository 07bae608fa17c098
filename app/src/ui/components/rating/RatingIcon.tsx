/*
 * Turns a rating into its drawing, inside a view that takes the caller's styles. A missing, empty
 * or hidden rating draws nothing at all, not even that view.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { BookRating } from "@/types";
import { RateIconDidntRead } from "@/ui/elements/icons/RateIconDidntRead";
import { RateIconDislike } from "@/ui/elements/icons/RateIconDislike";
import { RateIconLike } from "@/ui/elements/icons/RateIconLike";
import { RateIconLove } from "@/ui/elements/icons/RateIconLove";
import { RatingNotSelected } from "./RatingNotSelected";

type RatingIconProps = {
  rating?: BookRating | "not selected" | "" | null;
  size?: number;
  isActive?: boolean;
  hide?: boolean;
  customWrapperStyles?: StyleProp<ViewStyle>;
};

/**
 * The `Record` type makes the compiler ask for a drawing whenever `BookRating` gains a value.
 */
const drawings: Record<BookRating, typeof RateIconLove> = {
  loved: RateIconLove,
  liked: RateIconLike,
  disliked: RateIconDislike,
  "didn't read": RateIconDidntRead,
};

export const RatingIcon = ({
  rating,
  size,
  isActive = true,
  hide = false,
  customWrapperStyles,
}: RatingIconProps) => {
  if (!rating || hide) return null;
  // "not selected" is no key of `drawings`, so it is split off before the lookup and drawn by
  // `RatingNotSelected`, which takes no `isActive`.
  const Drawing = rating === "not selected" ? undefined : drawings[rating];
  return (
    <View style={customWrapperStyles}>
      {rating === "not selected" && <RatingNotSelected size={size} />}
      {Drawing && <Drawing size={size} isActive={isActive} />}
    </View>
  );
};
