/*
 * Finds the message to show beside a product or a book selection. Printed books ask the server by
 * product id and membership, while audiobooks take a text that came with the book's record.
 */
import { productApi } from "@/api/productApi";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { useClubRead } from "@/services/useClubRead";
import type { Pdp, StyledText } from "@/types";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";

/** The server's note on one product, such as its pre-order date. */
export const useProductMessage = (productId = 0, isMember: boolean): StyledText =>
  useClubRead(
    ["productMessage", productId, isMember],
    () => productApi.getProductMessage(productId, isMember),
    {
      isWanted: productId !== 0,
    },
  ).answer;

/**
 * The account's country goes before that of the region. Without a matching product the id falls
 * back to 0, and no request is made.
 */
export const useBookSelectionProductMessage = (pdp: Pdp | null | undefined) => {
  const account = useAccount()?.account;
  const { countryHeader } = useRegion();
  const product = getProductByCountryAttribute(pdp?.products, account?.countryCode || countryHeader);
  return { message: useProductMessage(product?.productId, account?.policy?.type === "Member") };
};

/**
 * Only a true `isPreEnroll` selects the non-member text; with no account loaded, the member text
 * is used.
 */
export const useAudiobookBookSelectionProductMessage = (pdp: Pdp | null | undefined) => {
  const isPreEnroll = useAccount()?.isPreEnroll;
  const delivery = pdp?.audiobook?.delayedDeliveryMessage;
  return { message: isPreEnroll ? delivery?.nonMemberMessage : delivery?.memberMessage };
};
