import { useAccount } from "@/providers/AccountProvider";
import type { Pdp } from "@/types";

/** Whether the member can have this audiobook for the coupon that came with joining. */
export const useFreeAudiobook = ({ audiobook }: Pdp) =>
  Boolean(useAccount().getActiveCouponByType("Free Audiobook") && audiobook?.isFreeAudiobook);
