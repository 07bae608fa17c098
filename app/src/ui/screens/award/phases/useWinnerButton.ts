/*
 * Holds the state of the winner's button: whether the book is in the box, whether a request runs,
 * and the last error. A press either dispatches addToBox, whose two callbacks end the loading
 * state, or calls showPdp.
 */
import { useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppDispatch, useAppSelector } from "@/store";
import { addToBox } from "@/store/operations/box";
import { useShowBox } from "@/ui/components/box/useShowBox";

/** Puts the winner into a member's box; everybody else is led to its page. */
export const useWinnerButton = (winnerId: number | undefined, showPdp: () => void) => {
  const { account } = useAccount();
  const { showBox } = useShowBox();
  const dispatch = useAppDispatch();
  // A box that hasn't loaded counts as one without the book.
  const isInBox = useAppSelector((state) =>
    Boolean(state.box?.items?.some(({ product }) => product.id === winnerId)),
  );
  const [isLoading, setIsLoading] = useState(false);
  const [message, setMessage] = useState("");

  const add = (id: number) => {
    setIsLoading(true);
    setMessage("");
    const onSuccess = () => {
      setIsLoading(false);
      showBox();
    };
    const showFailure = () => {
      setIsLoading(false);
      setMessage("Something went wrong. Please try again.");
    };
    void dispatch(addToBox(id, onSuccess, showFailure));
  };
  const press = () => {
    // A member without a winnerId is led to the page too, since there is nothing to add.
    if (winnerId && account?.policy?.type === "Member") add(winnerId);
    else showPdp();
    void logEvent("clicked_yrvn_winner_get_this_book");
  };
  return { isInBox, isLoading, message, press };
};
