/*
 * Offers a banner to members who have reached BFF and whose birthday is missing, and opens a modal
 * in which to enter it. The account decides whether the banner is due, while local state keeps the
 * modal open. Both are drawn together, and the modal closes by its own controls or when the
 * birthday block is done.
 */
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { hasReached } from "@/services/account/tiers";
import { BirthdayBlock } from "@/ui/components/loyalty/BirthdayBlock";
import { useBannerOffset } from "@/ui/components/promo/PromoBanner";
import { DismissableBanner } from "@/ui/containers/banners/DismissableBanner";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const Banner = () => {
  const { account } = useAccount();
  const bottom = useBannerOffset();
  const [isOpen, setIsOpen] = useState(false);
  // A birthday record whose month is null counts as unknown too, not just a missing record.
  const isUnknown = !account?.birthday || account.birthday.month === null;
  const isDue = hasReached("BFF", account?.loyaltyStats?.boxes) && isUnknown;
  // An open modal outlives the reason for the banner. Once the birthday is saved `isDue` turns
  // false, and without the second check the modal would vanish before `BirthdayBlock` has called
  // `close`.
  if (!isDue && !isOpen) return null;

  // Shared by the modal's two ways of closing and by the block's `nextAction`.
  const close = () => setIsOpen(false);
  return (
    <>
      <DismissableBanner bottom={bottom} onCtaPress={() => setIsOpen(true)}>
        <Text style={look.link}>Tell us your birthday</Text> and get a free birthday gift!
      </DismissableBanner>
      <PageModal
        visible={isOpen}
        closeAction={close}
        onRequestClose={close}
        title="BFF rewards"
        bottom={0}
        left={0}
        right={0}
      >
        <KeyboardScrollView style={look.page}>
          <PageSection isCentered top={0} left={0} right={0}>
            <BirthdayBlock withContentPadding nextAction={close} />
          </PageSection>
        </KeyboardScrollView>
      </PageModal>
    </>
  );
};

/** Asks a BFF for the birthday that the club doesn't know. */
export const BirthdayBanner = () => (
  <ErrorBoundary forComponent>
    <Banner />
  </ErrorBoundary>
);

const look = StyleSheet.create({
  link: { fontSize: 14, color: ColorPalette.black, textDecorationLine: "underline" },
  page: { backgroundColor: ColorPalette.white },
});
