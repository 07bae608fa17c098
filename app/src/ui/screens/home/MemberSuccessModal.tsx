/*
 * Shows a sheet after joining, in one of two forms chosen by the handed-over `postEnroll`. With a
 * box it offers the way to the box preview or a plain close; without one it invites the member to
 * order, worded by whether the picking period is open.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppSelector } from "@/store";
import { selectIsPickingPeriodOpen } from "@/store/slices/store";
import { useHandOver } from "@/store/useHandOver";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SuccessContent } from "./SuccessContent";

/** Greets a new member, whose first box may have shipped with the joining. */
export const MemberSuccessModal = () => {
  const { navigate } = useAppNavigation();
  // Hands on the word itself instead of a comparison, because more than one value of `postEnroll`
  // may open the sheet.
  const { isVisible, word, close } = useHandOver(({ postEnroll }) => postEnroll);
  const isPickingPeriodOpen = useAppSelector(selectIsPickingPeriodOpen);
  const hasBox = word.postEnroll === "completedWithBox";

  // With the period closed this reads "Order your first box next month and get ready…"; with it
  // open, "next month" drops out.
  const firstBox = `Order your first box${isPickingPeriodOpen ? "" : " next month"} and get ready for a little extra fun in your life.`;
  return (
    <SlideModal visible={isVisible} closeAction={close} noHeader>
      <SuccessContent
        hed="You’re officially a member!"
        dek={hasBox ? "And your box is in the works! We’ll email you as soon as it ships." : firstBox}
      >
        {hasBox ? (
          <>
            <Button
              isFullWidth
              onPress={() => {
                navigate("boxPreview");
                close();
              }}
            >
              Check my box status
            </Button>
            <Link onPress={close}>Maybe later</Link>
          </>
        ) : (
          <Button isFullWidth onPress={close}>
            To the books
          </Button>
        )}
      </SuccessContent>
    </SlideModal>
  );
};
