/*
 * Decides what the box preview says and offers: the message above the box, the buttons below it
 * and whether the to-be-read tray shows. The functions work on facts handed to them, keep no state
 * and do not navigate; a destination is returned as data. `canHaveRdvn` from the message and the
 * answer on rejoining with any book are inputs to the buttons, so they have to be worked out
 * first. The order of the cases carries meaning: the first matching return wins, while among
 * messages the last one set wins.
 */
import type { ParamsOf } from "@/navigation/routeParams";
import type { RouteName } from "@/navigation/routes";
import { canStillJoin } from "@/services/account/accountRules";
import { savedCard } from "@/services/account/savedCard";
import { addOnLimit } from "@/services/account/tiers";
import { isExp159On } from "@/services/features/exp159";
import type { Account, BoxItem, BoxRecord, RichText } from "@/types";

/**
 * Null and undefined match nothing, so an account without a policy or subtype falls outside each
 * list.
 */
const isOneOf = (value: string | null | undefined, ...values: string[]) =>
  value != null && values.includes(value);

/** Experiment 138 lets some lapsed members come back with any book. */
export const canRejoinWithAnyBook = (account: Account, isPickingPeriodOpen: boolean, exp138: number) =>
  (exp138 === 2 || exp138 === 3) &&
  isPickingPeriodOpen &&
  account.policy?.type === "Rejoin" &&
  isOneOf(account.policy.subType, "Rejoin A", "Rejoin C", "Rejoin F", "Gift");

export interface PreviewMessageFacts {
  account: Account;
  box: BoxRecord;
  isPickingPeriodOpen: boolean;
  exp159: number;
  nextMonth: string;
  /** From the route's parameters. */
  modalType?: string;
  modalMessage?: RichText;
}

/** The message above the box, and whether the member can still take the month's book. */
export const previewMessage = (facts: PreviewMessageFacts) => {
  const { account, box, isPickingPeriodOpen, exp159, nextMonth } = facts;
  const { cycleActions, policy } = account;
  const isError = facts.modalType === "error";
  // Starts as the route's message. Each call of `say` replaces type and text together, so the two
  // cannot come from different messages.
  let message: { modalType?: string; modalMessage?: RichText } = {
    modalType: facts.modalType,
    modalMessage: facts.modalMessage,
  };
  let isDone = false;
  const say = (modalType: string, modalMessage: RichText) => {
    message = { modalType, modalMessage };
  };

  // With both flags set, the shipment's text replaces that of the skip. An answer that is neither,
  // such as an audiobook instead of a box, sets no text and leaves `isDone` false, so the month's
  // book can still be taken.
  if (cycleActions?.hasCycleResponse && !isError) {
    if (cycleActions.cycleResponseIsSkip) say("general", "You skipped this month.");
    if (cycleActions.cycleResponseIsShipment) say("general", "You’ve shipped your box.");
    isDone = Boolean(cycleActions.cycleResponseIsSkip || cycleActions.cycleResponseIsShipment);
  }
  // A rejection rules the book out even in an open month. A closed month rules it out too, except
  // for accounts that can still join.
  const canHaveRdvn = !isDone && !isError && (isPickingPeriodOpen || canStillJoin(account));

  // Other messages must not replace that of a rejection.
  if (!isError) {
    // Only a missing `cycleActions` counts here; an empty object suppresses the pre-order text.
    if (!cycleActions && box.parsedHardcoverPreorderMessage) {
      say("pre-order", box.parsedHardcoverPreorderMessage);
    }
    // Checked last, so for a card failure it replaces a skip, shipment or pre-order message set
    // above.
    if (!isPickingPeriodOpen && policy?.subType === "CC Fail" && isExp159On(exp159)) {
      say("general", `You’ll be able to ship your ${nextMonth} box once you’ve picked a RDVN on the first.`);
    }
  }
  return { ...message, canHaveRdvn };
};

interface TrayFacts {
  account: Account;
  isPickingPeriodOpen: boolean;
  exp159: number;
  canRejoinWithAnyBook: boolean;
  selection?: BoxItem;
  addons: BoxItem[];
}

/** Whether the box may still take books of the to-be-read list. */
export const showsWishlistTray = (facts: TrayFacts) => {
  const { account, isPickingPeriodOpen, exp159, selection, addons } = facts;
  const { type, subType } = account.policy ?? {};
  const hasRoom = addons.length < addOnLimit(account.loyaltyTier);
  // Lets these lapsed members fill the box up to their tier's limit as long as no book is picked.
  // With a pick they fall through to the rule of one add-on: a New Member with one add-on sees the
  // tray before picking and not after.
  if (facts.canRejoinWithAnyBook && !selection && hasRoom) return true;
  if (!isPickingPeriodOpen) return false;
  // Accounts held to a single add-on, for which the tray shows only while there is none. A card
  // failure belongs here unless experiment 159 is on; then the tier's limit applies.
  const takesOne =
    type === "User" ||
    isOneOf(subType, "Rejoin A", "Rejoin C", "Rejoin F", "Pause", "Gift") ||
    (subType === "CC Fail" && !isExp159On(exp159));
  return takesOne ? addons.length === 0 : hasRoom;
};

export interface Destination {
  stack: RouteName;
  screen: RouteName;
  params?: ParamsOf<"ccFailRejoin">;
}

const home: Destination = { stack: "DaRireStack", screen: "darire" };
const tierRejoin: Destination = { stack: "BFFRejoinStack", screen: "bffRejoinShipping" };
const rejoin: Destination = { stack: "RejoinStack", screen: "rejoin" };

export interface BoxActionFacts {
  account: Account;
  isPickingPeriodOpen: boolean;
  selection?: BoxItem;
  addons: BoxItem[];
  /** The member came by one of the loyalty tiers' links. */
  isLoyaltyEntry: boolean;
  /**
   * The buttons read the tier from here and not from the account, whereas the tray uses the
   * account's own tier.
   */
  loyaltyTier?: string;
  canRejoinWithAnyBook: boolean;
  canHaveRdvn: boolean;
  exp159: number;
}

export interface BoxAction {
  text: string;
  isSecondary?: boolean;
  /**
   * Callers must test for "cart" before they read a stack or screen.
   */
  goesTo: Destination | "cart";
  event?: string;
}

/**
 * A paused member whose policy type is Rejoin counts as both paused and rejoining. A card failure
 * or a grace period does not count as rejoining.
 */
const standing = ({ account, exp159 }: BoxActionFacts) => {
  const { type, subType } = account.policy ?? {};
  const isCardFailure = subType === "CC Fail";
  return {
    isMember: type === "Member",
    isUser: type === "User",
    isPaused: subType === "Pause",
    isRejoining: type === "Rejoin" && !isCardFailure && subType !== "Grace Period",
    isCardFailure,
    isGiftWithoutCard:
      type === "Member" &&
      subType === "Gift" &&
      Boolean(account.renewalPlan) &&
      !savedCard(account.paymentMethod),
    isExp159: isExp159On(exp159),
  };
};

/** Where the one button for picking, rejoining or paying leads. */
export const setGoToLocation = (facts: BoxActionFacts): Destination => {
  const { isCardFailure, isRejoining, isGiftWithoutCard } = standing(facts);
  // Comes before the rejoin cases: a member who may return with any book and already has add-ons
  // goes on to pick a book first. A card failure in turn goes before a tier's link.
  if (facts.canRejoinWithAnyBook && !facts.selection && facts.addons.length > 0) return home;
  if (isCardFailure) return { stack: "RejoinStack", screen: "ccFailRejoin", params: { showHeader: true } };
  if (facts.isLoyaltyEntry) return tierRejoin;
  if (isRejoining) return rejoin;
  return isGiftWithoutCard ? { stack: "AccountStack", screen: "giftRejoinReview" } : home;
};

/**
 * Where checking out leads once a book is picked. Only those who are neither joining, rejoining
 * nor paused reach the cart directly.
 */
const checkout = (facts: BoxActionFacts): BoxAction["goesTo"] => {
  const { isUser, isRejoining, isPaused } = standing(facts);
  if (isUser) return { stack: "JoinStack", screen: "join" };
  if (isRejoining || isPaused) {
    return facts.isLoyaltyEntry
      ? tierRejoin
      : { ...rejoin, params: { previousRouteState: "boxPreviewAction" } };
  }
  return "cart";
};

/** The buttons under the box: the first case that applies. */
export const boxActions = (facts: BoxActionFacts): BoxAction[] => {
  const { selection, addons, isPickingPeriodOpen, canHaveRdvn } = facts;
  const { isMember, isUser, isPaused, isRejoining, isCardFailure, isGiftWithoutCard, isExp159 } =
    standing(facts);

  // A prospect who has add-ons but no book passes this case and is asked to pick a RDVN further
  // down.
  if (isUser && !selection && addons.length === 0) {
    return [{ text: "Choose a book to join", goesTo: home, event: "click_choose_a_book_to_join_box" }];
  }
  // Prospects and rejoining members pass whatever the month. Anyone else needs `canHaveRdvn`, and
  // a member an open month as well. A card failure without `canHaveRdvn` stops here, before the
  // button for updating the card.
  if (!isUser && !isRejoining && !(canHaveRdvn && (isPickingPeriodOpen || !isMember))) {
    return [{ text: "See your box", goesTo: "cart", isSecondary: isExp159 && isCardFailure }];
  }
  if (isCardFailure && !isExp159) return [{ text: "Update your card", goesTo: setGoToLocation(facts) }];

  if (!selection) {
    // The pause is asked about before the rejoin because both can hold at once, and only the first
    // gives "Resume early".
    const textFor = () => {
      if (isPaused) return "Resume early";
      if (facts.canRejoinWithAnyBook && addons.length > 0) return "Pick a RDVN";
      if (isRejoining) return "Rejoin now";
      return isGiftWithoutCard ? "Add billing info" : "Pick a RDVN";
    };
    return [{ text: textFor(), goesTo: setGoToLocation(facts) }];
  }

  const isTierMember = isOneOf(facts.loyaltyTier, "BFF", "Friend");
  // With limits of 2 and 4, a plain member can add beside none or one, and a rejoining member only
  // beside none. BFF and Friend can go on up to three, whatever their standing.
  const canAddMore =
    (addons.length < addOnLimit("New Member") && !isUser && !isRejoining) ||
    (addons.length === 0 && isRejoining) ||
    (isTierMember && addons.length < addOnLimit("Friend"));
  const checkOut = { text: "Check out", goesTo: checkout(facts) };
  if (!canAddMore) return [checkOut];
  // Exactly one of the two buttons is primary. Add-ons lead while there are none; from the first
  // one on, or for a prospect, the check-out does.
  const addsFirst = addons.length === 0 && !isUser;
  return [
    {
      text: "Choose add-ons",
      goesTo: { stack: "AddonsStack", screen: "addons" },
      isSecondary: !addsFirst,
    },
    { ...checkOut, isSecondary: addsFirst },
  ];
};
