import type { ComponentType } from "react";
import { useAccount } from "@/providers/AccountProvider";
import type { Account } from "@/types";
import { LoginForm } from "./LoginForm";

/** Shows a page to signed-in people only. Another account gets it mounted anew, without the last one's input. */
export const forMember = (Page: ComponentType<{ account: Account }>) => () => {
  const { account } = useAccount();
  return account?.id ? <Page key={account.id} account={account} /> : <LoginForm />;
};
