/** Stand-in: the way into the annual award. */

import type { Account } from "@/types";

export const YrvnHeaderCallout = (_props: { account?: Account }) => null;
