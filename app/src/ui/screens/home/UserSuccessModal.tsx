import type { Account } from "@/types";

export const UserSuccessModal = (_props: { account: Account }) => null;
