import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";

/** The page on which a member changes the address their boxes go to. */
export const EditShipping = ({ closeAction }: { closeAction: () => void }) => (
  <EditModal editHeader="Edit shipping address" closeAction={closeAction} showButtons={false}>
    <ShippingAddressForm top={24} successCB={closeAction} />
  </EditModal>
);
