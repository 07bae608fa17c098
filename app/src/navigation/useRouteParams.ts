import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import type { ParamsOf } from "@/navigation/routeParams";
import type { RouteName } from "@/navigation/routes";

/** The parameters of the screen around the caller. From a link they are text, unless `linkParams` converts them. */
export const useRouteParams = <Name extends RouteName>(_name: Name): Partial<ParamsOf<Name>> =>
  (useContext(NavigationRouteContext)?.params ?? {}) as Partial<ParamsOf<Name>>;
