/** Stand-in: the walk through the benefits of a new tier. */

import { ScrollView, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { ConfettiBlock } from "@/ui/elements/shared/ConfettiBlock";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { StatusCard } from "./StatusCard";

/**
 * The parent owns the visibility. This component can only ask for a change through setShowLTConf.
 */
type LoyaltyTierConfModalProps = { showLTConf: boolean; setShowLTConf: (isShown: boolean) => void };

/**
 * The keys are exactly the tiers that get past the check in the component, so looking up
 * welcomes[tier] finds an entry whenever the modal is drawn.
 */
const welcomes = {
  Friend: { hed: "Now that we’re Friends, enjoy all the benefits.", dek: "Book-related, of course." },
  BFF: {
    hed: "You get extra benefits, BFF.",
    dek: "We hope you enjoy gifts, because we’ve got a few for you.",
  },
};

/** Greets a member who has just become a Friend or a BFF. */
export const LoyaltyTierConfModal = ({ showLTConf, setShowLTConf }: LoyaltyTierConfModalProps) => {
  const { navigate } = useAppNavigation();
  const tier = useAccount().account?.loyaltyStats?.loyaltyTier;
  // Covers an account that hasn't loaded as well as the other tiers: nothing appears then, even if
  // showLTConf is true. It also narrows the type of tier, which the lookup in welcomes needs.
  if (tier !== "Friend" && tier !== "BFF") return null;

  // Shared by the modal's own close controls, the link at the bottom and seeBenefits, so each way
  // out resets the parent's flag.
  const close = () => setShowLTConf(false);
  // Closing is part of the step, because the modal would otherwise stay open over the screen just
  // navigated to.
  const seeBenefits = () => {
    navigate("AccountStack", { screen: "relationshipStatus" });
    close();
  };
  return (
    <PageModal
      visible={showLTConf}
      title={`${tier} rewards`}
      closeAction={close}
      onRequestClose={close}
      bottom={0}
      left={0}
      right={0}
    >
      <ConfettiBlock name="loyalty" isBff={tier === "BFF"} time={1000} />
      <ScrollView contentContainerStyle={look.page}>
        <StatusCard />
        <HeaderAndSubheader size="h2" {...welcomes[tier]} />
        <Button isFullWidth onPress={seeBenefits}>
          See your benefits
        </Button>
        <Link size={16} type="center" onPress={close} custom={look.close}>
          Close
        </Link>
      </ScrollView>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { alignItems: "center", gap: 24, paddingVertical: 24, paddingHorizontal: 20 },
  close: { paddingVertical: 12 },
});
