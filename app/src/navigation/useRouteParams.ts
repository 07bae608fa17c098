import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import type { ParamsOf } from "@/navigation/routeParams";
import type { RouteName } from "@/navigation/routes";

/** The parameters of the screen that the caller is drawn in; links give every value as text. */
export const useRouteParams = <Name extends RouteName>(_name: Name): Partial<ParamsOf<Name>> =>
  (useContext(NavigationRouteContext)?.params ?? {}) as Partial<ParamsOf<Name>>;
