import type { ParamListBase } from "@react-navigation/native";
import {
  createStackNavigator,
  type StackHeaderProps,
  type StackNavigationOptions,
} from "@react-navigation/stack";
import type { ComponentType } from "react";
import { cardStyle } from "@/navigation/cardStyle";
import { guardedScreen } from "@/navigation/guardedScreen";
import { type NavigatorName, navigatorScreens } from "@/navigation/routes";
import { useReducedMotion } from "@/platform/reducedMotion";
import { AppHeaderNavigation, type AppHeaderParams } from "@/ui/elements/navigation/AppHeaderNavigation";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const Stack = createStackNavigator<ParamListBase>();

interface StackScreen {
  component: ComponentType;
  /** The header's title. */
  title?: string;
  /** Initial route parameters, including the header's. Those that a caller gives override them. */
  params?: AppHeaderParams & Record<string, unknown>;
  options?: StackNavigationOptions;
}

/** An entry for each screen that the route table gives the navigator. */
export type StackScreens<Name extends NavigatorName> = Record<
  (typeof navigatorScreens)[Name][number],
  StackScreen
>;

interface Props<Name extends NavigatorName> {
  navigator: Name;
  screens: StackScreens<Name>;
  headerShown?: boolean;
}

/**
 * The animation with which a screen opens. Its route parameter `transition` can ask for a fade in place of the slide.
 */
export const useEntrance = () => {
  const isStill = useReducedMotion();
  return (params?: { transition?: string }) => {
    if (isStill) return "none";
    return params?.transition === "fadeIn" ? "fade" : undefined;
  };
};

const header = (props: StackHeaderProps) => <AppHeaderNavigation {...props} />;

/** The stack of one navigator, with the app's header. The route table gives its screens and their order. */
export const ScreenStack = <Name extends NavigatorName>({
  navigator,
  screens,
  headerShown = true,
}: Props<Name>) => {
  const names: readonly (keyof typeof screens)[] = navigatorScreens[navigator];
  const entranceOf = useEntrance();
  return (
    <Stack.Navigator
      screenOptions={{
        header,
        headerShown,
        headerMode: "screen",
        cardStyle: cardStyle(ColorPalette.white),
      }}
      screenLayout={guardedScreen}
    >
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name].component}
          initialParams={screens[name].params}
          options={({ route }) => ({
            title: screens[name].title ?? "",
            animation: entranceOf(route.params),
            ...screens[name].options,
          })}
        />
      ))}
    </Stack.Navigator>
  );
};
