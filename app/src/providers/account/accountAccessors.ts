import { useContext } from "react";
import { AccountContext, type AccountContextValue } from "@/providers/account/accountContext";
import { withProps } from "@/providers/withProps";

/**
 * The account and its operations. Undefined outside the provider; the type leaves that out, since every screen is
 * inside it.
 */
export const useAccount = () => useContext(AccountContext) as AccountContextValue;

/** Passes a component all fields of the account context as props. */
export const withAccount = withProps("WithAccount", useAccount);
