import { useNavigation, useRoute } from "@react-navigation/native";
import type { StackHeaderProps } from "@react-navigation/stack";
import { useLayoutEffect } from "react";
import type { RouteName } from "@/navigation/routeNames";
import { AppHeaderNavigation } from "./AppHeaderNavigation";

const header = (props: StackHeaderProps) => <AppHeaderNavigation {...props} />;

type FloatingAppHeader = {
  title?: string;
  hidden?: boolean;
  /** A change of this value sets the header up again. */
  dependency?: unknown;
  backPath?: RouteName;
};

/** Lays the app header over the top of the calling screen; it fades in as the page scrolls. */
export const useFloatingAppHeader = ({
  title,
  hidden = false,
  dependency,
  backPath = "MainTabNavigator",
}: FloatingAppHeader) => {
  const navigation = useNavigation();
  // Navigating to a screen that is already open replaces its parameters, also those that this hook has set.
  const { isFloating } = (useRoute().params ?? {}) as { isFloating?: boolean };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `dependency` is the caller's way to run this again, and lost parameters are set again
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: !hidden,
      headerTransparent: true,
      header: hidden ? undefined : header,
      title,
    });
    navigation.setParams({ isFloating: true, showTitleOnScroll: true, backPath } as never);
  }, [navigation, title, hidden, dependency, backPath, isFloating]);
};
