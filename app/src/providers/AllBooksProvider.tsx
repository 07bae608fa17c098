/*
 * Tells the components inside whether the account counts as logged in, judged by its policy type
 * alone.
 */
import { createContext, type ReactNode } from "react";
import { withAccount } from "@/providers/AccountProvider";
import type { Account } from "@/types";

export const AllBooksContext = createContext<{ isLoggedIn: boolean } | null>(null);

type Props = { account?: Account | null; children?: ReactNode };

export const UnconnectedAllBooksProvider = ({ account, children }: Props) => {
  const type = account?.policy?.type;
  // Types outside this list count as logged in, as "Member" does. A missing account or policy
  // gives undefined, hence false.
  const isLoggedIn = type !== undefined && !["Visitor", "Lead", "User"].includes(type);
  return <AllBooksContext.Provider value={{ isLoggedIn }}>{children}</AllBooksContext.Provider>;
};

export const AllBooksProvider = withAccount(UnconnectedAllBooksProvider);
