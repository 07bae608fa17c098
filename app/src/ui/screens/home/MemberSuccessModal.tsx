import type { Account } from "@/types";

export const MemberSuccessModal = (_props: { account: Account }) => null;
