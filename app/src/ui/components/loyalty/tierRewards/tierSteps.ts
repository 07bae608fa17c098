/*
 * Holds the texts and pictures of the welcome slides for the two tiers, and stepsFor picks the
 * list that fits a member. The slide component reads each step: buttonCTA labels the button,
 * closeNGoPath makes that button leave the modal, and specialActions replaces it. A step's place
 * in the resulting array sets its place in the walk, so the order of the entries matters, while
 * their keys serve only to leave one out.
 */
import { settings } from "@/settings";
import type { Account } from "@/types";

export interface TierStep {
  image: string;
  androidFallbackImage?: string;
  hed: string;
  dek: string;
  /**
   * Steps with specialActions go without it, since the slide draws no plain button for them.
   */
  buttonCTA?: string;
  showClose?: boolean;
  /** Shows the slide's number, such as "2 of 5". */
  paginate?: boolean;
  /** The button closes the modal and opens this screen of the account's stack. */
  closeNGoPath?: "relationshipStatus";
  /** What stands in place of the button. */
  specialActions?: "toteActions" | "birthdayActions";
}

const picture = (path: string) => settings.staticAssetHost + path;
const friendLogo = picture("Relationship/BrandRefresh/logo_friend_small.svg");
const bffLogo = picture("Relationship/BrandRefresh/logo_bff_small.svg");
const next = { buttonCTA: "Next" };
const benefit = { ...next, paginate: true };
/**
 * Without "as const" the path would widen to string, and the steps that spread this object would
 * no longer fit TierStep.
 */
const toBenefits = { buttonCTA: "See your benefits", closeNGoPath: "relationshipStatus" } as const;

/**
 * The first and last steps share a button label but act differently. Step 1 has no closeNGoPath,
 * so its button goes to the next slide, while step 6 leaves for the account screen.
 */
export const _FRIEND_TIER_STEPS: Record<string, TierStep> = {
  step1: {
    image: friendLogo,
    hed: "Now that we’re Friends, enjoy all the benefits.",
    dek: "Book-related, of course.",
    buttonCTA: "See your benefits",
    showClose: true,
  },
  step2: {
    image: picture("Box/lower_price.png"),
    hed: "Lower priced add-ons.",
    dek: "You save $5 on each one.",
    ...benefit,
  },
  step3: {
    image: picture("Box/roomier_box.png"),
    hed: "A roomier box.",
    dek: "Add up to 5 books each month.",
    ...benefit,
  },
  step4: {
    image: picture("Box/choices.png"),
    hed: "More good choices.",
    dek: "Enjoy member favorites in addition to monthly selections.",
    ...benefit,
  },
  step5: {
    image: picture("Box/vote_yrvn.png"),
    hed: "Vote for Yearvane.",
    dek: "You help decide who wins the Plumet.",
    ...benefit,
  },
  step6: {
    image: friendLogo,
    hed: "Not too shabby, right?",
    dek: "Keep it up and there’s even more in store.",
    ...toBenefits,
  },
};

export const _BFF_TIER_STEPS: Record<string, TierStep> = {
  step1: {
    image: bffLogo,
    hed: "You get extra benefits, BFF.",
    dek: "We hope you enjoy gifts, because we’ve got a few for you.",
    buttonCTA: "Get your first gift",
    showClose: true,
  },
  step2: {
    image: picture("Box/tote_bag.png"),
    hed: "An exclusive tote bag.",
    dek: "It’s equipped with a book pocket, and known to elicit compliments.",
    specialActions: "toteActions",
  },
  step3: {
    image: picture("surveyImages/BFF_birthday.png"),
    hed: "A birthday treat.",
    dek: "Tell us when, and you’ll get a free add-on during your birthday month.",
    specialActions: "birthdayActions",
  },
  step4: {
    image: picture("Box/vote_yrvn.png"),
    hed: "A Yearvane finalist.",
    dek: "During YRVN season, get the finalist of your choice for free.",
    ...next,
  },
  step5: {
    image: bffLogo,
    hed: "Plus, a private member services hotline.",
    dek: `Email us at ${settings.bffEmail} or give us a call at ${settings.bffHotline.shown}.`,
    ...toBenefits,
  },
};

/** Canada has no lower price for add-ons, and nobody is asked for a birthday that the club knows. */
export const stepsFor = ({ loyaltyStats, birthday }: Partial<Account>, canadaMode: boolean) => {
  const isBff = loyaltyStats?.loyaltyTier === "BFF";
  // The key of the one step to drop, or a falsy value that matches no key. A BFF with a known
  // month loses step3, and any month that is a number counts, even 0. Canada matters only on the
  // Friend list, where it drops step2, so the BFF's own step2, the tote, stays.
  const left = isBff ? typeof birthday?.month === "number" && "step3" : canadaMode && "step2";
  // Entries come in the order they are written. An empty array adds nothing to the flattened
  // result, so Friend in Canada gives five slides with no gap in their numbering.
  return Object.entries(isBff ? _BFF_TIER_STEPS : _FRIEND_TIER_STEPS).flatMap(([key, step]) =>
    key === left ? [] : step,
  );
};
