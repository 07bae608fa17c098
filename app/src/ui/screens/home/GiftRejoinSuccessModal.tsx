/*
 * Draws a headerless sheet with a fixed picture and text, whose visibility comes from
 * `useHandOver` alone. Closing the sheet and pressing "Got it" run the same `close`.
 */
import { settings } from "@/settings";
import { useHandOver } from "@/store/useHandOver";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { SuccessContent } from "./SuccessContent";

/** Follows the billing step of a gift member who stays. */
export const GiftRejoinSuccessModal = () => {
  // The condition holds for the exact word "completed" only; another value of `giftRejoin`, or
  // none, gives false.
  const { isVisible, close } = useHandOver(({ giftRejoin }) => giftRejoin === "completed");
  return (
    <SlideModal visible={isVisible} closeAction={close} noHeader>
      <SuccessContent
        image={<SVGImage uri={`${settings.staticAssetHost}svgs/Icon_LOL.svg`} width="86" height="86" />}
        hed="You did it!"
        dek="We’re so proud. Once you use your last gift credit, you’ll seamlessly switch over to your new membership plan."
      >
        <Button isFullWidth onPress={close}>
          Got it
        </Button>
      </SuccessContent>
    </SlideModal>
  );
};
