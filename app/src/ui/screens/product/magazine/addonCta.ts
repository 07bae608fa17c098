/*
 * Turns the member's magazine policy, the contents of the box and a price into the text and state
 * of the two buttons on the magazine's page. The box is first reduced to two flags, by
 * `addonFlags` for the plain button and `introFlags` for the introductory one. These functions
 * hold no state, so the same input gives the same button.
 */
import type { BoxItem, LitMagPolicyType } from "@/types";

/**
 * Both makers of flags return this shape but fill `isSubIntroLitMagInBox` by different tests, so
 * each must be used with its own button.
 */
interface BoxFlags {
  isLitMagAddonInBox: boolean;
  isSubIntroLitMagInBox: boolean;
}

/** What a button reads, and whether it can be pressed. */
export interface ButtonState {
  copy: string;
  isActive: boolean;
}

type Items = BoxItem[] | undefined;

/**
 * A single issue is a magazine item that belongs to neither a subscription nor an enrollment. A
 * box that is not there counts as empty.
 */
const hasSingleIssue = (items: Items) =>
  items?.some((item) => item.isLitMag && !item.isSubscriptionLitMag && !item.isEnrollmentLitMag) ?? false;

/** The flags for `getLitMagAddonCta`. */
export const addonFlags = (items: Items): BoxFlags => ({
  isLitMagAddonInBox: hasSingleIssue(items),
  isSubIntroLitMagInBox: items?.some((item) => item.isLitMag && item.isEnrollmentLitMag) ?? false,
});

/** The flags for `getLitMagSubIntroCta`. */
export const introFlags = (items: Items): BoxFlags => ({
  isLitMagAddonInBox: hasSingleIssue(items),
  isSubIntroLitMagInBox:
    items?.some((item) => item.isEnrollmentLitMag && !item.isSubscriptionLitMag) ?? false,
});

/** The button that adds the issue. */
export const getLitMagAddonCta = (
  policyType: LitMagPolicyType | undefined,
  { isLitMagAddonInBox, isSubIntroLitMagInBox }: BoxFlags,
  price: number | null | undefined,
): ButtonState => {
  if (policyType === "CC Fail") return { copy: "Update your card", isActive: true };
  // A cancelled subscription is treated like a running one here: the issue is included and cannot
  // be added.
  if (policyType === "Member" || policyType === "Cancellation") {
    return { copy: "Included with subscription", isActive: false };
  }
  // The box matters only to a "NonMember". With an undefined policy the button stays active even
  // if the issue is in the box.
  const isInBox = policyType === "NonMember" && (isLitMagAddonInBox || isSubIntroLitMagInBox);
  // The loose comparison catches null and undefined but not 0, so only a price that is absent is
  // left out: 14.99 gives "Add to box for $14.99".
  return { copy: price == null ? "Add to box" : `Add to box for $${price}`, isActive: !isInBox };
};

/** The button that adds the issue at its introductory price, with the subscription. */
export const getLitMagSubIntroCta = (
  policyType: LitMagPolicyType | undefined,
  { isLitMagAddonInBox, isSubIntroLitMagInBox }: BoxFlags,
  introPrice: number | null | undefined,
): ButtonState => {
  const copy = `Add to box for ${introPrice ? `$${introPrice}` : "FREE"} and subscribe`;
  if (policyType !== "NonMember") return { copy, isActive: true };
  // This has to come before the enrollment test: with both a single issue and an introductory one
  // in the box, the button keeps its offer text and is merely switched off.
  if (isLitMagAddonInBox) return { copy, isActive: false };
  return isSubIntroLitMagInBox ? { copy: "Already picked", isActive: false } : { copy, isActive: true };
};
