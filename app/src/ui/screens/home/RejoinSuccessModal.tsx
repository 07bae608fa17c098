import type { Account } from "@/types";

export const RejoinSuccessModal = (_props: { account: Account }) => null;
