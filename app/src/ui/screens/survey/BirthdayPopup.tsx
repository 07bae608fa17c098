import { useEffect, useRef, useState } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { birthdayQuestion } from "@/services/birthdayQuestion";
import { BirthdayBlock } from "@/ui/components/loyalty/BirthdayBlock";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { PageSection } from "@/ui/elements/shared/PageSection";

/** Asks for the month and year of the member's birth. */
export const BirthdayPopup = () => {
  const { goHome } = useAppNavigation();
  const [isOpen, setIsOpen] = useState(true);
  const hasLeft = useRef(false);
  useEffect(() => {
    birthdayQuestion.setOpen(true);
    return () => birthdayQuestion.setOpen(false);
  }, []);

  // Called again when the birthday has been saved. The member may be on another page by then, and must stay there.
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setIsOpen(false);
    goHome();
  };
  return (
    <PageModal visible={isOpen} closeAction={leave} onRequestClose={leave} bottom={0} left={0} right={0}>
      <ScrollViewWithAnimatedPosition showDividerOnScroll>
        <PageSection isCentered left={0} right={0} top={0}>
          <BirthdayBlock withContentPadding nextAction={leave} />
        </PageSection>
      </ScrollViewWithAnimatedPosition>
    </PageModal>
  );
};
