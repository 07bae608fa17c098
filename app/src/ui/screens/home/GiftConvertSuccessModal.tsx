import type { Account } from "@/types";

export const GiftConvertSuccessModal = (_props: { account: Account }) => null;
