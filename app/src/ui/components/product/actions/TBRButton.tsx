/*
 * Toggles one book on the to-be-read list and shows the request's progress on the button. The
 * parent passes in whether the book is on the list, and that prop picks between adding and
 * removing; the button keeps no copy of it, so a failed request leaves the look as it was. The
 * busy state spans the whole toggle.
 */
import { useAccount } from "@/providers/AccountProvider";
import { hasActiveAccountMessage } from "@/services/challenge/readingChallengeRules";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch } from "@/store";
import { addToWishlist, removeFromWishlist } from "@/store/operations/wishlist";
import { TBRIcon } from "@/ui/elements/icons/TBRIcon";
import { NavigationalButton } from "@/ui/elements/navigation/NavigationalButton";
import { Spinner } from "@/ui/elements/shared/Spinner";

/**
 * The keys double as the size names given to the button and the spinner; the numbers are used for
 * the icon alone.
 */
const iconSizes = { miniTBR: 16, small: 24, largeTBR: 32 };
/** The message that points new members to this button. */
const highlightMessageId = 25;

type TBRButtonProps = { pdpId: number; isOnList: boolean; size?: keyof typeof iconSizes };

/** Puts a book on the to-be-read list, or takes it off. */
export const TBRButton = ({ pdpId, isOnList, size = "small" }: TBRButtonProps) => {
  const { account, markMessageAsSeen } = useAccount();
  const dispatch = useAppDispatch();
  const { isBusy, run } = useBusy();

  // Awaits the dispatch so that the button stays busy until the request has settled.
  const toggle = async () => {
    if (isOnList) {
      await dispatch(removeFromWishlist(pdpId));
    } else {
      if (hasActiveAccountMessage(account, "Wishlist button highlight")) {
        // Not awaited, so marking the message does not hold up the add. It starts before the add's
        // outcome is known, and a removal skips it.
        void markMessageAsSeen(highlightMessageId);
      }
      await dispatch(addToWishlist(pdpId));
    }
  };

  return (
    <NavigationalButton
      size={size}
      action={() => run(toggle)}
      accessibilityLabel="TBR Button"
      isBusy={isBusy}
      isOn={isOnList}
    >
      {isBusy ? <Spinner size={size} /> : <TBRIcon size={iconSizes[size]} isActive={isOnList} />}
    </NavigationalButton>
  );
};
