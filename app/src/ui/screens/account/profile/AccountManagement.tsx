/*
 * Chooses the cancel links from the type of the magazine policy. A magazine member gets two
 * blocks, one for each subscription, and other accounts get the membership block alone.
 */
import { useAccount } from "@/providers/AccountProvider";
import { LitMagPolicyType } from "@/services/account/accountRules";
import { CancelLink } from "../CancelLink";
import { AccountDetailBlock } from "./AccountDetailBlock";

const cancelAction = <CancelLink>Pause or Cancel my membership</CancelLink>;
const cancelLitMagAction = (
  <CancelLink logClickData={{ eventName: "clicked_cancel_subscription" }}>Cancel subscription</CancelLink>
);

/** The ways to leave the club, and the magazine. */
export const AccountManagement = () => {
  const { account } = useAccount();
  // A missing account or magazine policy reads as undefined, which also differs from `Member`.
  if (account?.litMagPolicy?.type !== LitMagPolicyType.Member) {
    return <AccountDetailBlock hed="account management" content={cancelAction} />;
  }
  return (
    <>
      <AccountDetailBlock hed="account management - RDVN" content={cancelAction} />
      <AccountDetailBlock hed="account management - QUILLET" content={cancelLitMagAction} />
    </>
  );
};
