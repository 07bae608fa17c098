/*
 * Checks home and a book's page through the walk harness: the order of headings, pictures without
 * a text, books that arrive at different times, and the width of a tray. A walk sets up the month,
 * signs in and opens the app before it measures. What may still be changing is read inside
 * `until`, which repeats the check.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

/** The headings of the screen in front, as a screen reader lists them: "1 June books". */
const headings = ({ page }: Walker): Promise<string[]> =>
  page.evaluate(`[...document.querySelectorAll("h1, h2, h3, h4, h5, h6")]
    .filter((heading) => !heading.closest('[aria-hidden="true"], [inert]') && heading.getClientRects().length)
    .map((heading) => heading.tagName[1] + " " + heading.textContent)`);

/**
 * An empty `alt` counts as a text given on purpose; what is counted is a picture with no `alt`
 * attribute.
 */
const silentPictures = ({ page }: Walker) => page.locator("img:not([alt])").count();

walk(
  "headings tell the order of home and of a book's page, and every picture has a text or none",
  async (walker) => {
    const { month, signIn, open, see, until, press } = walker;
    month({ books: [1401, 1402] });
    await signIn("member@example.com");
    await open();
    await see("Glass Hours");
    await see("The Salt Road");
    const first = ["1 June books", "2 2 hardcover selections", "3 The Salt Road", "3 Glass Hours"];
    await until(async () => assert.deepEqual((await headings(walker)).slice(0, 4), first));
    assert.equal(await silentPictures(walker), 0);

    await press("The Salt Road");
    await see("Member ratings (10)");
    await until(async () => {
      const found = await headings(walker);
      // There must be exactly one h1, while the h2s below may stand in any order and among others.
      assert.deepEqual(
        found.filter((heading) => heading.startsWith("1")),
        ["1 The Salt Road"],
      );
      for (const section of ["Synopsis", "Preview", "The Salt books", "Member ratings (10)", "June books"]) {
        assert(found.includes(`2 ${section}`), `${section} is missing in ${found.join(", ")}`);
      }
    });
    assert.equal(await silentPictures(walker), 0);
  },
);

walk("each of the month's books shows as soon as it is there", async ({ month, signIn, open, see, page }) => {
  month({ books: [1401, 1402] });
  let letThrough = () => {};
  const isLate = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  // Set before `open`, so that the request for 1402 can't slip through before it is held back.
  await page.route(/pdp\/book\/1402/, (route) => isLate.then(() => route.continue()));
  await signIn("member@example.com");
  await open();
  await see("The Salt Road");
  assert.equal(await page.getByText("Glass Hours").count(), 0);
  letThrough();
  await see("Glass Hours");
});

walk("the tray of member favourites runs from edge to edge", async (walker) => {
  const { month, signIn, open, press, until, page } = walker;
  month();
  await signIn("friend@example.com");
  await open();
  await press("collapsible-link");
  // `ancestor` counts outwards from the text, so this is the third `div` around it.
  const tray = page.getByText("Hide member faves").locator("xpath=ancestor::div[3]");
  await until(async () => {
    const box = await tray.boundingBox();
    assert.deepEqual([box?.x, box?.width], [0, 390]);
  });
});
