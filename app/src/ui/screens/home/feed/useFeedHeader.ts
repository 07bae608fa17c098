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

  // Navigating to the page while it is open resets its params. A deep link at the start does so before
  // `isSet` has ever been true, so the effect must follow `params` too.
  const chooseHeader = useEffectEvent(() => setParams(header));
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks each new `params`
  useEffect(() => {
    // A stack that is just mounting would overwrite params that its first screen sets now.
    if (!isSet) queueMicrotask(() => chooseHeader());
  }, [isSet, params]);
};
