/*
 * Decides which action a product offers and describes its buttons as plain data, without rendering
 * or sending anything. The facts pass through a chain of early returns: first whether the product
 * can be sold at all, then the state of the membership, then the state of the box. Order matters,
 * because later rules rely on earlier ones having returned; after the stock check, for instance, a
 * product is known to exist. The caller turns the press names into real handlers.
 */
import { hasLeft } from "@/services/account/accountRules";
import { getBoxSections } from "@/services/catalogue/boxSections";
import { isExp159On } from "@/services/features/exp159";
import type { Account, BoxRecord, Pdp } from "@/types";
import type { ButtonSize, ButtonStyle } from "@/ui/elements/form/Button";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";

export type ProductAction =
  | "Nothing"
  | "AddDisabled"
  | "CanadaRestricted"
  | "SoldOut"
  | "AlreadyPicked"
  | "ResumeEarly"
  | "MakeSelectionAndAdd"
  | "MakeSelection"
  | "UpdateCard"
  | "Rejoin"
  | "AddToBox"
  | "SeeDetails"
  | "MakeSelectionDisabled";

/** What a press does; a button without one is disabled. */
export type ActionPress =
  "makeVnq" | "addBookToBox" | "addBesidePick" | "resume" | "updateCard" | "rejoin" | "seeDetails";

export interface ActionButton {
  text: string;
  press?: ActionPress;
  style?: (typeof ButtonStyle)[keyof typeof ButtonStyle];
  size?: (typeof ButtonSize)[keyof typeof ButtonSize];
  isFullWidth?: boolean;
  accessibilityLabel?: string;
  /** The caller's `custom` style also applies to the button. */
  takesCustom?: boolean;
}

export interface ProductDecision {
  action: ProductAction;
  buttons: ActionButton[];
}

export interface ActionFacts {
  pdp?: Pdp | null;
  account?: Account;
  box: BoxRecord | null;
  isPickingPeriodOpen: boolean;
  /** The device's country. */
  countryHeader: string;
  exp138: number;
  exp159: number;
  /** Where the view was opened from. */
  origin?: string;
  forDaRire?: boolean;
  isPdp?: boolean;
  accessibilityLabel?: string;
  routeName?: string;
  /** A modal lies over the screen. */
  isModalShown?: boolean;
}

const NOT_FOR_SALE = 663;

/**
 * The account's country wins over the device's. An account in "CA" on a US device is therefore
 * matched as Canadian.
 */
export const regionProduct = ({
  pdp,
  account,
  countryHeader,
}: Pick<ActionFacts, "pdp" | "account" | "countryHeader">) =>
  getProductByCountryAttribute(pdp?.products, account?.countryCode || countryHeader);

/** Whether this is the magazine's offer on the box screen. */
export const isMagazineInBox = ({ pdp, routeName }: Pick<ActionFacts, "pdp" | "routeName">) =>
  pdp?.productType === "litMag" && routeName === "boxPreview";

/**
 * Null and undefined match nothing, so a missing route, origin or subtype fails the test quietly.
 */
const isOneOf = (value: string | null | undefined, ...values: string[]) =>
  value != null && values.includes(value);

const nothing: ProductDecision = { action: "Nothing", buttons: [] };

/**
 * Needs an unused, unexpired coupon and a known price; otherwise the text stays plain. A price of
 * 0 still counts as known and gives " for $0".
 */
const couponSuffix = ({ pdp, account }: ActionFacts) => {
  const hasCoupon = account?.coupons?.some(
    ({ type, isExpired, status }) => type === "Literary Magazine" && !isExpired && status === "Unused",
  );
  // Goes by the account's country alone: with prices 5 and 7, an account in "CA" sees $7 and any
  // other sees $5.
  const price = account?.countryCode === "CA" ? pdp?.cadCouponPrice : pdp?.couponPrice;
  return hasCoupon && price != null ? ` for $${price}` : "";
};

const selectionAndAdd = ({ routeName, isModalShown, box }: ActionFacts): ProductDecision => {
  const isOnHome = routeName === "darire";
  // A modal over the box or the to-be-read list gives room for the larger size again.
  const size = isOneOf(routeName, "boxPreview", "tbr") && !isModalShown ? "mini" : "small";
  const buttons: ActionButton[] = [
    { text: "Make my RDVN", press: "makeVnq", style: isOnHome ? "secondary" : "primary", size },
  ];
  // The add button joins in once the box holds a pick or an add-on. On the home route it stays
  // away even then.
  if (!isOnHome && box?.items?.some(({ isSelection, isAddon }) => isSelection || isAddon)) {
    buttons.push({ text: "Add to box", press: "addBesidePick", style: "secondary", size });
  }
  return { action: "MakeSelectionAndAdd", buttons };
};

/** Which action a member is offered for a product: the first rule that applies. */
export const decideProductAction = (facts: ActionFacts): ProductDecision => {
  // The rules below run from the strongest to the weakest, so moving one changes the outcome
  // wherever two apply.
  const { pdp, account, box, isPickingPeriodOpen, countryHeader, exp138, exp159, origin, forDaRire } = facts;
  const product = regionProduct(facts);
  if (!pdp?.products || product?.productId === NOT_FOR_SALE) return nothing;

  // Small places that list books, where buttons are mini and not full width. Several rules below
  // are skipped for them.
  const isCompact = isOneOf(origin, "wishlistUpsell", "wishlistList");
  const frame = { size: isCompact ? "mini" : "small", isFullWidth: !isCompact } as const;
  const one = (action: ProductAction, button: ActionButton): ProductDecision => ({
    action,
    buttons: [button],
  });
  const wide = (action: ProductAction, text: string, press?: ActionPress) =>
    one(action, { text, press, isFullWidth: true });

  // Stands before the licence and stock rules, so a blocked book shows a disabled "Add to box"
  // whatever its stock.
  if (pdp.blockPurchase) return one("AddDisabled", { text: "Add to box", ...frame });
  // Looks at the device's country, unlike the product lookup. A Canadian account on a US device
  // passes here and is left to the stock check.
  if (countryHeader === "CA" && !product?.hasCaLicense) return { action: "CanadaRestricted", buttons: [] };
  const { type, subType } = account?.policy ?? {};
  // A missing product counts as sold out. Withheld books are sold out for everyone but the type
  // "User", who goes on to the later rules.
  if (!product?.isInStock || (pdp.tessaronSuppress && type !== "User")) {
    return one("SoldOut", { text: "Sold out", ...frame });
  }
  // Compares product ids whatever the item's role, so an add-on counts as picked too. A box
  // without items simply does not match.
  if (box?.items?.some((item) => item.product?.id === product.productId)) {
    return one("AlreadyPicked", { text: "Already picked", ...frame });
  }

  const isAnswered = Boolean(account?.cycleActions?.hasCycleResponse);
  const isCardFailure = subType === "CC Fail";
  // Grace period and card failure share the type "Rejoin" but have rules of their own, so they do
  // not count as lapsed.
  const isLapsed = type === "Rejoin" && !isOneOf(subType, "Grace Period", "CC Fail");
  const isExp159 = isExp159On(exp159);

  // Returns in both cases, so a paused member who has answered does not reach the add rule for
  // answered members.
  if (subType === "Pause" && isAnswered) {
    return facts.isPdp ? wide("ResumeEarly", "Resume early", "resume") : nothing;
  }
  // Comes before the lapsed and card-failure rules, which would otherwise claim some of the same
  // accounts.
  if (
    (exp138 === 2 || exp138 === 3) &&
    isPickingPeriodOpen &&
    hasLeft(account?.policy) &&
    isOneOf(facts.routeName, "darire", "pdp", "boxPreview", "tbr")
  ) {
    return selectionAndAdd(facts);
  }
  if (!isCompact && isPickingPeriodOpen && isLapsed && pdp.isSelection) {
    return wide("MakeSelection", "Make my RDVN", "makeVnq");
  }
  // Compact places skip this and fall through, so a card failure there can still end at "Add to
  // box".
  if (isCardFailure && !isExp159 && !isCompact) {
    return forDaRire ? nothing : wide("UpdateCard", "Update your card", "updateCard");
  }
  if (!isPickingPeriodOpen && isLapsed) return forDaRire ? nothing : wide("Rejoin", "Rejoin", "rejoin");

  const style = origin === "wishlistUpsell" ? "secondary" : "primary";
  const add = { text: "Add to box", accessibilityLabel: "Add to box", press: "addBookToBox" } as const;
  const mayAddAfterPicking = type === "Member" || subType === "Grace Period" || (isCardFailure && isExp159);
  // After an answer, or once picking has closed for those who may still add, there is no pick left
  // to offer. A card failure needs experiment 159 to belong to the second group.
  if (isAnswered || (!isPickingPeriodOpen && mayAddAfterPicking)) {
    return one("AddToBox", { ...add, style, ...frame });
  }

  const { accessibilityLabel } = facts;
  // Reached by these types when no answer is recorded. On a selection card they can look at the
  // book; elsewhere the pick button is shown disabled.
  if (isOneOf(type, "Lead", "User", "Visitor")) {
    return forDaRire
      ? one("SeeDetails", {
          text: "See details",
          press: "seeDetails",
          style: "secondary",
          isFullWidth: !isCompact,
          accessibilityLabel,
        })
      : one("MakeSelectionDisabled", { text: "Make my RDVN", isFullWidth: true, accessibilityLabel });
  }
  const pick = { text: "Make my RDVN", press: "makeVnq", accessibilityLabel } as const;
  const hasSelection = Boolean(getBoxSections(box).selection);
  // The first pick of the month. With a pick already in the box, the same card falls through to
  // the rules below.
  if (forDaRire && !hasSelection) {
    return one("MakeSelection", { ...pick, style, isFullWidth: !isCompact, takesCustom: true });
  }
  // Without an account the pick button stays even though the box holds a pick; a signed-in member
  // would get "Add to box" from here on.
  if (hasSelection && !account) return one("MakeSelection", { ...pick, isFullWidth: !isCompact });
  // A selection or an "mmls" book is offered as the pick while there is none, and as an addition
  // afterwards.
  if (!isCompact && (pdp.isSelection || origin === "mmls")) {
    return hasSelection
      ? one("AddToBox", { ...add, isFullWidth: true })
      : one("MakeSelection", { ...pick, isFullWidth: true });
  }

  // What remains is a plain add. The magazine on the box screen gets a mini secondary button, with
  // a coupon price if there is one: "Add to box for $5".
  const isInBox = isMagazineInBox(facts);
  return one("AddToBox", {
    ...add,
    text: `Add to box${isInBox ? couponSuffix(facts) : ""}`,
    style: isInBox ? "secondary" : style,
    size: isCompact || isInBox ? "mini" : "small",
    isFullWidth: !isCompact && !isInBox,
  });
};
