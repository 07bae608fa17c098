import type { ReactElement } from "react";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

type ScreenLayout = Pick<Parameters<typeof AppHeaderNavigation>[0], "navigation" | "route"> & {
  options: { title?: string; headerShown?: boolean };
  children: ReactElement;
};

/**
 * The layout of every stack's screens: an error boundary. When a screen can't be rendered, the tabs, the header and the
 * way back stay. A screen that draws its header itself gets a header from here instead.
 */
export const guardedScreen = ({ children, navigation, route, options }: ScreenLayout) => (
  <ErrorBoundary header={!options.headerShown && <AppHeaderNavigation {...{ navigation, route, options }} />}>
    {children}
  </ErrorBoundary>
);
