import { type ReactNode, useState } from "react";
import { useAreScreensHeld } from "@/navigation/heldScreens";
import { AccountContext, useAccount } from "@/providers/AccountProvider";

/**
 * Shows a purchase page the account as it was at the press, until the purchase ends. Otherwise the page would change
 * with the account's policy while the member still pays. Card, address and magazine stay current.
 */
export const HeldStanding = ({ children }: { children: ReactNode }) => {
  const current = useAccount();
  const isHeld = useAreScreensHeld();
  const [atPress, setAtPress] = useState(current);
  if (!isHeld && atPress !== current) setAtPress(current);

  const { id, paymentMethod, address, litMagPolicy } = current.account ?? {};
  const { account } = atPress;
  const shown =
    account && account.id === id
      ? { ...atPress, account: { ...account, paymentMethod, address, litMagPolicy } }
      : current;
  return <AccountContext value={isHeld ? shown : current}>{children}</AccountContext>;
};
