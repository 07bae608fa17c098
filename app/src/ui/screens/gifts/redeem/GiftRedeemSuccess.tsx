/*
 * Shows the modal that ends a redemption, in one of two wordings: members read how many credits
 * were added, newcomers get a welcome. Both redeem pages render it and own its `isOpen` state.
 * Once it is visible, it clears the pending redemption that `redeemGift` remembers. Closing it
 * goes to the main tabs first and then calls `leaveHistory` for the gift stack.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectTempData } from "@/store/slices/tempData";
import type { Plan } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { forgetRedemption } from "./redeemGift";

type GiftRedeemSuccessProps = {
  isOpen: boolean;
  closeModal: () => void;
  /** For members, who hear what was added. */
  isMemberRedeemSuccess?: boolean;
  /**
   * Only the members' wording uses it, for the number of credits.
   */
  giftPlan?: Partial<Plan>;
};

/**
 * The verb follows the number: 1 gives "1 book credit has been", 3 gives "3 book credits have
 * been".
 */
export const giftCreditsMessage = (credits?: number) => {
  const added = credits === 1 ? "1 book credit has been" : `${credits} book credits have been`;
  return `Your redeemed your gift membership and ${added} added to your account.`;
};

const welcome = { uri: `${settings.staticAssetHost}gift/Icon_Welcome_80x80.jpg` };

/** Tells that the gift is redeemed; closing it leads home. */
export const GiftRedeemSuccess = ({
  isOpen,
  closeModal,
  isMemberRedeemSuccess = false,
  giftPlan,
}: GiftRedeemSuccessProps) => {
  const { navigate } = useAppNavigation();
  // `GiftUserRedeem` stores this number just before it opens the modal. A missing number counts as
  // 0 and keeps the newcomers' modal hidden. Members skip the check, as their page doesn't store
  // it.
  const hasNewCredits = (useAppSelector(selectTempData)?.giftRedeemed ?? 0) > 0;
  const isShown = isOpen && (isMemberRedeemSuccess || hasNewCredits);
  // The redemption is forgotten only when its result is on the screen. Clearing it earlier would
  // break the retry: `redeemedPlan` needs the record to recognise a code that this member has
  // already redeemed without seeing the outcome.
  useEffect(() => {
    if (isShown) forgetRedemption();
  }, [isShown]);

  // Shared by the button and both of the modal's close handlers, so each of them leads home.
  const close = () => {
    closeModal();
    navigate("MainTabNavigator", { screen: "DaRireStack" });
    leaveHistory("GiftRedeemStack");
  };
  return (
    <PageModal visible={isShown} closeAction={close} onRequestClose={close}>
      <View style={look.page}>
        {isMemberRedeemSuccess ? (
          <>
            <SVGImage uri={`${settings.staticAssetHost}svgs/Icon_LOL.svg`} width={80} height={80} />
            <PageHeader top={16}>Success!</PageHeader>
            <PageDek>{giftCreditsMessage(giftPlan?.credits)}</PageDek>
          </>
        ) : (
          <>
            <CachedImage source={welcome} style={look.picture} />
            <PageHeader top={16}>You’re all set!</PageHeader>
            <PageDek>
              Now for the fun part. Take a look at our curated book list and see if any strike your fancy!
              Each month, we’ll give you a little nudge to pick which book(s) you want.
            </PageDek>
          </>
        )}
        <Button isFullWidth onPress={close}>
          {isMemberRedeemSuccess ? "Got it!" : "Get started"}
        </Button>
      </View>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { alignItems: "center", paddingTop: 40 },
  picture: { width: 80, height: 80 },
});
