import {
  createNavigationContainerRef,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { signedInMember } from "@/services/account/signedInMember";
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

type StackProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  NavigationState,
  object,
  EventMapBase,
  unknown
>;

/** A stack that draws the screen in front and nothing else. */
const PlainStack = (props: StackProps) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
};
const createPlainStack = createNavigatorFactory(PlainStack);

/** Draws an element inside a screen, with the store and an account around it. */
export const renderInApp = (
  element: ReactElement,
  { account, operations, state, params }: AppAround = {},
) => {
  const Stack = createPlainStack();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const store = createAppStore(state);
  const context = {
    account: account && { id: 1, ...account },
    canJoin: prospects.includes(account?.policy?.type ?? ""),
    ...operations,
  } as AccountContextValue;
  signedInMember.change(context.account?.id);
  const app = (shown: ReactElement) => (
    <Provider store={store}>
      <AccountContext.Provider value={context}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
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
