/*
 * Waits a second after the page asks for it, then shows a gift member an invitation to choose a
 * plan that follows the gift. The feature list and the account together decide which reward the
 * copy promises. Visibility is local state, while the answer reaches the rest of the app in two
 * ways: declining overwrites `tempData`, and accepting opens the gift conversion screen.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { findFeature } from "@/services/features/showAppFeature";
import { settings } from "@/settings";
import { useAppDispatch, useAppSelector } from "@/store";
import { setTempData } from "@/store/slices/tempData";
import { selectAppFeatures } from "@/store/slices/ui";
import type { Account } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

type GiftRenewalModalProps = {
  /** The member has just shipped, and their gift is about to end. */
  showGiftRenewModal: boolean;
  account?: Account;
};

const DELAY_MS = 1000;

/** Offers a gift member a membership of their own after the gift. */
export const GiftRenewalModal = ({ showGiftRenewModal, account }: GiftRenewalModalProps) => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const offer = findFeature(useAppSelector(selectAppFeatures), "G2M Offer");
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!showGiftRenewModal) return;
    // The cleanup cancels a pending opening if the page is left or the prop changes within the
    // second. A modal that is already open is not closed by the prop turning false, since only the
    // two answers reset `isVisible`.
    const timer = setTimeout(() => setIsVisible(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [showGiftRenewModal]);

  const { policy, renewalPlan, countryCode } = account ?? {};
  // The status has to be exactly "Active", so "Beta" falls through to the book credit. A missing
  // account or policy gives the same result, as does a gift member who already has a renewal plan.
  const showG2Moffer =
    offer?.status === "Active" && policy?.type === "Member" && policy.subType === "Gift" && !renewalPlan;
  // With the offer on, "CA" reads "$9.99" and every other country, or none, reads "$5". The phrase
  // is set into the middle of the `dek` sentence, so it has to start with a verb and carry no full
  // stop.
  const reward = showG2Moffer
    ? `get your first month for ${countryCode === "CA" ? "$9.99" : "$5"}`
    : "get a free book credit";

  // Serves both the modal's close button and the "No thanks" link. Storing an empty object drops
  // the `giftConvert` mark along with anything else held there.
  const decline = () => {
    setIsVisible(false);
    dispatch(setTempData({}));
  };
  // Hides the modal before navigating, so that it doesn't stay open over the next screen.
  // `tempData` is left alone here, unlike in `decline`.
  const choosePlan = () => {
    setIsVisible(false);
    navigate("AccountStack", { screen: "giftConvert" });
  };

  return (
    <PageModal
      visible={isVisible}
      title="Choose a renewal plan"
      closeAction={decline}
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollView contentContainerStyle={look.page}>
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}gift/choose_renewal.png` }}
          contentFit="cover"
          style={look.picture}
        />
        <View style={look.offer}>
          <HeaderAndSubheader
            size="h2"
            hed="Never want this to end?"
            dek={`It doesn’t have to! Choose your renewal plan now and ${reward} when your current membership ends.`}
          />
          <Button isFullWidth onPress={choosePlan} logClickData={{ eventName: "click_renew_newpopup" }}>
            Choose a renewal plan
          </Button>
          <Link size={16} onPress={decline}>
            No thanks, not now
          </Link>
        </View>
      </ScrollView>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { paddingBottom: 40 },
  picture: { width: "100%", height: 260 },
  offer: { alignItems: "center", gap: 24, paddingTop: 32, paddingHorizontal: 20 },
});
