import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { logEvent } from "@/services/analyticsService";
import { acceptTerms } from "@/services/legalDocs";
import { showAppFeature } from "@/services/showAppFeature";
import { useAppFeatures } from "@/services/useAppFeatures";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { skipThisMonth } from "@/store/operations/box";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

type SkipConfirmProps = { showSkipSurveyModal?: () => void; closeAction: () => void };

export const SkipConfirm = ({ showSkipSurveyModal, closeAction }: SkipConfirmProps) => {
  const { account, setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const { featuresbyFeatureName } = useAppFeatures();
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState("");
  const isSent = useRef(false);

  const finish = () => {
    isSent.current = false;
    setIsLoading(false);
  };

  // The answered month may take this sheet off the screen before the operation reports back: what follows a
  // skip must not depend on it.
  const onSuccess = () => {
    acceptTerms(countryHeader);
    finish();
    showSkipSurveyModal?.();
    closeAction();
  };
  const onFailure = (message: string, status?: number) => {
    finish();
    // The sign-in page opens below and must not stay covered.
    if (status === 403) closeAction();
    else setError(message);
  };

  const skip = () => {
    if (isSent.current) return;
    isSent.current = true;
    dispatch(setTempData({ skipSurvey: true }));
    setIsLoading(true);
    void dispatch(skipThisMonth(account, setAccount, onSuccess, onFailure));
    logEvent("clicked_skip_in_skip_confirm_modal");
  };

  const hasAudiobooks = showAppFeature(featuresbyFeatureName["Audiobooks 3.0"], account?.countryCode);
  return (
    <View style={look.sheet}>
      {error ? <FormError>{error}</FormError> : null}
      <HeaderAndSubheader
        size="h3"
        hed="Are you sure you want to skip?"
        dek={
          hasAudiobooks
            ? "You won't be able to ship a box or purchase any audiobooks this month."
            : "You can always save your book credits for future months. Credits are flexible, priced right, and good for a whole year."
        }
      />
      <TermsAgreementBlock cta="Skip" mustShowTerms />
      <Button isFullWidth isLoading={isLoading} accessibilityLabel="Confirm skip" onPress={skip}>
        Skip
      </Button>
      <Link type="center" size={16} top={20} onPress={closeAction}>
        Nevermind
      </Link>
    </View>
  );
};

const look = StyleSheet.create({ sheet: { width: "100%" } });
