/*
 * Builds the paragraph of terms that goes with a purchase: a lead-in, links to the terms of use
 * and the privacy policy, and an acknowledgement. The wording comes from `useDisclosureFinePrint`,
 * which is given the plan, the promo and the magazine's renewal date.
 */
import { litMagApi } from "@/api/litMagApi";
import { useClubRead } from "@/services/useClubRead";
import { settings } from "@/settings";
import type { Plan } from "@/types";
import { usePromoBanners } from "@/ui/components/promo/usePromoBanners";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useDisclosureFinePrint } from "./useDisclosureFinePrint";

type DisclosureTermsAgreementBlockProps = {
  top?: number;
  bottom?: number;
  paddingHorizontal?: number;
  isCentered?: boolean;
  customPlan?: Partial<Plan>;
  isForLitMagTos?: boolean;
};

/** The terms behind the consent box of a purchase in the United States. */
export const DisclosureTermsAgreementBlock = ({
  top = 12,
  bottom = 20,
  paddingHorizontal = 20,
  isCentered = false,
  customPlan,
  isForLitMagTos = false,
}: DisclosureTermsAgreementBlockProps) => {
  const promo = usePromoBanners()?.promo;
  // Requested without an `isWanted` condition, so `isForLitMagTos` affects the wording but not
  // this read.
  const litMagRenewalDate = useClubRead("magazineRenewal", () =>
    litMagApi.getLitMagRenewalDate({ overrideIssues: false }),
  ).answer;
  const { leadInText, acknowledgement } = useDisclosureFinePrint({
    selectedPlan: customPlan,
    promo,
    isForLitMagTos,
    litMagRenewalDate,
  });

  // The name is joined to the host without a slash, so `websiteHost` has to end with one.
  const page = (name: string, text: string) => (
    <BrowserLink type="standalone" size={12} path={`${settings.websiteHost}${name}`}>
      {text}
    </BrowserLink>
  );
  // `leadInText` must read on into the links, as the period after "Privacy policy" ends its
  // sentence.
  return (
    <PageSection top={top} bottom={bottom} left={paddingHorizontal} right={paddingHorizontal}>
      <P3 center={isCentered} custom={{ color: ColorPalette.gray5 }}>
        {leadInText}
        {page("terms-of-membership", "Terms of use")} and {page("privacy-policy", "Privacy policy")}.{" "}
        {acknowledgement}
      </P3>
    </PageSection>
  );
};
