import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationAction,
  NavigationContext,
  type NavigationState,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { Fragment, type ReactNode, useContext, useMemo } from "react";
import { isNavigator, navigatorScreens } from "@/navigation/routes";

type StackProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  NavigationState,
  object,
  EventMapBase,
  unknown
>;

/** A stack that draws its screens and nothing else. */
const PlainStack = (props: StackProps) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => (
        <Fragment key={key}>{descriptors[key]!.render()}</Fragment>
      ))}
    </NavigationContent>
  );
};
export const createPlainStack = createNavigatorFactory(PlainStack);

/** A screen that the app was sent to, with its parameters if it was given any. */
export type Destination = [name: string, params?: Record<string, unknown>];

interface Request {
  name: string;
  params?: { screen?: string; params?: Request["params"]; pop?: boolean };
}

/** The innermost route that a request names. */
const destinationOf = ({ name, params }: Request): Destination => {
  if (isNavigator(name) && params?.screen) {
    return destinationOf({ name: params.screen, params: params.params });
  }
  return params ? [name, params as Record<string, unknown>] : [name];
};

const allRoutes = ["AppStack", ...Object.values(navigatorScreens).flat()];

interface ScreenInFrontProps {
  /** Routes that this member's standing leaves out. */
  closedRoutes: string[];
  onLeave: (destination: Destination) => void;
  children: ReactNode;
}

/** Its children can navigate as in the whole app, but it stays in front and reports each destination to `onLeave`. */
export const ScreenInFront = ({ closedRoutes, onLeave, children }: ScreenInFrontProps) => {
  const screen = useContext(NavigationContext);
  const navigation = useMemo(
    () =>
      screen && {
        ...screen,
        getParent: () => undefined,
        getState: () => ({
          ...screen.getState(),
          routeNames: allRoutes.filter((name) => !closedRoutes.includes(name)),
        }),
        dispatch: (action: NavigationAction | ((state: NavigationState) => NavigationAction)) => {
          if (typeof action !== "function" && (action.type === "NAVIGATE" || action.type === "PUSH")) {
            onLeave(destinationOf(action.payload as Request));
          } else {
            screen.dispatch(action);
          }
        },
      },
    [screen, closedRoutes, onLeave],
  );
  return (
    <NavigationContext.Provider value={navigation as typeof screen}>{children}</NavigationContext.Provider>
  );
};
