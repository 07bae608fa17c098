import type { ReactNode } from "react";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";

type OptionSheetProps = { title: string; visible: boolean; closeAction: () => void; children: ReactNode };

/** A choice takes effect at once; the button only closes the sheet. */
export const OptionSheet = ({ title, visible, closeAction, children }: OptionSheetProps) => (
  <SlideModal title={title} visible={visible} closeAction={closeAction}>
    {children}
    <Button isFullWidth onPress={closeAction}>
      View results
    </Button>
  </SlideModal>
);
