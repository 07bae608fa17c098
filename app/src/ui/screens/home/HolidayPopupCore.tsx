/*
 * Opens a popup one second after its feature and its message are both found active for the
 * account. An effect on that combined condition runs the timer and takes the popup away when the
 * condition ends. Both ways out go through `leave`, which hides the popup, logs the event and
 * marks the message as seen.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { findFeature, isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2, P1 } from "@/ui/elements/text";

const MESSAGE = 26;

/** Suggests a gift membership before the holidays, once in a run of the app. */
export const HolidayPopupCore = () => {
  const { account, getActiveMessageByName, markMessageAsSeen } = useAccount();
  const { navigate } = useAppNavigation();
  const feature = findFeature(useAppSelector(selectAppFeatures), "Core holiday popup");
  const [isVisible, setIsVisible] = useState(false);
  // A ref, since nothing drawn depends on it and changing it needs no render.
  const hasShown = useRef(false);

  // Reduced to a plain true or false, so that a new message object with the same outcome doesn't
  // restart the effect below.
  const isDue =
    isFeatureOnForAccount(feature, account) && Boolean(getActiveMessageByName("Core Holiday popup"));
  useEffect(() => {
    if (!isDue || hasShown.current) return;
    void analyticsService.trackScreenView("SeesCoreHolidayPopup");
    const timer = setTimeout(() => {
      // Set when the popup opens, not when the timer starts. A wait that is cancelled halfway
      // therefore doesn't use up the one showing, and the next due moment starts a new timer.
      hasShown.current = true;
      setIsVisible(true);
    }, 1000);
    // Covers both stages: it cancels a timer still running and hides a popup already open.
    return () => {
      clearTimeout(timer);
      setIsVisible(false);
    };
  }, [isDue]);

  // The popup is hidden at once; neither the log nor the mark is waited for.
  const leave = (event: string) => {
    setIsVisible(false);
    void logEvent(event);
    void markMessageAsSeen(MESSAGE);
  };
  const close = () => leave("click_close_core_gifting_modal");
  const give = () => {
    // Hides the popup in the same press that opens the gift page, so that it doesn't stay over it.
    leave("click_give_gift_core_gifting_modal");
    navigate("gift");
  };
  return (
    <PageModal visible={isVisible} closeAction={close} onRequestClose={close} bottom={0} left={0} right={0}>
      <ScrollView contentContainerStyle={look.page}>
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}holiday/BF_CM_Popup_NoOffer.png` }}
          contentFit="contain"
          style={look.picture}
        />
        <H2 center headingLevel={1}>
          ’Tis the season to delegate.
        </H2>
        <P1 center>Hire Nookle to handle all your holiday gifts.</P1>
        <Button isFullWidth onPress={give}>
          Give a gift
        </Button>
      </ScrollView>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { alignItems: "center", gap: 20, paddingHorizontal: 20, paddingTop: 30, paddingBottom: 40 },
  picture: { width: "100%", height: 250 },
});
