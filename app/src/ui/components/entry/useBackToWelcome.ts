import { StackActions } from "@react-navigation/native";
import { useAppNavigation } from "@/navigation/useAppNavigation";

/** Closes the entry steps above the welcome pages. Does nothing if those pages aren't open. */
export const useBackToWelcome = () => {
  const { navigation } = useAppNavigation();
  return () => {
    const { routes, index } = navigation.getState();
    const welcome = routes.findIndex(({ name }) => name === "welcome");
    if (welcome >= 0 && index > welcome) navigation.dispatch(StackActions.pop(index - welcome));
  };
};
