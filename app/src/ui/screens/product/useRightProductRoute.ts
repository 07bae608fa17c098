import { StackActions } from "@react-navigation/native";
import { useEffect } from "react";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Pdp, PdpRouteParams } from "@/types";

const routes: Record<string, RouteName | undefined> = {
  book: "pdp",
  audiobook: "audioPdp",
  litMag: "litMagPdp",
};

interface Page {
  /** The route of the calling page. A record that belongs to another route is opened there. */
  own: RouteName;
  pdp: Pdp | null;
  params?: PdpRouteParams;
  /** Closes the modal that the page is shown in, if it is. */
  closeModal?: () => void;
  isModal?: boolean;
}

/** Opens the page for the product's type. Lists and links open every product as a book. */
export const useRightProductRoute = ({ own, pdp, params, closeModal, isModal = false }: Page) => {
  const { navigate, navigation } = useAppNavigation();
  const route = routes[pdp?.productType ?? ""];
  const isElsewhere = route !== undefined && route !== own;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each record
  useEffect(() => {
    if (!pdp || !isElsewhere) return;
    const next = { ...params, itemId: pdp.pdpId, pageTitle: params?.pageTitle || pdp.title };
    if (isModal) {
      closeModal?.();
      navigate(route, next);
    } else {
      navigation.dispatch(StackActions.replace(route, next));
    }
  }, [pdp, isElsewhere]);
};
