/*
 * Offers two actions for a book of the list: rating it and removing it. A rating is only begun
 * here, by handing the book to the reading challenge's provider. A removal runs here from start to
 * end, and `isRemoving` changes the buttons meanwhile.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { wait } from "@/services/wait";
import { useAppDispatch } from "@/store";
import { removeFromWishlist } from "@/store/operations/wishlist";
import type { Pdp } from "@/types";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { IconText } from "./IconText";
import { RemoveIcon } from "./icons";

/** Tells where a rating was begun, so that the notice after it is the right one. */
const rateLocation = "tbr";

/** What can be done with a book of the list. */
export const ActionBox = ({ thumbnail }: { thumbnail: Pdp }) => {
  const { setActiveBook, setRateLocation, setRateStep } = useReadingChallenge2024();
  const dispatch = useAppDispatch();
  const [isRemoving, setIsRemoving] = useState(false);
  const { pdpId, title } = thumbnail;

  // The provider needs all three values: where the rating began, which book it is for, and the
  // step to show.
  const rate = () => {
    logEvent(`clicks_rate_book_from_${rateLocation}`, { pdpId, pdpTitle: title });
    setRateLocation(rateLocation);
    setActiveBook(thumbnail);
    setRateStep("rate");
  };
  const remove = async () => {
    // The button stays pressable while it reads "Removing...", so a second tap must not send a
    // second request.
    if (isRemoving) return;
    setIsRemoving(true);
    // Keeps "Removing..." in sight for a second before the request goes out; the test finds no
    // DELETE after 900 ms.
    await wait(1);
    await dispatch(removeFromWishlist(pdpId));
    // After a failed removal the book stays in the list, so its actions have to come back.
    setIsRemoving(false);
  };
  return (
    <View style={styles.box}>
      {!isRemoving && (
        <IconText
          width="full"
          cta="Mark as read"
          accessibilityLabel="Mark as read"
          leftIcon={<RatingIcon rating="not selected" size={24} />}
          action={rate}
        />
      )}
      <IconText
        width="full"
        cta={isRemoving ? "Removing..." : "Remove book"}
        accessibilityLabel="Remove book"
        leftIcon={isRemoving ? <Spinner size="medium" /> : <RemoveIcon />}
        action={() => void remove()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: "center", gap: 8, paddingHorizontal: 12 },
});
