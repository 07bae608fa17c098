/*
 * Creates one account holder for each mounted provider and publishes its account, with the
 * operations on it, through `AccountContext`. The operations are built once around that shared
 * holder. A change in the holder reaches the screens through the subscription, which renders the
 * provider again. Lookups and flags are not stored: each render works them out anew from the
 * current account and, for flags, the current cycle and picking period.
 */
import { type ReactNode, useEffect, useState, useSyncExternalStore } from "react";
import { useStore } from "react-redux";
import { accountApi } from "@/api/accountApi";
import { AccountContext, type AccountOperations } from "@/providers/account/accountContext";
import { createAccountDeps } from "@/providers/account/accountDeps";
import { accountFlags } from "@/providers/account/accountFlags";
import { accountLookups } from "@/providers/account/accountLookups";
import { createBenefitOperations } from "@/providers/account/benefitOperations";
import { createCardReader } from "@/providers/account/cardReader";
import { createChangeOperations } from "@/providers/account/changeOperations";
import { followOtherWindows } from "@/providers/account/followOtherWindows";
import { createJoin } from "@/providers/account/joinOperation";
import { createMessageOperations } from "@/providers/account/messageOperations";
import { offlineSmallAccount } from "@/providers/account/offlineSmallAccount";
import { createPasswordOperations } from "@/providers/account/passwordOperations";
import { createPaymentOperations } from "@/providers/account/paymentOperations";
import { createSignInOperations } from "@/providers/account/signInOperations";
import { type AppStore, useAppSelector } from "@/store";
import { selectCurrentCycle, selectIsPickingPeriodOpen } from "@/store/slices/store";

export { useAccount, withAccount } from "@/providers/account/accountAccessors";
export {
  AccountContext,
  type AccountContextValue,
  type AccountEdit,
  type LitMagRenewal,
} from "@/providers/account/accountContext";

const createAccountState = (store: AppStore) => {
  const deps = createAccountDeps(store);
  const { holder } = deps;
  // The sign-in and payment operations get this same reader, so one `discardReads` covers the card
  // reads of both.
  const cardReader = createCardReader(holder);
  const operations: AccountOperations = {
    ...createSignInOperations(deps, cardReader),
    ...createPaymentOperations(deps, cardReader),
    ...createChangeOperations(deps),
    ...createMessageOperations(deps),
    ...createBenefitOperations(deps),
    ...createPasswordOperations(deps),
    authenticateUser: () => accountApi.authenticateUser(),
    join: createJoin(deps),
    // Null or undefined clears the account. An empty object is truthy, so it goes to `overlay`
    // instead.
    setAccount: (patch) => (patch ? holder.overlay(patch) : holder.clear()),
    offlineSmallAccount,
  };
  return { holder, operations, discardCardReads: cardReader.discardReads };
};

/** Holds the signed-in member's account, with everything that can be done with it. */
export const AccountProvider = ({ children }: { children?: ReactNode }) => {
  const store = useStore() as AppStore;
  // The initializer runs at mount and not at later renders, so the holder and the operations keep
  // their identity while the provider lives.
  const [{ holder, operations, discardCardReads }] = useState(() => createAccountState(store));
  // Both functions are passed without their object, so they must work without `this`. `get` must
  // return the same reference until the account changes, or React would keep rendering.
  const account = useSyncExternalStore(holder.subscribe, holder.get);
  // Android may keep the process after the screens have closed.
  useEffect(() => discardCardReads, [discardCardReads]);
  useEffect(() => followOtherWindows(holder), [holder]);
  const currentCycle = useAppSelector(selectCurrentCycle);
  const isPickingPeriodOpen = useAppSelector(selectIsPickingPeriodOpen);
  const flags = accountFlags(account, { currentCycle, isPickingPeriodOpen });
  // Later spreads win, so a flag would replace an operation or lookup of the same name.
  return (
    <AccountContext.Provider value={{ account, ...operations, ...accountLookups(account), ...flags }}>
      {children}
    </AccountContext.Provider>
  );
};
