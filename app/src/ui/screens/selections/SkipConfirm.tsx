/*
 * Fills the sheet that asks whether to skip the month. It keeps no state: the owner passes in the
 * progress, the error and both actions, and this component only reports the taps. The account's
 * country decides which consequence the text names.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

type SkipConfirmProps = { isLoading: boolean; error: string; skip: () => void; closeAction: () => void };

/**
 * Confirming calls `skip` and nothing else, so closing the sheet afterwards is up to the owner.
 */
export const SkipConfirm = ({ isLoading, error, skip, closeAction }: SkipConfirmProps) => {
  const { account } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  // Asked for the account's country, which is undefined while there is no account. Where
  // audiobooks are offered, the text warns that a skip rules them out as well as the box.
  const hasAudiobooks = showAppFeature(featuresbyFeatureName["Audiobooks 3.0"], account?.countryCode);
  // The ternary passes null when there is no message, because React Native doesn't take a bare
  // string inside a `View`.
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
