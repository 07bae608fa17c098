import type { Account } from "@/types";

export const YrvnHeaderCallout = (_props: { account?: Account }) => null;
