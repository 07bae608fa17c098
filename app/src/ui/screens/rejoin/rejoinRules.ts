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

/** Whether the member has to enter a card. Some must even if they pay nothing today, for the next renewal. */
export const needsBillingForm = ({
  policy,
  hasCard,
  total,
}: {
  policy?: Policy;
  hasCard: boolean;
  /** Such as "$16.99". Missing means unknown, not free. */
  total?: string;
}) => {
  const { type, subType } = policy ?? {};
  const isFree = total !== undefined && priceStringToFloat(total) === 0;
  const staysOnlyWithCard = subType === "Rejoin A" || (type === "Rejoin" && subType === "Gift");
  return !hasCard || subType === "CC Fail" || (isFree && staysOnlyWithCard);
};
