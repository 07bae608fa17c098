import { useRef, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { skipThisMonth } from "@/store/operations/box";

type SkipMonthProps = { showSkipSurveyModal?: () => void; closeAction: () => void };

/** Lives longer than the sheet, which may be closed and opened again while the club still works on the skip. */
export const useSkipMonth = ({ showSkipSurveyModal, closeAction }: SkipMonthProps) => {
  const { account, setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState("");
  const isSent = useRef(false);

  // Neither callback is called for a member who has signed out meanwhile.
  const finish = () => {
    isSent.current = false;
    setIsLoading(false);
  };

  // The answered month may take the whole page off the screen before the operation reports back: what follows a
  // skip must not depend on it.
  const onSuccess = () => {
    acceptTerms(countryHeader);
    showSkipSurveyModal?.();
    closeAction();
  };
  const onFailure = (message: string, status?: number) => {
    // After a lost sign-in the member is on the entry screens.
    if (status !== 403) setError(message);
  };

  const skip = () => {
    if (isSent.current) return;
    isSent.current = true;
    setError("");
    dispatch(setTempData({ skipSurvey: true }));
    setIsLoading(true);
    void dispatch(skipThisMonth(account, setAccount, onSuccess, onFailure)).finally(finish);
    logEvent("clicked_skip_in_skip_confirm_modal");
  };

  return { isLoading, error, forgetError: () => setError(""), skip };
};
