/*
 * Opens a headerless sheet while the handed-over `ccFailRenewal` equals "completed". It keeps no
 * state of its own: `useHandOver` supplies both the visibility and the `close` that the sheet and
 * its button share.
 */
import { useHandOver } from "@/store/useHandOver";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SuccessContent } from "./SuccessContent";

/** Follows the renewal of a membership whose card had failed. */
export const CCFailRenewalSuccessModal = () => {
  const { isVisible, close } = useHandOver(({ ccFailRenewal }) => ccFailRenewal === "completed");
  return (
    <SlideModal visible={isVisible} closeAction={close} noHeader>
      <SuccessContent size="h3" hed="You did it!" dek="Your account is now up to date.">
        <Button isFullWidth onPress={close}>
          See the books
        </Button>
      </SuccessContent>
    </SlideModal>
  );
};
