import type { Account, CouponType } from "@/types";

interface CouponCopy {
  title?: string;
  text?: string;
  /** The headline once the coupon pays for an add-on. */
  applied?: string;
  button: string;
  isBirthday?: boolean;
}

const copies: [CouponType, CouponCopy][] = [
  [
    "Gift Purchase",
    {
      title: "A gift for you.",
      text: "Since you gave a RDVN gift, we’re giving you a free add-on in your next box.",
      applied: "A gift for you too.",
      button: "Redeem",
    },
  ],
  [
    "Birthday",
    {
      title: "Your BFF bday gift!",
      text: "Happy birthday month! Our gift to you? A free add-on, cause we know our BFFs are kinda into books.",
      applied: "Tada!",
      button: "Redeem gift",
      isBirthday: true,
    },
  ],
  [
    "Courtesy",
    {
      title: "Exciting news!",
      text: "Member services added a free add-on to your account. Redeem it and put it to good use!",
      applied: "Score",
      button: "Redeem",
    },
  ],
];

/** These pay for something else than an add-on. */
const otherCoupons: string[] = ["Literary Magazine", "Free Audiobook"];

export const addOnCoupons = (account?: Account) =>
  (account?.coupons ?? [])
    .filter(({ type, status }) => status === "Unused" && !otherCoupons.includes(type))
    .map(({ type }) => type);

/** A kind of coupon that the app doesn't know yet still gets a button. */
export const couponCopy = (types: CouponType[], showBirthdayCoupon: boolean): CouponCopy =>
  copies.find(([type]) => types.includes(type) && (type !== "Birthday" || showBirthdayCoupon))?.[1] ?? {
    button: "Redeem",
  };
