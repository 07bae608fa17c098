/** Stand-in: the address form in its window. */

import { Button } from "@/ui/elements/form/Button";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P1 } from "@/ui/elements/text";

/** The page on which a member changes the address their boxes go to. */
export const EditShipping = ({ closeAction }: { closeAction: () => void }) => (
  <EditModal editHeader="Edit shipping address" closeAction={closeAction} showButtons={false}>
    <PageSection>
      <P1 center bottom={24}>
        You’ll be able to change your shipping address here soon.
      </P1>
      <Button isFullWidth onPress={closeAction}>
        Go back
      </Button>
    </PageSection>
  </EditModal>
);
