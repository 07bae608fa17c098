/*
 * Shows one of two messages that come with the audiobook, chosen by whether the account counts as
 * pre-enrolled.
 */
import { useAccount } from "@/providers/AccountProvider";
import { buyerOf } from "@/services/audio/purchase/buyer";
import type { Pdp } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { hasText } from "@/ui/elements/text/hasText";

/** Says when an audiobook that isn't out yet will be available. */
export const PreOrderNotice = ({ pdp: { audiobook } }: { pdp: Pdp }) => {
  const { account } = useAccount();
  if (!audiobook?.hasFuturePubDate) return null;
  // Without a `delayedDeliveryMessage` both texts are undefined, and `hasText` below then keeps an
  // empty banner off the page.
  const { memberMessage, nonMemberMessage } = audiobook.delayedDeliveryMessage ?? {};
  const message = buyerOf(account).isPreEnroll ? nonMemberMessage : memberMessage;
  return hasText(message) ? <StatusMessage style="preOrder">{message}</StatusMessage> : null;
};
