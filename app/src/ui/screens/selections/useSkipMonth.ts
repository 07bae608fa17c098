import { useRef, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { skipThisMonth } from "@/store/operations/box";

type SkipMonthProps = { showSkipSurveyModal?: () => void; closeAction: () => void };

/** Used outside the sheet, which may be closed and opened again while the request is under way. */
export const useSkipMonth = ({ showSkipSurveyModal, closeAction }: SkipMonthProps) => {
  const { account, setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState("");
  const isSent = useRef(false);

  // Not part of the callbacks: neither is called if the member signs out meanwhile.
  const finish = () => {
    isSent.current = false;
    setIsLoading(false);
  };

  // The skip may replace this page by the feed before the operation calls back: nothing here may rely on the page being
  // mounted.
  const onSuccess = () => {
    acceptTerms(countryHeader);
    showSkipSurveyModal?.();
    closeAction();
  };
  const onFailure = (message: string, status?: number) => {
    // 403 signs the member out: they are on the entry screens by now.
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
