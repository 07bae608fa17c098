import { useState } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppDispatch, useAppSelector } from "@/store";
import { addToBox } from "@/store/operations/box";
import type { LitMagCarouselCard } from "@/types";
import { cardButtons } from "./cardButtons";

/** The buttons of a card as they are for this member, and what a press on them does. */
export const useCardActions = ({ pdpId, productId }: LitMagCarouselCard) => {
  const account = useAccount();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const [isAdding, setIsAdding] = useState(false);
  const isInBox = useAppSelector(
    ({ box }) => box?.items?.some(({ product }) => product.id === productId) ?? false,
  );

  const add = async () => {
    if (productId === undefined) return;
    setIsAdding(true);
    await dispatch(
      addToBox(
        productId,
        () => {
          logEvent("add_to_box_lit_mag", { path: "addons" });
          navigate("boxPreview", { modalType: "", modalMessage: "" });
        },
        (message, status) => {
          // After a refused sign-in the member is on the entry screens.
          if (message && status !== 403)
            navigate("boxPreview", { modalType: "error", modalMessage: message });
        },
      ),
    );
    setIsAdding(false);
  };
  const openPage = (origin: string) => {
    if (pdpId !== undefined) navigate("litMagPdp", { itemId: pdpId, pageTitle: "", origin });
  };
  const renew = () => {
    const screen = account.account?.policy?.subType === "CC Fail" ? "ccFailRejoin" : "ccFailLitMagRejoin";
    navigate(screen, { showHeader: true });
  };

  const { primary, secondary } = cardButtons(account, isInBox);
  const act = { add: () => void add(), page: openPage, renew };
  return {
    isAdding,
    openPage,
    primary: { isDisabled: primary.isDisabled, press: act[primary.press] },
    secondary: { isDisabled: secondary.isDisabled, press: act[secondary.press] },
  };
};

export type CardActions = ReturnType<typeof useCardActions>;
