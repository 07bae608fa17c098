import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { JoinStep } from "./JoinStep";

/** The second step of joining: where the boxes go. */
export const JoinShip = () => {
  const { navigate } = useAppNavigation();
  const { yrvnVote } = useRouteParams("joinShip");
  return (
    <JoinStep title="Shipping" step={2} heading="Tell us where to ship.">
      <ShippingAddressForm
        top={30}
        buttonText="Next"
        successCB={() => navigate("joinBilling", { transition: "fadeIn", yrvnVote })}
      />
    </JoinStep>
  );
};
