import { useTempDataState } from "@/store/useTempDataState";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SuccessContent } from "./SuccessContent";

/** Follows the renewal of a membership whose card had failed. */
export const CCFailRenewalSuccessModal = () => {
  const { tempData, setTempData } = useTempDataState();
  const close = () => setTempData({});
  return (
    <SlideModal visible={tempData?.ccFailRenewal === "completed"} closeAction={close} noHeader>
      <SuccessContent size="h3" hed="You did it!" dek="Your account is now up to date.">
        <Button isFullWidth onPress={close}>
          See the books
        </Button>
      </SuccessContent>
    </SlideModal>
  );
};
