/*
 * Shows a title, a sentence and a way to the books in place of the upgrade offer. `upgradeGuard`
 * picks the reason, and the reason selects the words; layout and button are the same for every
 * one.
 */
import { StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Button } from "@/ui/elements/form/Button";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P1 } from "@/ui/elements/text";
import { PageHeader } from "@/ui/elements/text/Headers";
import { FakeHeader } from "./FakeHeader";
import type { UpgradeGuard } from "./upgradeRules";

/**
 * The `Record` type ties this table to `UpgradeGuard`: a new reason does not compile until it has
 * its words here. "upgraded" follows a purchase, or a last plan that already ran twelve cycles,
 * whereas "yearlyMember" is for those who reach twelve by other means.
 */
const copy: Record<UpgradeGuard, { hed: string; dek: string }> = {
  upgraded: { hed: "Success!", dek: "You’ve renewed to the yearly plan, you thrifty shopper, you." },
  yearlyMember: {
    hed: "Hey you!",
    dek: "You’re already renewing into our yearly plan, you thrifty shopper, you.",
  },
  rejoinMember: {
    hed: "Oh no!",
    dek: "Looks like your account has been canceled. Checkout our monthly picks and rejoin today.",
  },
  badCCMember: {
    hed: "Oops!",
    dek: "Looks like you need to update your CC to continue shipping amazing books.",
  },
  cancellingMember: { hed: "Oh no!", dek: "Looks like you’ve canceled your membership." },
  giftMember: {
    hed: "Hey you!",
    dek: "Looks like you still have gift credits. Use them to ship your next read.",
  },
};

/** Replaces the offer for members who can't upgrade, or need not. */
export const MembershipUpgradeConf = ({ type }: { type: UpgradeGuard }) => {
  // The target names stack and screen, so it can be reached from outside that stack.
  const { navigate } = useAppNavigation();
  return (
    <>
      <FakeHeader />
      <PageSection isCentered>
        <PageHeader top={0}>{copy[type].hed}</PageHeader>
        <P1 center bottom={32} custom={look.dek}>
          {copy[type].dek}
        </P1>
        <Button isFullWidth onPress={() => navigate("DaRireStack", { screen: "darire" })}>
          See the books
        </Button>
      </PageSection>
    </>
  );
};

/**
 * Keeps the sentence narrower than the page, so that it breaks into short centred lines.
 */
const look = StyleSheet.create({ dek: { maxWidth: 295 } });
