/*
 * Supplies the 2024 content for the shared tier congratulation. TierCongratulation calls
 * `congratulate` with a tier and gets back a picture, heading, text and buttons, chosen by the
 * member's account, the feature for that tier and the motion setting.
 */
import { Platform } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useAccount } from "@/providers/AccountProvider";
import { appEmitter } from "@/services/appEmitter";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { Button } from "@/ui/elements/form/Button";
import { PrizeActions, TierCongratulation } from "../TierCongratulation";

/**
 * Keyed by tier number. `still` and `moving` are alternatives for one picture; of `claim`,
 * `rejoin` and `wait` one is shown at a time.
 */
const copy = {
  1: {
    still: "tier_1_still_Android.png",
    moving: "Tier_1_redemption.gif",
    heading: "Book Boss,\n thy prize awaits.",
    claim:
      "Claim thy glorious reward for triumphing over the Book Boss challenge. When ye wear it, may ye ever be reminded of thy victory in this readerly realm.",
    rejoin:
      "While we commend thee on thy completed quest, only members may receive this crown. Woudst thou rejoin now (and receive the glory of said rightful prize)?",
    wait: "You hath proven victorious in thy quest. Thine prize lies in secrecy, for now...return again for its reveal.",
  },
  2: {
    still: "Tier_2_still_Android.png",
    moving: "Tier_2_redemption.gif",
    heading: "You came, you saw, you crushethed.",
    claim: "Enjoy a free prize for your accomplishments in your next box.",
    rejoin:
      "While we commend thy completed quest, only members may receive prizes. Woudst thou rejoin now (and receive the glory of said rightful prize)?",
    wait: "Thou hath emerged victorious and proven yourself among the most formidable readers. More than 30 titles hath you devoured. No challenge was too much for your purview, the Tealcrate valiantly arriving at your doorstep like the harbinger of greatness.\n\n This is no small feat, and your fierce reputation shall be honored. Thine prize lies in secrecy, for now...return again for its reveal.",
  },
};

/** Congratulates on a finished tier of 2024. */
export const CongratsModalTier = () => {
  const { account, isMember, isCourtesy, isRejoin } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  const { navigate } = useAppNavigation();
  // The sheets are told to leave only if `navigate` returns a truthy value, so a navigation that
  // doesn't go through leaves the congratulation on screen.
  const rejoin = () => {
    // Only hides the page: the member hasn't answered yet, so it shows again when they come back.
    if (navigate("RejoinStack", { screen: "rejoin" })) appEmitter.emit("leaveSheets", {});
  };
  // Android gets the still picture whatever the motion setting. The hook stands to the left of
  // `||` so that it runs on every render, as hooks must.
  const hasStill = useReducedMotion() || Platform.OS === "android";
  return (
    <TierCongratulation
      title="2024 Reading Challenge"
      congratulate={(tier) => {
        // `texts` collects what is left of the entry: `claim`, `rejoin` and `wait`.
        const { still, moving, heading, ...texts } = copy[tier];
        // The name is built from the tier, for instance "Tier 1 RC Redemption 2024", and has to
        // match the feature's name to the letter.
        const redemption = featuresbyFeatureName[`Tier ${tier} RC Redemption 2024`];
        // Claiming needs both the feature for the account's country and a membership or courtesy
        // account. The text falls through in order: a member whose tier isn't released yet, and
        // who isn't in the rejoin state, reads `wait`.
        const canClaim = showAppFeature(redemption, account?.countryCode) && (isMember || isCourtesy);
        return {
          picture: hasStill ? still : moving,
          heading,
          text: canClaim ? texts.claim : isRejoin ? texts.rejoin : texts.wait,
          actions: isRejoin ? (
            <Button isFullWidth top={32} onPress={rejoin}>
              Rejoin now
            </Button>
          ) : (
            <PrizeActions year={2024} tier={tier} />
          ),
        };
      }}
    />
  );
};
