import type { Account } from "@/types";

export const CCFailRenewalSuccessModal = (_props: { account: Account }) => null;
