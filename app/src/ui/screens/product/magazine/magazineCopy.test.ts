/*
 * Checks the wording and state of both buttons, and the introductory copy, as plain functions
 * without rendering. Small box items stand for the kinds that matter, and one table runs each
 * combination of policy and box through both buttons.
 */
import type { BoxItem, LitMagPolicyType } from "@/types";
import { addonFlags, getLitMagAddonCta, getLitMagSubIntroCta, introFlags } from "./addonCta";
import { introCopy } from "./introCopy";

/**
 * The items share one product id, so the flags are all that tells them apart.
 */
const line = (more: Partial<BoxItem>): BoxItem => ({ product: { id: 501 }, ...more });
const single = line({ isLitMag: true });
const intro = line({ isLitMag: true, isEnrollmentLitMag: true });
const subscription = line({ isLitMag: true, isSubscriptionLitMag: true });
const book = line({});

/**
 * The last two entries are the expected texts of the plain button and of the introductory one.
 */
type Row = [policy: LitMagPolicyType | undefined, items: BoxItem[] | undefined, issue: string, intro: string];

const add = "Add to box for $14.99";
/**
 * The suffix is no part of the copy; the test adds it for a button that cannot be pressed, so one
 * string covers text and state.
 */
const off = `${add} (off)`;
const offer = "Add to box for FREE and subscribe";

test.each<Row>([
  ["NonMember", undefined, add, offer],
  ["NonMember", [book, subscription], add, offer],
  ["NonMember", [single], off, `${offer} (off)`],
  ["NonMember", [intro], off, "Already picked (off)"],
  ["NonMember", [intro, single], off, `${offer} (off)`],
  [undefined, [single], add, offer],
  ["CC Fail", [single], "Update your card", offer],
  ["Member", [], "Included with subscription (off)", offer],
  ["Cancellation", [], "Included with subscription (off)", offer],
])("%p with the box %j", (policy, items, issueButton, introButton) => {
  const text = ({ copy, isActive }: { copy: string; isActive: boolean }) => copy + (isActive ? "" : " (off)");
  // The plain button gets 14.99 and the introductory one 0, which is why the table expects
  // "$14.99" in one column and "FREE" in the other.
  expect(text(getLitMagAddonCta(policy, addonFlags(items), 14.99))).toBe(issueButton);
  expect(text(getLitMagSubIntroCta(policy, introFlags(items), 0))).toBe(introButton);
});

test("a price that the club leaves out is no part of the button", () => {
  expect(getLitMagAddonCta("NonMember", addonFlags([]), undefined).copy).toBe("Add to box");
  expect(getLitMagSubIntroCta("NonMember", introFlags([]), undefined).copy).toBe(offer);
  expect(getLitMagSubIntroCta("NonMember", introFlags([]), 4.99).copy).toBe(
    "Add to box for $4.99 and subscribe",
  );
});

test.each([
  [0, "FREE then $9.99 per issue", "Get this month’s issue for FREE when you subscribe."],
  [4.99, "$9.99 per issue", "Your annual subscription of QUILLET begins  July for $59.99 plus tax."],
  [undefined, "$9.99 per issue", "Your annual subscription of QUILLET begins  July for $59.99 plus tax."],
])("an introductory price of %p", (introPrice, priceLine, firstLine) => {
  // 59.99 / 6 is about 9.998, and the expected "$9.99" shows that the price per issue is cut down,
  // not rounded to 10.00.
  const plan = { id: 31, price: 59.99, issues: 6, introPrice };
  // The date starts with a space, and the expected sentence has two spaces after "begins": the
  // club's text goes in untouched.
  const copy = introCopy(plan, { label: "July", renewalDate: " July" });
  expect([copy.priceLine, copy.disclaimer[0]]).toEqual([priceLine, firstLine]);
});
