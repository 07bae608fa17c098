/*
 * Joins what the caller knows about a renewal with the account and promo of the app, has
 * `useAutoRenewFinePrint` word the paragraph, and sets it in small grey type.
 */
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectPromo } from "@/store/slices/promo";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { Renewal } from "./autoRenewRules";
import { useAutoRenewFinePrint } from "./useAutoRenewFinePrint";

/**
 * `account` and `promo` are left out because the block looks them up itself; the other renewal
 * facts must come from the caller.
 */
type AutoRenewFinePrintBlockProps = Omit<Renewal, "account" | "promo"> & {
  showCancelLink?: boolean;
  isCentered?: boolean;
  top?: number;
  bottom?: number;
  paddingHorizontal?: number;
};

/** The grey paragraph under a purchase that tells when, and for how much, the membership renews. */
export const AutoRenewFinePrintBlock = ({
  showCancelLink = true,
  isCentered = true,
  top = 0,
  bottom = 0,
  paddingHorizontal = 20,
  ...renewal
}: AutoRenewFinePrintBlockProps) => {
  const { account } = useAccount();
  const promo = useAppSelector(selectPromo);
  // `account` and `promo` follow the spread, so the app's values win over same-named ones in
  // `renewal`.
  const { autoRenewFinePrint } = useAutoRenewFinePrint({ ...renewal, account, promo, showCancelLink });
  return (
    <PageSection top={top} bottom={bottom} left={paddingHorizontal} right={paddingHorizontal}>
      <P3 center={isCentered} custom={{ color: ColorPalette.gray5 }}>
        {autoRenewFinePrint}
      </P3>
    </PageSection>
  );
};
