import { type ReactNode, useState } from "react";
import { useAreScreensHeld } from "@/navigation/heldScreens";
import { AccountContext, useAccount } from "@/providers/AccountProvider";

/**
 * A purchase changes who the member is before it has ended. Until then its page, inside this, goes on speaking to the
 * one who pressed the button; only their card, their address and their magazine stay up to date.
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
