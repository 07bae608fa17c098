import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { createAppStore, type RootState } from "@/store";
import type { Account } from "@/types";
import type { Part } from "./part";
import { createPlainStack, type Destination, ScreenInFront } from "./ScreenInFront";

type AppAround = {
  /** The signed-in member; none is a visitor. */
  account?: Part<Account>;
  /** Members of the account context that the test watches or answers. */
  operations?: Partial<AccountContextValue>;
  state?: Part<RootState>;
  /** The name of the screen and its parameters. */
  route?: string;
  params?: Record<string, unknown>;
  /** Routes that this member's standing leaves out. */
  closedRoutes?: string[];
};

const prospects = ["Lead", "User", "Visitor"];

/** The safe area of a phone whose clock and navigation buttons lie over the window. */
const edges = { top: 59, bottom: 48, left: 0, right: 0 };

/** Draws an element inside a screen, with the store and an account around it. */
export const renderInApp = (
  element: ReactElement,
  { account, operations, state, route = "screen", params, closedRoutes = [] }: AppAround = {},
) => {
  const Stack = createPlainStack();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const store = createAppStore(state as Partial<RootState>);
  const destinations: Destination[] = [];
  const onLeave = (destination: Destination) => void destinations.push(destination);
  const context = {
    account: account && { id: 1, ...account },
    canJoin: prospects.includes(account?.policy?.type ?? ""),
    ...operations,
  } as AccountContextValue;
  signedInMember.change(context.account?.id);
  const app = (shown: ReactElement) => (
    <Provider store={store}>
      <AccountContext.Provider value={context}>
        <SafeAreaInsetsContext value={edges}>
          <NavigationContainer ref={navigation}>
            <Stack.Navigator>
              <Stack.Screen name={route} initialParams={params}>
                {() => (
                  <ScreenInFront closedRoutes={closedRoutes} onLeave={onLeave}>
                    {shown}
                  </ScreenInFront>
                )}
              </Stack.Screen>
              <Stack.Screen name="another">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </SafeAreaInsetsContext>
      </AccountContext.Provider>
    </Provider>
  );
  const result = render(app(element));
  return {
    ...result,
    rerender: (next: ReactElement) => result.rerender(app(next)),
    store,
    params: () => navigation.getCurrentRoute()?.params as Record<string, unknown> | undefined,
    /** Lays another page over the element's, or takes it away again. */
    cover: () => act(() => navigation.dispatch(StackActions.push("another"))),
    uncover: () => act(() => navigation.goBack()),
    /** Where the app was sent, in order: each screen's name, and its parameters if it was given any. */
    went: () => destinations,
  };
};
