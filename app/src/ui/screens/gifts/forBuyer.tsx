import type { ComponentType } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { LoginForm } from "@/ui/components/entry/LoginForm";

/** Gifts are bought by signed-in people; what one has entered is not for the next one to see. */
export const forBuyer = (Step: ComponentType) => () => {
  const { account } = useAccount();
  return account?.id ? <Step key={account.id} /> : <LoginForm />;
};
