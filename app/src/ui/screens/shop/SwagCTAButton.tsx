/*
 * Picks the one button that fits the chosen variant and the state of the member's account and box.
 * SwagCTAButton goes through the blocking cases in a fixed order and returns at the first that
 * applies; what remains is either an ordinary add to the box or the claim of a prize. Those two
 * live in components of their own, each with its own busy state around the request.
 */
import { useWayBack } from "@/navigation/useWayBack";
import { useAccount } from "@/providers/AccountProvider";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch, useAppSelector } from "@/store";
import { addToBox } from "@/store/operations/box";
import { selectBox } from "@/store/slices/box";
import type { SwagVariant } from "@/types";
import { useShowBox } from "@/ui/components/box/useShowBox";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { usePrizeClaim } from "./usePrizeClaim";

interface Props {
  hasAttributes: boolean;
  /**
   * Undefined while a choice among several variants is still open; no button is shown then.
   */
  selectedProduct?: SwagVariant;
  /** All variants of the product. */
  products: SwagVariant[];
  isPrize: boolean;
  /** The prize's promotion. */
  promoCode?: string;
}

/** What the member can do with the chosen variant. */
export const SwagCTAButton = ({ selectedProduct, hasAttributes, ...props }: Props) => {
  const { account } = useAccount();
  const { updateCard } = useWayBack();
  const box = useAppSelector(selectBox);
  if (!selectedProduct) return null;

  // The margin separates the button from the attribute buttons above and the notice below, which
  // appear only with attributes.
  const margin = hasAttributes ? 20 : 0;
  const look = { isFullWidth: true, top: margin, bottom: margin };
  // The order decides which message wins: a variant in the box shows as picked even if the card
  // failed, and a failed card comes before missing stock. Ids are compared as strings, so 3201 and
  // "3201" match.
  if (box?.items?.some(({ product }) => String(product.id) === String(selectedProduct.id)))
    return (
      <Button {...look} isDisabled testID="swag-cta-button-already-picked">
        Already picked
      </Button>
    );
  if (account?.policy?.subType === "CC Fail")
    return (
      <Button {...look} testID="swag-cta-button-cc-fail" onPress={updateCard}>
        Update your card
      </Button>
    );
  if (!selectedProduct.isInStock)
    return (
      <Button {...look} isDisabled testID="swag-cta-button-out-of-stock">
        Out of stock
      </Button>
    );
  // Separate components keep the hooks of the prize claim, which reads a promotion, from running
  // for ordinary products.
  const Action = props.isPrize ? ClaimButton : AddButton;
  return <Action {...props} look={look} variant={selectedProduct} />;
};

interface ActionProps extends Pick<Props, "products" | "promoCode"> {
  variant: SwagVariant;
  look: { isFullWidth: boolean; top: number; bottom: number };
}

const AddButton = ({ variant, look }: ActionProps) => {
  const dispatch = useAppDispatch();
  const { showBox, showRefusal } = useShowBox();
  const { isBusy, run } = useBusy();
  // Returns the result of the dispatch, so that run gets it and can follow the request.
  const add = () => dispatch(addToBox(variant.id, showBox, showRefusal));
  return (
    <Button {...look} testID="swag-cta-button-add-to-box" isLoading={isBusy} onPress={() => run(add)}>
      Add to box
    </Button>
  );
};

/**
 * Shows a refusal below the button instead of opening the box. The button also shows as loading
 * while isReading is set, not just during the claim itself.
 */
const ClaimButton = ({ variant, products, promoCode, look }: ActionProps) => {
  const { claim, isReading, refusal } = usePrizeClaim(promoCode, products);
  const { isBusy, run } = useBusy();
  return (
    <>
      <Button
        {...look}
        testID="swag-cta-button-rc-reward"
        isLoading={isBusy || isReading}
        onPress={() => run(() => claim(variant))}
      >
        Add to box
      </Button>
      {refusal ? <FormError>{refusal}</FormError> : null}
    </>
  );
};
