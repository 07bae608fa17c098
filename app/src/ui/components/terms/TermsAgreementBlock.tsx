import { type ReactNode, useEffect, useReducer } from "react";
import { StyleSheet, View } from "react-native";
import { legalDocsApi } from "@/api/legalDocsApi";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { legalDocs } from "@/services/account/legalDocs";
import { settings } from "@/settings";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type TermsAgreementBlockProps = {
  /** The name of the button whose press means consent. */
  cta?: string;
  mustShowTerms?: boolean;
  autoRenewFinePrint?: ReactNode;
  top?: number;
  bottom?: number;
  paddingHorizontal?: number;
  isCentered?: boolean;
};

/** The line that names the documents a member agrees to by pressing the button beside it. */
export const TermsAgreementBlock = ({
  cta,
  mustShowTerms = false,
  autoRenewFinePrint = "",
  top = 20,
  bottom = 12,
  paddingHorizontal = 20,
  isCentered = true,
}: TermsAgreementBlockProps) => {
  // Each render has to read the shared list again. The React Compiler would cache the first result.
  "use no memo";
  const { account } = useAccount();
  const { canadaMode } = useRegion();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isCanadian = account?.countryCode ? account.countryCode === "CA" : canadaMode;
  const country = isCanadian ? "CA" : "US";
  const isShown = mustShowTerms || legalDocs.pending().length > 0;

  useEffect(() => legalDocs.setCountry(country));

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each display
  useEffect(() => {
    let isDisplayed = true;
    legalDocsApi.getLegalDocsStatus(country).then(
      (names) => {
        if (!isDisplayed || !Array.isArray(names)) return;
        legalDocs.setPending(names);
        // Otherwise the member would accept these documents without being asked.
        if (!isShown && names.length > 0) redraw();
      },
      () => {},
    );
    return () => {
      isDisplayed = false;
    };
  }, []);

  if (!isShown) return null;
  return (
    <View style={{ marginTop: top, marginBottom: bottom, paddingHorizontal }}>
      <P3 center={isCentered} custom={styles.text}>
        By {cta ? `pressing "${cta}"` : "continuing"}, you agree to Readvane’s{" "}
        <BrowserLink type="standalone" size={12} path={`${settings.websiteHost}terms-of-membership`}>
          Terms of use
        </BrowserLink>{" "}
        and{" "}
        <BrowserLink type="standalone" size={12} path={`${settings.websiteHost}privacy-policy`}>
          Privacy policy
        </BrowserLink>
        . {autoRenewFinePrint}
      </P3>
    </View>
  );
};

const styles = StyleSheet.create({ text: { color: ColorPalette.gray5 } });
