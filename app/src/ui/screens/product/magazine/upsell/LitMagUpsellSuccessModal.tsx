/*
 * Shows the welcome sheet after a purchase. Its texts are requested as soon as the upsell page
 * mounts it, not when the purchase succeeds, so they are usually there in time. The sheet is
 * visible while the parent reports success and the member hasn't closed it; the button and the
 * modal's own ways of closing share one handler.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { RouteName } from "@/navigation/routeNames";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useClubRead } from "@/services/useClubRead";
import { VerticalCheckmarksIcon } from "@/ui/components/shared/VerticalCheckmarksIcon";
import { VerticalTextIcon } from "@/ui/components/shared/VerticalTextIcon";
import { Button } from "@/ui/elements/form/Button";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2 } from "@/ui/elements/text";

/** Welcomes a new subscriber, and leads on to where the club says. */
export const LitMagUpsellSuccessModal = ({ showSuccess }: { showSuccess: boolean }) => {
  const { navigate } = useAppNavigation();
  // Vital, so that it is retried: without its texts the sheet wouldn't open, and the member has paid.
  const data = useClubRead("magazineWelcome", litMagApi.getLitMagUpsellConfData, { isVital: true }).answer;
  // The parent never takes `showSuccess` back, so the closing has to be remembered here.
  const [isClosed, setIsClosed] = useState(false);
  // If the purchase succeeds before the texts arrive, nothing shows yet. The sheet opens with the
  // render that brings them, because `showSuccess` is still true then.
  if (!data) return null;

  const { pageHed, img = "", hed, dek, dekList, ctaText, ctaAction = "" } = data;
  const close = () => {
    setIsClosed(true);
    // `ctaAction` comes with the loaded texts. An unknown name, or an inherited one such as
    // "toString", isn't an own key of `RouteName`, so the sheet just closes.
    if (Object.hasOwn(RouteName, ctaAction)) navigate(ctaAction as RouteName, { transition: "fadeIn" });
  };
  return (
    <PageModal
      visible={showSuccess && !isClosed}
      accessibilityLabel={pageHed}
      closeAction={close}
      onRequestClose={close}
      bottom={0}
    >
      <ScrollView contentContainerStyle={look.content}>
        {pageHed ? (
          <H2 center headingLevel={1} top={24}>
            {pageHed}
          </H2>
        ) : null}
        {dek ? <VerticalTextIcon isBookJacket imgPath={img} hed={hed} dek={dek} size="h5" /> : null}
        {dekList?.length ? (
          <VerticalCheckmarksIcon
            imgPath={img}
            imgSize="large"
            list={dekList}
            isBookJacket={Boolean(img)}
            overRideImage={img ? undefined : <QuilletStamp size={80} />}
          />
        ) : null}
        {ctaText ? (
          <Button isFullWidth onPress={close}>
            {ctaText}
          </Button>
        ) : null}
      </ScrollView>
    </PageModal>
  );
};

const look = StyleSheet.create({ content: { gap: 24, paddingBottom: 40 } });
