import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import type { OnFailure } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { type AppThunk, useAppDispatch } from "@/store";
import { addLitMagToBox, addToBox } from "@/store/operations/box";
import { useShowBox } from "@/ui/components/box/useShowBox";

type Add = (onSuccess: () => void, onFailure: OnFailure) => AppThunk<Promise<void>>;

/** The commands for the magazine, on its cards and on its page. */
export const useMagazineActions = () => {
  const { account } = useAccount();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { showBox, showRefusal } = useShowBox();
  const { isBusy: isAdding, run } = useBusy();

  /** Adds once, even after a double press, then opens the box with the result or the refusal. */
  const addOnce = (add: Add, report: () => void) =>
    run(() => {
      const onSuccess = () => {
        report();
        showBox();
      };
      return dispatch(add(onSuccess, showRefusal));
    });

  return {
    isAdding,
    addIssue: (productId: number, report: () => void) =>
      addOnce((...outcome) => addToBox(productId, ...outcome), report),
    /** Adds the issue at its introductory price, and the subscription that follows. */
    addIntroIssue: (productId: number, report: () => void) =>
      addOnce((onSuccess, onFailure) => {
        // This event is also logged when the club refuses.
        const tell: OnFailure = (...refusal) => {
          report();
          onFailure(...refusal);
        };
        return addLitMagToBox({ productId, litMagSubIntro: true }, onSuccess, tell);
      }, report),
    /** Leads to the update of a failed payment card. */
    renew: () => {
      const screen = account?.policy?.subType === "CC Fail" ? "ccFailRejoin" : "ccFailLitMagRejoin";
      navigate(screen, { showHeader: true });
    },
  };
};
