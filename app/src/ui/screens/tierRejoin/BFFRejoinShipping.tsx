/*
 * Asks for the shipping address on the way to rejoining, but only from someone signed in. A
 * visitor gets the login form, with a text chosen by the link in `originalPath`. The inner
 * component mounts only once there is an account, so its check on running members never runs for a
 * visitor. When the address form reports success, the flow goes on to bffRejoinBilling.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { isRunningMember } from "@/services/account/accountRules";
import { useAppSelector } from "@/store";
import { selectHasTiers } from "@/store/slices/ui";
import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { BFFRejoinWrapper } from "./BFFRejoinWrapper";
import { NotNow } from "./NotNow";
import { signInText } from "./rejoinCopy";

const Shipping = () => {
  const { account } = useAccount();
  const { navigate, navigation } = useAppNavigation();
  useLeaveUnlessNeeded("bffRejoinShipping", !isRunningMember(account));
  return (
    <BFFRejoinWrapper activeStep="Shipping" hideLeftOption>
      <ShippingAddressForm
        top={0}
        buttonText="Continue"
        // Does nothing if the member has left the page while the address was being saved.
        successCB={() => navigation.isFocused() && navigate("bffRejoinBilling")}
      />
      <NotNow />
    </BFFRejoinWrapper>
  );
};

/** The first step of rejoining: the shipping address. */
export const BFFRejoinShipping = () => {
  const { account } = useAccount();
  const { originalPath } = useRouteParams("bffRejoinShipping");
  const hasTiers = useAppSelector(selectHasTiers);
  // No navigation follows the sign-in: as soon as `account` is set, this same screen draws the
  // address form instead.
  return account ? (
    <Shipping />
  ) : (
    <LoginForm hed="We’ve missed you." dek={signInText(originalPath, hasTiers)} />
  );
};
