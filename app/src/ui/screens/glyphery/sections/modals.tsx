/*
 * Builds the "Modals" section. One demo draws nothing, one has a button that asks the reading
 * challenge provider for the rating sheet, and one depends on the tier of the account in context.
 * Only the last can show its modal without a press.
 */
import { useState } from "react";
import { Button } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import type { BookshelfReview } from "@/types";
import { LoyaltyTierConfModal } from "@/ui/components/loyalty/tierRewards/LoyaltyTierConfModal";
import { P1 } from "@/ui/elements/text";
import { demo, type Section } from "../demo";

const Empty = demo({ value: "empty", label: "Empty", bare: true, Live: () => null });

const ratedBook: BookshelfReview = {
  pdpId: 1532,
  pdpTitle: "The House That Counted",
  bookType: "book",
  shipDate: "2023-12-01T00:00:00.000Z",
  pdpAuthors: "Ilse Vandermolen",
  review: null,
  rating: "loved",
  images: [{ attributes: {}, img: "HouseThatCounted_200x300", isInStock: true }],
};

/** The app's own rating sheet opens over the catalogue. */
const ShareMiniModalGlyphery = demo({
  value: "shareMiniModal",
  label: "Share Mini Modal",
  bare: true,
  inset: 20,
  Live: () => {
    const { setActiveBook, setRateStep } = useReadingChallenge2024();
    // Sets the book along with the step, because the sheet is drawn outside this demo and learns
    // of both through the provider.
    const open = () => {
      setActiveBook(ratedBook);
      setRateStep("pdpRecommend");
    };
    return <Button title="Show Modal" onPress={open} />;
  },
});

const LoyaltyTierConfModalGlyphery = demo({
  value: "loyaltyTierConfModal",
  label: "Loyalty Tier Conf Modal",
  bare: true,
  inset: 20,
  Live: () => {
    const tier = useAccount().account?.loyaltyStats?.loyaltyTier;
    // Stands before the `return` statements because hooks must run in the same order at every
    // render. It starts as `true`, so the modal is open at once.
    const [isShown, setIsShown] = useState(true);
    if (tier === "Friend" || tier === "BFF") {
      return <LoyaltyTierConfModal showLTConf={isShown} setShowLTConf={setIsShown} />;
    }
    // Also reached without an account, since the optional chain then gives `undefined`.
    return <P1 center>Login as Friend/BFF to see your relationship status</P1>;
  },
});

export const modals: Section = {
  title: "Modals",
  demos: [Empty, ShareMiniModalGlyphery, LoyaltyTierConfModalGlyphery],
};
