import type { ReactElement } from "react";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

type ScreenLayout = Pick<Parameters<typeof AppHeaderNavigation>[0], "navigation" | "route"> & {
  options: { title?: string; headerShown?: boolean };
  children: ReactElement;
};

/**
 * A layout for the screens of a stack: one that can't be drawn leaves the tabs, its header and the way back. A page
 * that draws its header itself gets another one in its place.
 */
export const guardedScreen = ({ children, navigation, route, options }: ScreenLayout) => (
  <ErrorBoundary header={!options.headerShown && <AppHeaderNavigation {...{ navigation, route, options }} />}>
    {children}
  </ErrorBoundary>
);
