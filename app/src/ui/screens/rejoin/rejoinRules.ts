import { priceStringToFloat } from "@/services/catalogue/prices";
import type { Policy } from "@/types";

interface Rejoin {
  policy?: Policy;
  /** The box holds the book of this month. */
  hasSelection: boolean;
  isFromBoxPreview: boolean;
}

/** What the page says to a member in this situation. */
export const getCopy = ({ policy, hasSelection, isFromBoxPreview }: Rejoin) => {
  if (policy?.subType === "CC Fail") {
    return { hed: "Your membership failed to renew.", dek: "Please update your information to continue." };
  }
  return isFromBoxPreview && hasSelection
    ? { hed: "One last look.", dek: "Then, resume your membership!" }
    : { hed: "Resume your membership.", dek: "Get back to reading great new books." };
};

/** Whether the member enters a card. One who pays nothing today still leaves a card that works. */
export const needsBillingForm = ({
  policy,
  hasCard,
  total,
}: {
  policy?: Policy;
  hasCard: boolean;
  /** "$16.99"; a price that is missing is not nothing. */
  total?: string;
}) => {
  const { type, subType } = policy ?? {};
  const isFree = total !== undefined && priceStringToFloat(total) === 0;
  const staysOnlyWithCard = subType === "Rejoin A" || (type === "Rejoin" && subType === "Gift");
  return !hasCard || subType === "CC Fail" || (isFree && staysOnlyWithCard);
};
