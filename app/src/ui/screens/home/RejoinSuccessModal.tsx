/*
 * Shows a sheet when the `postRejoin` flag of the temp data reads "completed", with a text and
 * buttons that depend on the rest of that data. `useHandOver` supplies the visibility, the data as
 * `word` and the `close` that the sheet and its buttons share.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useHandOver } from "@/store/useHandOver";
import type { TempData } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SuccessContent } from "./SuccessContent";

/**
 * The order of the checks matters: `shippedBook` wins over the policy, so a member who has a box
 * and a "Pause" subtype reads about the box. A missing policy falls through to the last text.
 */
const dekOf = ({ shippedBook, policy }: TempData) => {
  if (shippedBook) return "Your box is in the works. We'll email you as soon as it ships.";
  if (policy?.subType === "Pause") return "Get ready for a little extra fun in your life.";
  return "You’re officially a member — again. Get ready for a little extra fun in your life.";
};

/** Greets a member who has come back. */
export const RejoinSuccessModal = () => {
  const { navigate } = useAppNavigation();
  const { isVisible, word, close } = useHandOver(({ postRejoin }) => postRejoin === "completed");

  return (
    <SlideModal visible={isVisible} closeAction={close} noHeader>
      <SuccessContent hed="Glad to have you back!" dek={dekOf(word)}>
        {word.shippedBook ? (
          <>
            <Button
              isFullWidth
              onPress={() => {
                close();
                navigate("boxPreview");
              }}
            >
              Check my box status
            </Button>
            <Link onPress={close}>Skip for now</Link>
          </>
        ) : (
          <Button isFullWidth onPress={close}>
            Dive in
          </Button>
        )}
      </SuccessContent>
    </SlideModal>
  );
};
