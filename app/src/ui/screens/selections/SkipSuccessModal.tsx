/*
 * Confirms a skip once the survey step is over. It takes no props: `SkipSurveyModal` puts
 * `postSkipSurvey: "completed"` in the store's temporary data, and this sheet is shown on that
 * word.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { useHandOver } from "@/store/useHandOver";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/** Only its button closes it. */
export const SkipSuccessModal = () => {
  // The word must match the one the survey sets, or the confirmation never opens. `next` names the
  // flag to hand on from here.
  const { isVisible, close } = useHandOver(({ postSkipSurvey }) => postSkipSurvey === "completed", {
    next: { justTookCycleAction: true },
  });
  // No `closeAction` is passed, unlike the sheet that asks for the skip, so `close` is called from
  // the button alone.
  return (
    <SlideModal visible={isVisible} noHeader>
      <View style={look.sheet}>
        <SVGImage uri={`${settings.staticAssetHost}plans/check_green.svg`} width="80px" height="80px" />
        <HeaderAndSubheader
          size="h2"
          hed="Skip confirmed."
          dek="You won’t be charged for a renewal at the end of this month and you won’t be able to ship a box or purchase any audiobook. Your existing book credit will roll over to next month."
        />
        <Button isFullWidth onPress={close}>
          Ok
        </Button>
      </View>
    </SlideModal>
  );
};

const look = StyleSheet.create({ sheet: { width: "100%", alignItems: "center", gap: 20 } });
