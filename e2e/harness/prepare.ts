import assert from "node:assert/strict";
import type { Walker } from "./walk";

/** Changes a member's box, as another device would: "/9001?selection" picks a book, "?ship" ships the box. */
export const changeBox = async (
  { club, member, page, url }: Walker,
  email: string | undefined,
  ...changes: string[]
) => {
  club.state.sessions.elsewhere = member(email).account.id;
  for (const change of changes) {
    const headers = { authorization: "elsewhere" };
    const answer = await page.request.put(`${url}api/v1/box${change}`, { headers, data: {} });
    assert.ok(answer.ok(), await answer.text());
  }
};

/**
 * Presses a button that is disabled until the member agrees to the terms. The element that covers it gets the press.
 */
export const pressWithoutConsent = ({ page }: Walker, name: string) =>
  page.getByRole("button", { name }).locator("xpath=following-sibling::*").click();

/** Gives the prospect an address and a card, so that joining takes presses alone. */
export const prepareToJoin = ({ member }: Walker) => {
  const joining = member("prospect@example.com");
  joining.card = { brand: "visa", last4: "4242" };
  joining.address = { ...member().address, id: 6001 };
  joining.account.addressId = 6001;
  return joining;
};
