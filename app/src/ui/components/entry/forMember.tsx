import type { ComponentType } from "react";
import { useAccount } from "@/providers/AccountProvider";
import type { Account } from "@/types";
import { LoginForm } from "./LoginForm";

/** Makes a page for signed-in people alone. What one has entered or chosen there is not for the next one to see. */
export const forMember = (Page: ComponentType<{ account: Account }>) => () => {
  const { account } = useAccount();
  return account?.id ? <Page key={account.id} account={account} /> : <LoginForm />;
};
