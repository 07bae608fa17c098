import { type ComponentType, useContext } from "react";
import { AccountContext, type AccountContextValue } from "@/providers/account/accountContext";

/**
 * The account and everything that can be done with it. Every screen is drawn inside the provider; outside it
 * the value is none.
 */
export const useAccount = () => useContext(AccountContext) as AccountContextValue;

type Component<Props extends object> = ComponentType<Props> & Record<string, unknown>;

/** Draws a component with every member of the account context as further properties. */
export const withAccount = <Props extends object>(Wrapped: ComponentType<Props>) => {
  const WithAccount = (props: Omit<Props, keyof AccountContextValue>) => {
    const context = useContext(AccountContext);
    return <Wrapped {...({ ...props, ...context } as Props)} />;
  };
  const statics = Object.entries(Wrapped as Component<Props>).filter(([name]) => !name.startsWith("$$"));
  return Object.assign(WithAccount, Object.fromEntries(statics), { WrappedComponent: Wrapped });
};
