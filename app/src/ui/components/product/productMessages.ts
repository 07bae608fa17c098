import { useEffect, useState } from "react";
import { productApi } from "@/api/productApi";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import type { Pdp, StyledText } from "@/types";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";

/** The server's note on one product, such as its pre-order date. */
export const useProductMessage = (productId: number | undefined, isMember: boolean): StyledText => {
  const [held, setHeld] = useState<{ productId: number; message: StyledText }>();

  useEffect(() => {
    if (!productId) return;
    let isCurrent = true;
    productApi.getProductMessage(productId, isMember).then(
      (message) => {
        if (isCurrent) setHeld({ productId, message });
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [productId, isMember]);

  return held && held.productId === productId ? held.message : undefined;
};

export const useBookSelectionProductMessage = (pdp: Pdp | null | undefined) => {
  const account = useAccount()?.account;
  const { countryHeader } = useRegion();
  const product = getProductByCountryAttribute(pdp?.products, account?.countryCode || countryHeader);
  return { message: useProductMessage(product?.productId, account?.policy?.type === "Member") };
};

export const useAudiobookBookSelectionProductMessage = (pdp: Pdp | null | undefined) => {
  const isPreEnroll = useAccount()?.isPreEnroll;
  const delivery = pdp?.audiobook?.delayedDeliveryMessage;
  return { message: isPreEnroll ? delivery?.nonMemberMessage : delivery?.memberMessage };
};
