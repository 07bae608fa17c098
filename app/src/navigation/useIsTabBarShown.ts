import { type ParamListBase, useNavigationState } from "@react-navigation/native";
import { useAppSelector } from "@/store";

/** Whether the page in front has the tab bar at its foot. For what lies over all screens. */
export const useIsTabBarShown = () => {
  const isHidden = useAppSelector(({ ui }) => ui.hideNavigationTabBar);
  const front = useNavigationState<ParamListBase, string | undefined>(({ routes }) => {
    const root = routes.find(({ name }) => name === "AppStack")?.state;
    return root?.routes[root.index ?? root.routes.length - 1]?.name;
  });
  return !isHidden && (front === undefined || front === "MainTabNavigator");
};
