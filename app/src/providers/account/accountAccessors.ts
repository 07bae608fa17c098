import { useContext } from "react";
import { AccountContext, type AccountContextValue } from "@/providers/account/accountContext";
import { withProps } from "@/providers/withProps";

/**
 * The account and everything that can be done with it. Every screen is drawn inside the provider; outside it
 * the value is none.
 */
export const useAccount = () => useContext(AccountContext) as AccountContextValue;

/** Draws a component with every member of the account context as further properties. */
export const withAccount = withProps("WithAccount", useAccount);
