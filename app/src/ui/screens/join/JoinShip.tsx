import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { JoinStep } from "./JoinStep";
import { useNextStep } from "./useNextStep";

/** The second step of joining: where the boxes go. */
export const JoinShip = () => {
  const goOn = useNextStep("joinShip", "joinBilling");
  return (
    <JoinStep title="Shipping" step={2} heading="Tell us where to ship.">
      <ShippingAddressForm top={30} buttonText="Next" successCB={goOn} />
    </JoinStep>
  );
};
