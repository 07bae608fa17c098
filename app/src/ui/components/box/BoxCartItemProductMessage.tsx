/*
 * Shows the product's message under its line, unless there is nothing to say or the account
 * already has a cycle response.
 */
import { useAccount } from "@/providers/AccountProvider";
import type { BoxProduct } from "@/types";
import { useProductMessage } from "@/ui/components/product/productMessages";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";

export const BoxCartItemProductMessage = ({ product }: { product: BoxProduct }) => {
  const { account } = useAccount();
  const message = useProductMessage(product.id, account?.policy?.type === "Member");
  // An empty array is truthy, so arrays are judged by length. Otherwise a reply of [] would draw
  // an empty banner.
  const hasContent = Array.isArray(message) ? message.length > 0 : Boolean(message);
  if (!hasContent || account?.cycleActions?.hasCycleResponse) return null;
  return (
    <StatusMessage style="preOrder-lineItem" custom={{ marginTop: 8 }}>
      {message}
    </StatusMessage>
  );
};
