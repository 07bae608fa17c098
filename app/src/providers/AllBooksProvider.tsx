import { createContext, type ReactNode } from "react";
import { useAccount } from "@/providers/AccountProvider";

export const AllBooksContext = createContext<{ isLoggedIn: boolean } | null>(null);

export const AllBooksProvider = ({ children }: { children?: ReactNode }) => {
  const type = useAccount()?.account?.policy?.type;
  const isLoggedIn = Boolean(type) && !["Visitor", "Lead", "User"].includes(type ?? "");
  return <AllBooksContext.Provider value={{ isLoggedIn }}>{children}</AllBooksContext.Provider>;
};
