import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useFollow } from "@/services/useFollow";

const header = { showTitleOnScroll: false, showMenu: true };

/** Greets the member in the app's header. */
export const useFeedHeader = (title: string) => {
  const { setOptions, setParams } = useAppNavigation();
  const params = useContext(NavigationRouteContext)?.params as Partial<typeof header> | undefined;
  const isSet = params?.showTitleOnScroll === false && params.showMenu === true;

  useFollow([title], () => setOptions({ title }));

  // Going to the open page once more resets its parameters, a link at the start before they have been seen.
  const chooseHeader = useEffectEvent(() => setParams(header));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new set of parameters is looked at
  useEffect(() => {
    // A stack that has only just been drawn would still take back what its first screen sets now.
    if (!isSet) queueMicrotask(() => chooseHeader());
  }, [isSet, params]);
};
