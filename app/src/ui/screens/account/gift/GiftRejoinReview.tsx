/*
 * Collects a card from a gift member and saves it, without touching the plan. The button runs
 * `save` under the busy flag; on success it records the completed rejoin and leaves for "darire".
 * There is a second way out: if the account turns out to have a saved card while the page is
 * focused and idle, the page leaves by itself. Both go through `leave`.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { INVALID_CARD, savedCard } from "@/services/account/savedCard";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { useFollow } from "@/services/useFollow";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { mustConsent, PurchaseConsentBlock } from "@/ui/components/billing/PurchaseConsentBlock";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { forMember } from "@/ui/components/entry/forMember";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/** Asks a gift member who goes on with a paid plan for the card that pays it. */
const Review = ({ account, BillingFieldset, updatePaymentMethod }: BillingProps) => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const [hasConsent, setHasConsent] = useState(false);
  const { isBusy, run } = useBusy();
  const [error, setError] = useState("");

  // Navigates first and then takes this page out of the history. "No thanks" only navigates.
  const leave = () => {
    navigate("darire");
    leaveHistory("giftRejoinReview");
  };

  // Only while focused: a card saved on another page must not navigate the member away from it.
  const isPointless = isInFront && Boolean(savedCard(account?.paymentMethod));
  // The card that `save` stores can show up in the account before `save` has ended. The busy check
  // leaves the exit to `save` then, which also records the completion; otherwise the page could
  // leave twice.
  useFollow([isPointless], () => {
    if (isPointless && !isBusy) leave();
  });

  // A throw is logged and becomes undefined, so `save` needs to test only one result for both a
  // refused and an unreadable card.
  const saveCard = async () => {
    try {
      return await updatePaymentMethod(undefined, () => {});
    } catch (failure) {
      logger.warn("The card could not be read", failure);
    }
  };

  // Any falsy result shows the same message and keeps the member on the page. The completion is
  // stored before leaving, so it is already in place when the next screen opens.
  const save = async () => {
    setError("");
    if (await saveCard()) {
      dispatch(setTempData({ giftRejoin: "completed" }));
      leave();
    } else setError(INVALID_CARD);
  };

  // Where no consent is required the button can be pressed at once; otherwise it waits for
  // `setHasConsent`.
  const saveButton = (
    <Button
      isFullWidth
      isDisabled={mustConsent(account) && !hasConsent}
      isLoading={isBusy}
      onPress={() => run(save)}
    >
      Update billing info
    </Button>
  );
  // Ignored while a card is being saved, so the member does not walk away from an unfinished
  // request.
  const noThanks = (
    <Link type="center" size={16} top={16} onPress={() => !isBusy && navigate("darire")}>
      No thanks
    </Link>
  );

  return (
    <ScrollViewWithAnimatedPosition contentContainerStyle={look.page}>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}svgs/book_w_burst_pink.png` }}
        contentFit="contain"
        style={look.picture}
      />
      <HeaderAndSubheader
        hed="Ready to finish renewing?"
        dek="We’re following up on your call with member services! Add your billing info and your membership will be renewed when you finish your gift."
        top={16}
        bottom={32}
      />
      {error !== "" && <FormError top={0}>{error}</FormError>}
      {BillingFieldset}
      <PurchaseConsentBlock primaryCTA={saveButton} secondaryCTA={noThanks} purchaseConsentCB={setHasConsent}>
        {saveButton}
        {noThanks}
      </PurchaseConsentBlock>
    </ScrollViewWithAnimatedPosition>
  );
};

export const GiftRejoinReview = forMember(withBilling(Review));

const look = StyleSheet.create({
  page: { paddingVertical: 32, paddingHorizontal: 20 },
  picture: { alignSelf: "center", width: 70, height: 70 },
});
