/*
 * Holds the texts for the states of a monthly box and for the referral offer, as constants typed
 * by `ClubState`. The box texts pass through `richText` once, when the module loads, while the
 * referral texts stay plain strings.
 */
import type { ClubState } from "../state";
import { richText } from "./richText";

/**
 * Both `skipped` and `listening` promise new books on the first, so a change of that day has to
 * reach both.
 */
export const boxMessages: ClubState["messages"]["box"] = {
  open: {
    hed: richText("Your box is open."),
    dek: richText("Pick your book of the month, add a few more if you like, and ship when you’re ready."),
  },
  shipped: {
    hed: richText("We’re packing your box."),
    dek: richText("Put the kettle on. Good books travel at their own pace."),
  },
  skipped: {
    hed: richText("You skipped this month."),
    dek: richText("Your credit stays right where it is. New books arrive on the first."),
  },
  listening: {
    hed: richText("You picked an audiobook."),
    dek: richText("Headphones on, and enjoy. New books arrive on the first."),
  },
};

/**
 * Several of these entries promise the same reward, a skipped renewal, and `expander` adds that
 * it's earned once the friend's first box ships. Reword them together, so that the offer stays the
 * same everywhere.
 */
export const rafContent: ClubState["rafContent"] = {
  RAF_MEMBER_PAGE: {
    referralBlock: {
      hed: "Give a book, get a month",
      dek: "When a friend joins with your link, your next skipped renewal is on us.",
    },
    freeMonthDetail: {
      hed: "Your free month is waiting",
      dek: "We’ll skip your next renewal. You keep your credits.",
    },
    expander: {
      hed: "How does it work?",
      dek: "Share your link. Once your friend’s first box ships, the month is yours.",
    },
  },
  RAF_SKIP_RENWAL_OFFER_PROMO_BANNER: { message: "You’ve earned a free month.", cta: "See your reward." },
  RAF_SKIP_RENWAL_OFFER_STATUS_MESSAGE: {
    dek: "Your next renewal is on us. Thank you for spreading the word.",
  },
  RAF_SKIP_RENWAL_OFFER_PROMO_CARD: {
    image: "/static/Relationship/raf-free-month.png",
    hed: "A month on the house",
    dek: "Bring a friend, and we’ll skip your next renewal.",
    cta: "See how it works",
  },
};
