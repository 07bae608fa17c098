import type { Account } from "@/types";

export const GiftRejoinSuccessModal = (_props: { account: Account }) => null;
