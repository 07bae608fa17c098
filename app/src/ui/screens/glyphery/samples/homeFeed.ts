/*
 * Holds sample records for the home feed: pills for the states of a box, a link, reactions, a poll
 * and a text prompt. Small builders fill in the fields that the records of one kind share, so the
 * tables below them show the differences. The records are plain constants made when the module
 * loads, and the help address in two of the pills is read from the settings at that moment.
 */
import { settings } from "@/settings";
import type { DHCard, DHPoll, OpenTextPromptRecord, ReactionTemplate } from "@/types";

/**
 * `as const` keeps the values as literal types, and the table of pills is keyed by them. A status
 * added here fails the type check until it has a pill as well.
 */
export const BoxStatusTypes = {
  DelayedDelivery: "delayedDelivery",
  ActiveSkip: "activeSkip",
  ProcessingNoIssues: "processingNoIssues",
  ShippedSLBO: "shippedSLBO",
  ExpectedDeliveryLaterThanEstimated: "expectedDeliveryLaterThanEstimated",
  ExpectedDeliveryDateUpdated: "expectedDeliveryDateUpdated",
  SLBOAnnounce: "SLBOAnnounce",
  ShippedInTransit: "shippedInTransit",
  ShippedOutForDelivery: "shippedOutForDelivery",
  ShippedDelivered: "shippedDelivered",
  PassiveSkip: "passiveSkip",
  ShippedUndeliverable: "shippedUndeliverable",
  SkipAudiobooks3: "skipAudiobooks3",
} as const;

/**
 * An empty text gives a root without children, yet still an array with one node. That array is
 * truthy, so whether a pill expands has to be decided from the plain heading, as `boxStatus` does.
 */
const richText = (text: string) => [{ nodeType: "ROOT", children: text ? [{ nodeType: "TEXT", text }] : [] }];

/** Only a pill with a heading opens and closes. */
const boxStatus = (hed: string, dek: string, cta: string | null = null): DHCard => ({
  id: 0,
  type: "pill",
  img: "dynamicHome/box_placeholder.png",
  action: "my-box",
  position: -1,
  hed: richText(hed),
  dek: richText(dek),
  cta,
  expandable: Boolean(hed),
});

/**
 * One object serves two states, `delayedDelivery` and `SLBOAnnounce`, so a change made to it in
 * place would show in both.
 */
const delayed = boxStatus(
  "Your box is slightly delayed.",
  "Due to the unusually high demand for your books your new estimated shipping window is May 8th - May 10th.",
);
/**
 * Shared by two pills that differ in their button: `activeSkip` has none, `skipAudiobooks3` has
 * "Unskip".
 */
const skipped = "You skipped this month — but no hard feelings.";

/** A pill for each state of a box. */
export const _BOX_STATUS_PILL_DATA: Record<(typeof BoxStatusTypes)[keyof typeof BoxStatusTypes], DHCard> = {
  delayedDelivery: delayed,
  activeSkip: boxStatus("", skipped),
  processingNoIssues: boxStatus("", "Your box will ship between May 6th and May 7th."),
  shippedSLBO: boxStatus("", "Your box will ship between May 6th and May 8th."),
  expectedDeliveryLaterThanEstimated: boxStatus(
    "Your box is running late.",
    `If you don’t receive your box within 7 business days please email ${settings.appHelpEmail}.`,
  ),
  expectedDeliveryDateUpdated: boxStatus(
    "Your box is running a little late.",
    "New estimated delivery is May 11th.",
  ),
  SLBOAnnounce: delayed,
  shippedInTransit: boxStatus("", "Your box is arriving between May 8th and May 10th."),
  shippedOutForDelivery: boxStatus("", "Your box is delivering today!"),
  shippedDelivered: boxStatus("", "Your box has been delivered. Happy reading!"),
  passiveSkip: boxStatus("", "You didn’t get a box this month — but no hard feelings."),
  shippedUndeliverable: boxStatus(
    "Uh oh! Your box wasn't delivered.",
    `This happens if your address is not correct or if the package was refused. Please check your address and email ${settings.appHelpEmail}`,
  ),
  skipAudiobooks3: boxStatus("", skipped, "Unskip"),
};

export const _CARD_LINK_DATA = { cta: "CTA Text", ctaAction: "book/2134" };

/**
 * The id doubles as the sort order, so renumbering a reaction also moves it. Without a fourth
 * argument both platforms get the same image: "heart" has `Heart.svg` twice, while "confetti" has
 * a still on Android and a GIF on iOS.
 */
const reaction = (
  reactionId: number,
  reactionName: string,
  androidImg: string,
  iOSImg = androidImg,
): ReactionTemplate => ({ reactionId, reactionName, sortOrder: reactionId, androidImg, iOSImg });

export const REACTIONS_DATA: ReactionTemplate[] = [
  reaction(1, "heart", "Heart.svg"),
  reaction(2, "confetti", "Confetti_still.svg", "Confetti.gif"),
  reaction(3, "smiley", "Smiley.svg"),
  reaction(4, "parrot", "Partyparrot_still.svg", "Partyparrot.gif"),
  reaction(5, "twoHands", "Hands.svg"),
  reaction(6, "lightbulb", "Lightbulb_still.svg", "Lightbulb.gif"),
  reaction(7, "tear", "Tear.svg"),
];

/**
 * The numbers have to agree with each other. The votes 7962 and 6311 add up to 14,273, which makes
 * 55.8 and 44.2 percent, rounded to 56 and 44. `userResponseAnswerId` must be the id of one of the
 * answers; here it picks the second one.
 */
export const POLL_DATA: DHPoll = {
  id: 101,
  pollType: "single book",
  randomOrder: true,
  question: "Would you count the steps in The House That Counted?",
  questionImageUrl: "dynamicHome/04_DH_B1_03_DH_B1_Book_Poll_HouseThatCounted.png",
  totalVotesCount: 14_273,
  userResponseAnswerId: 351,
  answers: [
    {
      id: 350,
      answer: "Every one, twice.",
      imageUrl: "",
      answerPosition: 2_202_415_752,
      voteCount: 7962,
      votePercentage: 56,
    },
    {
      id: 351,
      answer: "I’d take the lift.",
      imageUrl: "",
      answerPosition: 3_463_033_927,
      voteCount: 6311,
      votePercentage: 44,
    },
  ],
};

/**
 * The id is a whole number from 1 to 40: the product stays below 40, `floor` gives 0 to 39, and 1
 * is added. It is drawn once when the module loads, so it stays the same across renders.
 * `satisfies` checks the record against its type but keeps the narrower inferred one.
 */
export const openTextPromptCard = {
  openTextPromptId: 1 + Math.floor(Math.random() * 40),
  headline: "Write your wittiest line for the chance to be featured on a future RDVN bookmark. ",
  subHeadline: "Shoot your shot.",
  confirmationSubHeadline: "Thanks! Feel free to submit multiple responses. ",
  ctaText: "Submit response",
  imageUrl: "dynamicHome/DH_Bookmark_Asset_update.png",
  characterLimit: 30,
  responseMax: 5,
} satisfies OpenTextPromptRecord;
