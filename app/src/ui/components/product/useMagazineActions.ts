import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import type { OnFailure } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { type AppThunk, useAppDispatch } from "@/store";
import { addLitMagToBox, addToBox } from "@/store/operations/box";
import { useShowBox } from "@/ui/components/box/useShowBox";

type Add = (onSuccess: () => void, onFailure: OnFailure) => AppThunk<Promise<void>>;

/** What members do about the magazine on its cards and on its page. */
export const useMagazineActions = () => {
  const { account } = useAccount();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { showBox, showRefusal } = useShowBox();
  const { isBusy: isAdding, run } = useBusy();

  /** The box tells what became of it. */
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
    /** The issue at its introductory price, and the subscription that follows. */
    addIntroIssue: (productId: number, report: () => void) =>
      addOnce((onSuccess, onFailure) => {
        // Its event counts the presses, whatever comes of them.
        const tell: OnFailure = (...refusal) => {
          report();
          onFailure(...refusal);
        };
        return addLitMagToBox({ productId, litMagSubIntro: true }, onSuccess, tell);
      }, report),
    /** Follows a failed card. */
    renew: () => {
      const screen = account?.policy?.subType === "CC Fail" ? "ccFailRejoin" : "ccFailLitMagRejoin";
      navigate(screen, { showHeader: true });
    },
  };
};
