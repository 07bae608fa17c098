import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { BFFRejoinWrapper } from "./BFFRejoinWrapper";
import { NotNow } from "./NotNow";
import { signInText } from "./rejoinCopy";
import { useHasTiers } from "./useHasTiers";

/** The first step back: where the boxes go. */
export const BFFRejoinShipping = () => {
  const { account } = useAccount();
  const { navigate, navigation } = useAppNavigation();
  const { originalPath } = useRouteParams("bffRejoinShipping");
  const hasTiers = useHasTiers();
  if (!account) return <LoginForm hed="We’ve missed you." dek={signInText(originalPath, hasTiers)} />;
  return (
    <BFFRejoinWrapper activeStep="Shipping" hideLeftOption>
      <ShippingAddressForm
        top={0}
        buttonText="Continue"
        // Whoever left while the address was being saved stays where they are.
        successCB={() => navigation.isFocused() && navigate("bffRejoinBilling")}
      />
      <NotNow />
    </BFFRejoinWrapper>
  );
};
