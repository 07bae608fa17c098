import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import type { LitMagCarouselCard } from "@/types";
import { useMagazineActions } from "@/ui/components/product/useMagazineActions";
import { cardButtons } from "./cardButtons";

/** The buttons of a card as they are for this member, and what a press on them does. */
export const useCardActions = ({ pdpId, productId }: LitMagCarouselCard) => {
  const account = useAccount();
  const { navigate } = useAppNavigation();
  const { isAdding, addIssue, renew } = useMagazineActions();
  const isInBox = useAppSelector(
    ({ box }) => box?.items?.some(({ product }) => product.id === productId) ?? false,
  );

  const add = () => {
    if (productId !== undefined)
      void addIssue(productId, () => logEvent("add_to_box_lit_mag", { path: "addons" }));
  };
  const openPage = (origin: string) => {
    if (pdpId !== undefined) navigate("litMagPdp", { itemId: pdpId, pageTitle: "", origin });
  };

  const { primary, secondary } = cardButtons(account, isInBox);
  const act = { add, page: openPage, renew };
  return {
    isAdding,
    openPage,
    primary: { isDisabled: primary.isDisabled, press: act[primary.press] },
    secondary: { isDisabled: secondary.isDisabled, press: act[secondary.press] },
  };
};

export type CardActions = ReturnType<typeof useCardActions>;
