/*
 * Maps each state of the purchase screens to its message, link, button text and lock. The table is
 * mostly data: a component looks up the entry for its state, shows the message and passes
 * `navigateTo` on when the link is pressed. Where a text depends on a date, the entry has a
 * function that builds it. Since the table is a `Record` over `ScreenViewState`, a new state
 * doesn't compile until it has an entry here.
 */
import type { ReactNode } from "react";
import { openLink } from "@/navigation/openLink";
import type { ParamsOf } from "@/navigation/routeParams";
import type { NavigatorName } from "@/navigation/routes";
import type { ScreenViewState } from "@/services/audio/purchase/screenViewState";
import { formatDate } from "@/services/formatDate";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";

/**
 * The start date may be unknown, so undefined is allowed, and both builders below answer it with
 * null.
 */
type Moment = Date | string | undefined;

interface ModalEntry {
  /**
   * Entries such as `active` have none, and `PrePurchaseModal` then shows no banner and no link
   * either, since the link sits inside the banner.
   */
  message?: string;
  /** Builds the message from the start date of a month. */
  messageFunc?: (date: Moment) => ReactNode;
  /** A link after the message. */
  cta?: string;
  /**
   * The two arguments of `navigate`: the stack, then the screen in it with its params.
   */
  navigateTo?: { stack: NavigatorName; to: ParamsOf<NavigatorName> };
  /** By default "Buy audiobook". */
  buttonCTA?: string;
  /**
   * `PrePurchaseModal` doesn't read this field. It works out its own lock from the buyer, the box
   * and the release date, so a change here leaves the button in the hardcover's sheet as it is.
   */
  isLocked?: boolean;
}

/**
 * The date is read in UTC. In an American time zone, midnight UTC on 1 July is still 30 June, and
 * the message would name the wrong day.
 */
const checkBack = (date: Moment) =>
  date ? `Check back ${formatDate(date, "UTC:mmmm dS")} to purchase an audiobook.` : null;

/**
 * Returns elements and not a string because the link stands in the middle of the sentence, where a
 * `cta` can't go. The link opens through the app's own link scheme and needs no `navigateTo`.
 */
const chooseFirst = (date: Moment) =>
  date ? (
    <>
      {"First choose a "}
      <Link type="center" size={14} onPress={() => openLink(`${settings.linkScheme}user-best-new-books`)}>
        {`${formatDate(date, "UTC:mmmm")} audiobook or hardcover selection`}
      </Link>
      {" to purchase this audiobook."}
    </>
  ) : null;

/**
 * `as const` keeps the literal names of stack and screen. Widened to plain strings, they wouldn't
 * fit the type of `navigateTo`.
 */
const rejoin = { stack: "RejoinStack", to: { screen: "rejoin" } } as const;
/**
 * For a card that failed. It opens the same stack as `rejoin`, but another screen.
 */
const ccFailRejoin = { stack: "RejoinStack", to: { screen: "ccFailRejoin" } } as const;
/**
 * The params that open the add-ons detail on the category of free audiobooks.
 */
const freeAudiobooks = { groupId: "free-audiobooks", groupType: "category" } as const;

/**
 * For the states in which a selection has to come first. The entries share this one object, so
 * changing it in place would change them all.
 */
const lockedByChoice: ModalEntry = { messageFunc: chooseFirst, isLocked: true };
/**
 * Used by two states. The 3 is plain text, so a change of the limit has to be made here as well.
 */
const boughtMost =
  "You’ve already purchased the maximum number of 3 audiobooks this month! Come back next month to listen to more.";
/**
 * Spread into both entries for the free audiobook, which differ only in where the link leads: to
 * the category in the add-ons, or to the listening tab.
 */
const free = {
  message: "You received a free audiobook when you joined! See all your choices ",
  cta: "here.",
  buttonCTA: "Redeem free audiobook",
};

/** Message and button before a purchase. A message with a link ends with a space, since the link follows it. */
export const _MODAL_DATA: Record<ScreenViewState, ModalEntry> = {
  is_pre_enroll: { message: "Only subscribers can purchase audiobooks.", isLocked: true },
  is_rejoin: {
    message: "Rejoin and ship or skip your box to shop our full audiobooks selection. ",
    cta: "Rejoin now.",
    navigateTo: rejoin,
  },
  is_ccfail: {
    message: "Update your card to shop our full audiobooks selection. ",
    cta: "Update now.",
    navigateTo: ccFailRejoin,
  },
  is_pause: {
    message: "Unpause and ship or skip your box to shop our full audiobooks selection. ",
    cta: "Resume early.",
    navigateTo: rejoin,
  },
  locked_gift_need_credits: {
    message:
      "You don’t have enough credits to purchase this audiobook. Come back next month to ship or skip your box and purchase audiobooks.",
    isLocked: true,
  },
  locked_no_cycle_response: {
    message: "Hold up! You need to ship or skip your box before you can purchase an audiobook. ",
    isLocked: true,
  },
  locked_hit_purchase_max: { message: boughtMost, isLocked: true },
  pre_pub_date: {},
  pre_pub_date_is_selection: { buttonCTA: "Make my RDVN" },
  locked_need_credits: {
    message: "You don’t have enough credits to purchase this audiobook.",
    isLocked: true,
  },
  active: {},
  locked_pp_closed: { messageFunc: checkBack, isLocked: true },
  is_rejoin_is_selection: {
    message: "Rejoin to get this audiobook.",
    buttonCTA: "Make my RDVN",
    isLocked: true,
  },
  is_ccfail_is_selection: { buttonCTA: "Update your card" },
  is_ccfail_is_selection_exp159: {
    message: "Your membership failed to renew",
    buttonCTA: "Make my RDVN",
    isLocked: true,
  },
  is_pause_is_selection: {
    message: "Unpause to get this audiobook. ",
    cta: "Resume early.",
    navigateTo: rejoin,
    buttonCTA: "Make my RDVN",
    isLocked: true,
  },
  is_rejoin_add_on: lockedByChoice,
  is_ccfail_add_on: lockedByChoice,
  is_ccfail_add_on_exp159: {
    message: "Your membership failed to renew",
    buttonCTA: "Buy audiobook",
    isLocked: true,
  },
  is_pause_add_on: lockedByChoice,
  open_pp_before_action_is_selection: { buttonCTA: "Make my RDVN" },
  open_pp_before_action_add_on: lockedByChoice,
  open_pp_post_action: {},
  open_pp_locked_need_credits: {
    message: "You don’t have enough credits to purchase this audiobook. ",
    isLocked: true,
  },
  // Without a message: `BookDetails` above the button mentions the skipped month, with a link to undo the skip.
  open_pp_skipped_is_selection: { isLocked: true },
  open_pp_skipped_add_on: {
    message: "You need to buy an audiobook selection or ship your box to purchase this audiobook.",
    isLocked: true,
  },
  open_pp_locked_hit_purchase_max: { message: boughtMost, buttonCTA: "Buy audiobook", isLocked: true },
  free_audiobook_message: {
    ...free,
    navigateTo: { stack: "AddonsStack", to: { screen: "addonsDetail", params: freeAudiobooks } },
  },
  fullscreen_free_audiobook_message: {
    ...free,
    navigateTo: { stack: "MainTabNavigator", to: { screen: "listen" } },
  },
};
