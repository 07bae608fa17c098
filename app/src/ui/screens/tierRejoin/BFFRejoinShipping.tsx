import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import type { Account } from "@/types";
import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { isRunningMember, useLeaveWhenPaid } from "@/ui/components/billing/useLeaveWhenPaid";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { BFFRejoinWrapper } from "./BFFRejoinWrapper";
import { NotNow } from "./NotNow";
import { signInText } from "./rejoinCopy";
import { useHasTiers } from "./useHasTiers";

const Shipping = ({ account }: { account: Account }) => {
  const { navigate } = useAppNavigation();
  useLeaveWhenPaid("bffRejoinShipping", isRunningMember(account));
  return (
    <BFFRejoinWrapper activeStep="Shipping" hideLeftOption>
      <ShippingAddressForm top={0} buttonText="Continue" successCB={() => navigate("bffRejoinBilling")} />
      <NotNow />
    </BFFRejoinWrapper>
  );
};

/** The first step back: where the boxes go. */
export const BFFRejoinShipping = () => {
  const { account } = useAccount();
  const { originalPath } = useRouteParams("bffRejoinShipping");
  const hasTiers = useHasTiers();
  if (!account) return <LoginForm hed="We’ve missed you." dek={signInText(originalPath, hasTiers)} />;
  return <Shipping account={account} />;
};
