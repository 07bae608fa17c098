/*
 * Walks along the bookshelf's reading challenge, from a badge to last year's prize, and through a
 * purchase in the shop. atChallenge() lays today's seed over the month before it logs in and opens
 * the bookshelf. The walks then act on the page and expect its counters, its notices and the box
 * to follow.
 */
import assert from "node:assert/strict";
import { todaysClub } from "../club/seed/today";
import { type Walker, walk } from "./harness/walk";

const atChallenge = async ({ month, club, signIn, open }: Walker, email: string) => {
  month();
  Object.assign(club.state, todaysClub);
  await signIn(email);
  await open("/bookshelf");
};

walk("a review from a badge's page counts there at once", async (walker) => {
  const { press, fill, see, gone, keys, events } = walker;
  await atChallenge(walker, "friend@example.com");
  await press(/^Hot Taker/);
  await see("2/5");
  await see("Books to rate and review (17)");
  await press("Like");
  await fill("Write your thoughts here", "I finished it on the bus, and missed my stop for the ending.");
  await press("Submit");
  await see("Your rating");
  await keys("Escape");
  await gone("Your rating");
  // The review moves one book from the waiting ones to the counted ones, 17 to 16 and 2 to 3,
  // without a reload.
  await see("3/5");
  await see("Books to rate and review (16)");
  assert.ok(events.some(({ eventName }) => eventName === "Clicked_RC_BookRating_liked_InBadge"));
});

walk("last year's prize is claimed, and waits no longer once it has shipped", async (walker) => {
  const { press, see, gone, changes, open } = walker;
  await atChallenge(walker, "reader@example.com");
  await see(/^You won last year/);
  await press("Claim your prize");
  await see("You beat the reading challenge.");
  await press("Claim prize");
  await press("Add to box");
  await see("June box preview");
  await see("Prizes");
  assert.deepEqual(changes("PUT box"), [
    'PUT box/promo/61 {"memo":"Reading Challenge Prize","productId":22280,"isRCReward":true}',
  ]);
  // Claiming only puts the prize into the box. The notice has to go once the box has shipped.
  await open("/bnb");
  await press("Make my RDVN");
  await press("Check out");
  await press("Ship My Box Button");
  await see("We’ve got your order.");
  await open("/bookshelf");
  await see("Victory is nigh.");
  await gone(/^You won last year/);
});

walk("a thing of the shop goes into the box in the size that was picked", async (walker) => {
  const { month, signIn, open, press, see, gone, changes, page } = walker;
  month();
  await signIn("member@example.com");
  await open("/merchery");
  await see("Makeover in progress.");
  await open("/swag/3001");
  await see("$48");
  await gone("Add to box");
  await press("Select size");
  // An ordinary click would wait for a disabled button to become enabled. The bare event gets
  // through at once, and must not choose the size: the list stays open.
  await page.getByRole("button", { name: "XS, Sold out" }).dispatchEvent("click");
  await see("Pick a size");
  // Without exact, "M" would match any name that contains the letter.
  await page.getByRole("button", { name: "M", exact: true }).dblclick();
  await gone("Pick a size");
  await press("Size chart");
  await see("3XL");
  await page.goBack();
  await press("Add to box");
  await see("June box preview");
  await see("The goods (1/3)");
  // The chosen size has its own number, 3103, while the page is 3001. It must have survived the
  // way to the size chart and back.
  assert.equal(changes("PUT box/3103?add").length, 1);
});
