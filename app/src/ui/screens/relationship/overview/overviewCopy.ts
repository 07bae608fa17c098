import { hasCanceled } from "@/services/account/accountRules";
import { greet } from "@/services/account/greet";
import { hasReached } from "@/services/account/tiers";
import type { Account } from "@/types";
import { hasCardFailed, updateCardBefore } from "../standing";

/** The facts about a member that the page of the BFFs depends on. */
export const standingOf = ({ policy, loyaltyStats }: Account) => ({
  isBffByBoxes: hasReached("BFF", loyaltyStats?.boxes),
  isMember: policy?.type === "Member",
  mayRejoin: hasCanceled(policy) || policy?.subType === "Grace Period",
  isPaused: policy?.subType === "Pause",
  isCCFail: hasCardFailed({ policy }),
});

/** The page's heading and the line under it. The first that fits the member counts. */
export const overviewCopy = (account: Account) => {
  const { isBffByBoxes, isMember, mayRejoin, isPaused, isCCFail } = standingOf(account);
  const hey = greet("Hey", account.firstName, "!");
  if (isBffByBoxes) {
    return {
      hed: "Besties, for life.",
      dek: "You’re officially our BFF, which means you get sweet perks like swag, add-ons, and our undying love.",
    };
  }
  if (isMember) {
    return {
      hed: hey,
      dek: "Fancy seeing you here again. Keep this up and we might just become BFFs (and you just might get some cool perks).",
    };
  }
  if (mayRejoin) {
    return {
      hed: "Read books. Get Rewards",
      dek: "Our BFFs get special reader rewards—come back now to start working toward your free swag and add-ons.",
    };
  }
  if (isPaused) {
    return {
      hed: hey,
      dek: "Fancy seeing you here again. Keep this up and we might just become BFFs (and you just might get some cool perks.)",
    };
  }
  if (isCCFail) {
    return {
      hed: "Read books. Get rewards.",
      dek: `Our BFFs get special reader rewards—and if you fix your account before ${updateCardBefore(account)} you can keep working toward your free swag and add-ons without having to start over.`,
    };
  }
  return {
    hed: "Read books. Get Rewards.",
    dek: "Our BFFs get special reader rewards — like free swag and add-ons — just because we appreciate you.",
  };
};
