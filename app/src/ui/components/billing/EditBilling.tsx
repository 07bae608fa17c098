import { useAccount } from "@/providers/AccountProvider";
import { Error as FormError } from "@/ui/elements/form/Error";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P1 } from "@/ui/elements/text";
import { BillingFieldset } from "./BillingFieldset";

type EditBillingProps = {
  closeAction: () => void;
  /** Why the member was sent here. */
  error?: string;
};

/** The page on which a member enters a new card. */
export const EditBilling = ({ closeAction, error }: EditBillingProps) => {
  const { account } = useAccount();
  const isCCFail = account?.policy?.subType === "CC Fail";
  return (
    <EditModal editHeader="Edit payment method" closeAction={closeAction} showButtons={false}>
      <PageSection>
        {error ? <FormError top={0}>{error}</FormError> : null}
        <P1 center bottom={20}>
          {isCCFail
            ? "Your membership failed to renew. Update your payment info for more great reads."
            : "This credit card will become your new default payment method."}
        </P1>
        <BillingFieldset />
      </PageSection>
    </EditModal>
  );
};
