/*
 * Orders audiobooks from their page, a card, a hardcover's sheet and the player, and checks that
 * an order that is refused, slow, lost or tapped twice never costs more than it should. begin()
 * sets up the club and logs in, and answer() then lets the member buy beyond the month's choice.
 * After the presses, a walk compares the screen with two things on the club's side: the log of
 * orders, and the credits and audiobooks that the member holds there. Walks also change that state
 * while a page is open, to make the page's knowledge outdated.
 */
import assert from "node:assert/strict";
import { todaysClub } from "../club/seed/today";
import { type Walker, walk } from "./harness/walk";

/**
 * The same address in two spellings: this one as the log of requests writes it, the next one as
 * rules and routes match it.
 */
const ORDER = "POST api/v2/rdvn/digitalAssetPurchase";
const path = "/api/v2/rdvn/digitalAssetPurchase";

/**
 * A walk may call this again with another address to go on as another member, as the one about the
 * other device does.
 */
const begin = async ({ month, club, signIn }: Walker, email = "member@example.com") => {
  month({ features: ["Audio Books", "Audiobooks 3.0", "Listen screen"] });
  club.state.experiments = todaysClub.experiments;
  await signIn(email);
};

/** The member has picked a book this month, and may buy more. */
const answer = ({ member }: Walker, email?: string) =>
  Object.assign(member(email).account.cycleActions!, {
    hasCycleResponse: true,
    cycleResponseIsShipment: true,
  });

/**
 * Takes the credits that must be left, not the number spent. Given the count from before an order,
 * it proves that the order was free.
 */
const isSpent = ({ member }: Walker, credits: number, email?: string) =>
  assert.equal(member(email).account.credits, credits);

walk("the month's audiobook: refused, ordered, celebrated, and listened to", async (walker) => {
  const { club, open, press, see, gone, changes, page, checkAccess } = walker;
  await begin(walker);
  await open("/audiobook/2145");
  await press("Make my RDVN");
  club.rules = [{ method: "POST", path, times: 1, status: 400, text: "Not now." }] as never;
  await press("Confirm purchase for 1 credit");
  await see("Not now.");
  await press("Confirm purchase for 1 credit");
  await see("June audiobook selection");
  await see("You collected 2x Hearbits!");
  await see("You’re 1 audiobook away from a free credit!");
  await checkAccess();
  await press("listenNow");
  // The pause gives a late redirect or a celebration that comes back time to show before the
  // checks below.
  await page.waitForTimeout(3000);
  await see("The Salt Road");
  assert.match(page.url(), /\/listen$/);
  await gone("Purchase complete!");
  // Compared as text, so the order of the keys matters too. The refused attempt is logged like the
  // accepted one, hence the same line twice, though only one credit may be gone.
  const order = '{"digitalAssetId":7145,"withAccount":true,"isAudioBookSelection":true}';
  assert.deepEqual(changes(ORDER), [`${ORDER} ${order}`, `${ORDER} ${order}`]);
  isSpent(walker, 2);
});

walk("an order that takes long is sent once, from the card and from the page", async (walker) => {
  const { open, press, see, quiet, hold, asked, page } = walker;
  await begin(walker);
  // Holds back the answer to the order until letAnswer() is called. Meanwhile the member leaves
  // the card for the book's page and confirms there again, which must join the open order instead
  // of sending another.
  const letAnswer = hold(ORDER);
  await open("/bnb");
  await press("Audiobooks");
  // The cards arrive one by one: until all are there, the first may be another book's.
  await quiet();
  await press("Make my RDVN");
  await press("Confirm purchase for 1 credit");
  await press("The Salt Road");
  await page.waitForURL(/audiobook\/2145/);
  await press("Make my RDVN");
  await press("Confirm purchase for 1 credit");
  letAnswer();
  await see("Purchase complete!");
  assert.equal(asked(ORDER).length, 1);
  isSpent(walker, 2);
});

walk("an order whose response gets lost is found, and not sent again", async (walker) => {
  const { open, press, see, asked, page } = walker;
  await begin(walker);
  await open("/audiobook/2145");
  await press("Make my RDVN");
  // The order reaches the club, which books it, but the page sees a broken connection. Other
  // methods pass untouched, so the page can still ask whether the order went through.
  await page.route(`**${path}`, async (route) => {
    if (route.request().method() !== "POST") return route.continue();
    await route.fetch();
    await route.abort();
  });
  await press("Confirm purchase for 1 credit");
  await see("Purchase complete!");
  await see("You’re 1 audiobook away from a free credit!");
  assert.equal(asked(ORDER).length, 1);
  isSpent(walker, 2);
});

walk("an audiobook that was bought on another device a moment ago isn't ordered again", async (walker) => {
  const { open, press, see, changes, member } = walker;
  await begin(walker);
  answer(walker);
  await open("/audiobook/2145");
  await press("Buy audiobook");
  // Added after the page has loaded and before the confirmation, so the page still believes that
  // the audiobook can be bought. 7145 is what book 2145 orders, as the first walk shows.
  member().audiobooks.push(7145);
  await press("Confirm purchase for 1 credit");
  await see("Listen now");
  assert.deepEqual(changes(ORDER), []);

  // The same again in the sheet of a hardcover, where the audiobook of book 1403 is 7147.
  const inSheet = "friend@example.com";
  await begin(walker, inSheet);
  answer(walker, inSheet);
  await open("/book/1403");
  await press("View audiobook");
  await press("Buy audiobook for 1 Credit");
  member(inSheet).audiobooks.push(7147);
  await press("Confirm purchase");
  await see("View in library");
  assert.deepEqual(changes(ORDER), []);
});

walk("a gift's last credit is asked about once, and no double tap spends it", async (walker) => {
  const { open, press, see, gone, changes, page } = walker;
  // The second tap may land on whatever the first one opened, and must not answer it.
  const pressTwice = () => page.getByRole("button", { name: "Make my RDVN" }).dblclick();
  await begin(walker, "gift@example.com");
  await open("/audiobook/2145");
  await pressTwice();
  await see("Hold up!");
  await press("No thanks");
  await gone("Hold up!");
  // The question was declined once, so this time the confirmation has to come directly.
  await pressTwice();
  await see("Confirm purchase for 1 credit");
  assert.deepEqual(changes(ORDER), []);

  await open("/bnb");
  await press("Audiobooks");
  await press("Make my RDVN");
  await press("Renew Now");
  await gone("Hold up!");
});

walk("a free audiobook is redeemed, and no second one offered", async (walker) => {
  const { open, press, see, gone, changes, member } = walker;
  const email = "friend@example.com";
  await begin(walker, email);
  answer(walker, email);
  // Read before the redemption, which must leave the number as it is.
  const { credits } = member(email).account;
  await open("/audiobook/2157");
  await press("Redeem free audiobook");
  await press("Confirm redemption");
  await see("Enjoy your free audiobook!");
  // The search also finds a plain order, whose path is the beginning of this one. A purchase sent
  // beside the redemption would show up as a second entry.
  assert.deepEqual(changes(ORDER), [`${ORDER}/redeem {"digitalAssetId":7157}`]);
  isSpent(walker, credits!, email);
  await press("Close");
  await see("Your audiobooks");
  await open("/audiobook/2165");
  await see("Buy audiobook");
  await gone("Redeem free audiobook");
});

walk(
  "the player redeems the free audiobook that it previews, and small phones show why it can't",
  async (walker) => {
    const { club, open, press, see, until, page } = walker;
    const email = "friend@example.com";
    // Set before the page opens, so that the player is laid out for the small screen from the
    // start.
    await page.setViewportSize({ width: 320, height: 568 });
    await begin(walker, email);
    answer(walker, email);
    await open("/audiobook/2157");
    await press("Preview");
    await press("miniPlayer");
    await press("Redeem as free audiobook");
    club.rules = [
      { method: "POST", path: `${path}/redeem`, times: 1, status: 400, text: "Not now." },
    ] as never;
    await press("Confirm redemption");
    // The message has to lie wholly within the 568 pixels of the screen. At y 500 with a height of
    // 40 it ends at 540 and passes; at y 540 it would end at 580 and fail.
    await until(async () => {
      const { y, height } = (await page.getByText("Not now.").boundingBox())!;
      assert.ok(y > 0 && y + height < 568);
    });
    await press("Redeem as free audiobook");
    await press("Confirm redemption");
    await see("Enjoy your free audiobook!");
  },
);

walk("a hardcover's audiobook is bought in its sheet, or asked for", async (walker) => {
  const { club, open, press, see, gone, changes, member } = walker;
  const email = "friend@example.com";
  await begin(walker, email);
  answer(walker, email);
  // The member owns the audiobook of book 1404 but not that of 1403, so the first sheet leads to
  // the library and the second one sells.
  member(email).audiobooks = [7148];
  await open("/book/1404");
  await press("View audiobook");
  await see("View in library");
  await gone(/^Buy audiobook/);

  await open("/book/1403");
  await press("View audiobook");
  await press("Buy audiobook for 1 Credit");
  await press("Confirm purchase");
  await see("Purchase complete!");
  await see("You’re 4 audiobooks away from another free credit!");
  await gone("Confirm purchase");
  await press("Close");
  await gone("Purchase complete!");

  await open("/book/1402");
  await press("Request audiobook");
  // Only the first request fails. The button has to stay usable for the second, and both are
  // logged with the same body.
  club.rules = [{ method: "POST", path: `${path}/requestAudioBook`, times: 1, status: 500 }] as never;
  await press("Request audiobook format");
  await press("Request audiobook format");
  await see("It’s on our list.");
  const requests = changes(`${ORDER}/requestAudioBook`);
  assert.deepEqual(requests, Array(2).fill(`${ORDER}/requestAudioBook {"productId":1402}`));
});
