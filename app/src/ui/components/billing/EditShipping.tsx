import { EditModal } from "@/ui/elements/shared/EditModal";

/** The page on which a member changes the address their boxes go to. */
export const EditShipping = ({ closeAction }: { closeAction: () => void }) => (
  <EditModal editHeader="Edit shipping address" closeAction={closeAction} showButtons={false} />
);
