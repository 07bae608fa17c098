/*
 * Lets a member switch between two ways of sharing and builds the link that one of them shows. The
 * selected way is held here and reaches both children as `isActive`. Both stay mounted, and the
 * inactive one draws nothing, so a request or timer that is under way carries on after a switch.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Account } from "@/types";
import { SegmentedControl } from "@/ui/elements/navigation/SegmentedControl";
import { CopyButton } from "./CopyButton";
import { ReferByEmail } from "./ReferByEmail";
import { type RecommendedBook, type ReferralLocation, referralLink } from "./referral";

type ReferProps = {
  account: Pick<Account, "referCode">;
  location: ReferralLocation;
  /** The invitation then also shows the member's recent box. */
  hasRecentBox?: boolean;
  recommendedBook?: RecommendedBook;
  /** The member's review of that book. */
  hasReview?: string | null;
  left?: number;
  right?: number;
  bottom?: number;
  inputToButtonPadding?: number;
};

const ways = [
  { name: "By url", value: "url" },
  { name: "By email", value: "email" },
] as const;

/** Passes the club, or a book, on to a friend: by a link or by an invitation. */
export const Refer = ({
  account,
  location,
  hasRecentBox = false,
  recommendedBook,
  hasReview,
  left = 20,
  right = 20,
  bottom = 16,
  inputToButtonPadding,
}: ReferProps) => {
  const [way, setWay] = useState<(typeof ways)[number]["value"]>("url");
  // Keeps the value of the first render, so a later change of `hasRecentBox` alters neither the
  // link nor the invitation.
  const [showBox] = useState(hasRecentBox);
  // With a book the link leads to that book's page and ignores `showBox`, while the invitation
  // gets both. A review that is null or empty counts as none.
  const link = referralLink({
    referCode: account.referCode,
    showBox,
    recommendedBook,
    hasReview: Boolean(hasReview),
  });
  return (
    <View>
      <SegmentedControl links={ways} action={setWay} left={left} right={right} bottom={bottom} />
      <CopyButton
        isActive={way === "url"}
        referralLink={link}
        recommendedBook={recommendedBook}
        location={location}
      />
      <ReferByEmail
        isActive={way === "email"}
        showBox={showBox}
        location={location}
        recommendedBook={recommendedBook}
        review={hasReview}
        inputToButtonPadding={inputToButtonPadding}
      />
    </View>
  );
};
