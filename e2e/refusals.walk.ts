/*
 * Drives several forms into a rejection on a small phone and checks that the message lies wholly
 * within the screen. Each entry of `roads` goes from signing in to the refused request and returns
 * the text that is then looked for. The walk at the end takes the roads one after the other in the
 * same page, with a call of `month` before each.
 */
import assert from "node:assert/strict";
import { changeBox, prepareToJoin } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

/** Sends a form that the club rejects, and returns the message that must be in view. */
const roads: Record<string, (walker: Walker) => Promise<string>> = {
  "the last step of joining": async (walker) => {
    const { club, signIn, open, press, see } = walker;
    prepareToJoin(walker);
    await signIn("prospect@example.com");
    await open("/how-it-works");
    await press(/^Join now/);
    await see("Review order");
    await press("Continue");
    await press("JoinAddressCta");
    await press("Review your order");
    // Set just before the last press, so that the steps until here get their normal answers.
    club.rules = [{ method: "POST", path: "/api/v1/account/join", status: 500, text: "Down" }];
    await press("Join now");
    return "Oops. Something went wrong.";
  },
  "a new card for a failed renewal": async (walker) => {
    const { club, signIn, open, press, fillCard } = walker;
    club.state.experiments = [
      { id: 159, type: "loggedin", expKey: 7, buckets: [{ low: -1, high: 65537, variant: 1 }] },
    ] as never;
    await signIn("cardfail@example.com");
    await changeBox(walker, "cardfail@example.com", "/9001?selection");
    await open("/my-box");
    await press("Check out");
    await press("Change Payment Method");
    // No rule is set on this road: the refusal hangs on this card number.
    await fillCard("4000000000000002");
    await press("I agree to the terms listed below");
    await press("Renew Now");
    return "Oops. Something went wrong.";
  },
  "a loyal member's way back": async ({ signIn, open, press, see }) => {
    await signIn("lapsedbff@example.com");
    await open("/bff1/bff2");
    await press("JoinAddressCta");
    await see("Today's total");
    await press("Rejoin");
    return "Oops! Please enter valid credit card information and try again.";
  },
  "an address with three suggestions": async (walker) => {
    const { club, signIn, open, press, fill } = walker;
    await signIn("member@example.com");
    await changeBox(walker, undefined, "/9001?selection");
    await open("/my-box");
    await press("Check out");
    await press("Edit Shipping Address");
    await fill("JoinStreet1Address", "18 Orchard St");
    const addresses = ["TROY", "ALBANY", "COHOES"].map((city) => ({
      street: "18 ORCHARD ST",
      city,
      state: "NY",
      zip: "12180-1234",
    }));
    // The first rule answers the check of the address with the three suggestions, which differ by
    // city; the second refuses to save the account afterwards.
    club.rules = [
      { method: "PUT", path: "/api/v1/address/validate", json: { addresses } },
      { method: "PUT", path: "/api/v1/account", status: 500, text: "Down" },
    ];
    await press("JoinAddressCta");
    await press("Continue");
    return "Oops, something went wrong!";
  },
};

walk("the message of a rejected form is in view on a small phone", async (walker) => {
  const { month, until, page } = walker;
  await page.setViewportSize({ width: 360, height: 500 });
  for (const [road, refuse] of Object.entries(roads)) {
    month();
    // The road runs while this line is evaluated, so the search for the alert starts after the
    // form has been sent.
    const refusal = page.getByRole("alert").filter({ hasText: await refuse(walker) });
    await until(async () => {
      const box = await refusal.filter({ visible: true }).first().boundingBox();
      // A box at 460 with a height of 50 ends at 510 and fails. The road's name is in the message
      // because all roads share this walk.
      assert.ok(box && box.y >= 0 && box.y + box.height <= 500, `${road}: ${JSON.stringify(box)}`);
    });
  }
});
