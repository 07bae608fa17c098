/*
 * Holds the wording of the rejoin pages and picks it by link and by whether the club has tiers.
 * `signInText` speaks to a visitor, the two entry tables fill the hero once there is an account,
 * and the remaining functions greet the member afterwards. Two kinds of keys are in use: links
 * such as "friend" and "bff1", and tier names such as "Friend" and "BFF". They differ in case and
 * can't replace each other.
 */
import { greet } from "@/services/account/greet";

interface Hero {
  /**
   * A path below the static asset host, without a leading slash. An ending of "svg" makes the hero
   * draw it as a vector image.
   */
  image: string;
  hed: string;
  dek?: string;
}

const stillBff = { image: "Relationship/Icons/Badge/BFF_Icon.svg", hed: "You’re still our BFF." };

/** The heading for each link that a member may have come through. */
export const _TIER_ENTRY_DATA: Record<string, Hero | undefined> = {
  friend: { image: "Relationship/Icons/Badge/Friend_Icon.svg", hed: "Let’s stay Friends." },
  bff1: stillBff,
  bff2: stillBff,
};

const badge = "loyalty/logos/bff_badge.png";
const comeBack = "Come back for your free birthday credit, our BFF customer service line, and more!";

/** The headings for these links while the club has no loyalty tiers. */
export const _ORIG_BBF_ENTRY_DATA: Record<string, Hero | undefined> = {
  bff1: {
    image: badge,
    hed: "Become a BFF in no time.",
    dek: "Rejoin today to get that much closer to BFF rewards and perks.",
  },
  bff2: { image: badge, hed: "Rejoin as a BFF.", dek: comeBack },
  bff3: { image: badge, hed: "Rejoin to get your BFF birthday credit.", dek: comeBack },
};

const reclaimBff = "Rejoin today to reclaim your BFF status and perks.";

const signInTexts: { tiers: Record<string, string | undefined>; before: Record<string, string | undefined> } =
  {
    tiers: {
      bff1: reclaimBff,
      bff2: "Rejoin today to reclaim your BFF status and get your free birthday book!",
      friend: "Rejoin today to reclaim your Friend status and perks.",
    },
    before: {
      bff2: reclaimBff,
      bff3: "Rejoin today to reclaim your BFF perks, including your free birthday book.",
    },
  };

/** What is said to a member who has yet to sign in. */
export const signInText = (originalPath = "", hasTiers: boolean) => {
  const texts = signInTexts[hasTiers ? "tiers" : "before"];
  // `originalPath` comes from the route and can be any text. Without the check for own keys, a
  // path like "constructor" would find an inherited function instead of a text. "bff3" with tiers
  // isn't in the table and gets the general sentence below.
  const text = Object.hasOwn(texts, originalPath) ? texts[originalPath] : undefined;
  return text ?? "Ready to rejoin and continue your progress towards BFF status and perks.";
};

/**
 * A tier without an entry gives undefined, and PostTierRejoin then shows its hidden title.
 */
export const _TIER_REJOIN_CONF_DATA = (firstName?: string | null): Record<string, string | undefined> => ({
  Friend: greet("Great to have you back", firstName, "!"),
  BFF: greet("Welcome back to the BFF life", firstName, "!"),
});

/** The greeting before there were tiers, by the link that the member came through. */
export const bffGreeting = (entryPoint: string | null, firstName?: string | null) => {
  // The tier headings are borrowed here by link: "bff2" and "bff3" take the BFF one, and any other
  // link, or none, takes the Friend one.
  const { Friend, BFF } = _TIER_REJOIN_CONF_DATA(firstName);
  if (entryPoint === "bff2")
    return { hed: BFF, dek: "We can't wait to shower you with BFF-exclusive perks." };
  if (entryPoint === "bff3") {
    return {
      hed: BFF,
      dek: "We can't wait to shower you with BFF-exclusive perks, including your free birthday credit next month.",
    };
  }
  return { hed: Friend, dek: "You'll be getting BFF-exclusive rewards and perks in no time." };
};
