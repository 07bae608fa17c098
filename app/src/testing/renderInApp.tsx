import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { createAppStore, type RootState } from "@/store";
import type { Account } from "@/types";

type AppAround = {
  /** The signed-in member; none is a visitor. */
  account?: Partial<Account>;
  /** Members of the account context that the test watches or answers. */
  operations?: Partial<AccountContextValue>;
  state?: Partial<RootState>;
  params?: Record<string, unknown>;
};

const prospects = ["Lead", "User", "Visitor"];

/** Draws an element inside a screen, with the store and an account around it. */
export const renderInApp = (
  element: ReactElement,
  { account, operations, state, params }: AppAround = {},
) => {
  const Stack = createStackNavigator<ParamListBase>();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const store = createAppStore(state);
  const context = {
    account: account && { id: 1, ...account },
    canJoin: prospects.includes(account?.policy?.type ?? ""),
    ...operations,
  } as AccountContextValue;
  const app = (shown: ReactElement) => (
    <Provider store={store}>
      <AccountContext.Provider value={context}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="screen" initialParams={params}>
              {() => shown}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </AccountContext.Provider>
    </Provider>
  );
  const result = render(app(element));
  return {
    ...result,
    rerender: (next: ReactElement) => result.rerender(app(next)),
    store,
    params: () => navigation.getCurrentRoute()?.params as Record<string, unknown> | undefined,
  };
};
