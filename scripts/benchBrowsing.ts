/*
 * Measures the stalls while a member types in the search, opens a category and scrolls through it,
 * with a catalogue of the given size. The three parts share one page and follow each other, so
 * each starts where the last one ended. Each watch begins just before its action and is ended by
 * calling the function it returned.
 */
import type { Browser, Page } from "playwright-core";
import { todaysClub } from "../club/seed/today";
import { startClub } from "../club/server";
import { phone, signedIn, watchStalls } from "./benchTimes";

const longest = (stalls: number[]) =>
  `${stalls.length} stalls, the longest ${Math.round(Math.max(0, ...stalls))} ms`;

const openSearch = async (page: Page) => {
  await page.getByRole("link", { name: /Search and browse/ }).click();
  await page.getByRole("searchbox").waitFor();
  // Leaves the opening of the search time to finish, so that its work isn't counted as typing.
  await page.waitForTimeout(2000);
};

/** How smoothly a member types in the search and scrolls through a category of so many titles. */
export const tellBrowsing = async (browser: Browser, dist: string, titles: number) => {
  const { club, url, close } = await startClub({
    port: 0,
    dist,
    state: { ...todaysClub, catalogueSize: titles },
  });
  const books = Object.values(club.state.products).filter(({ productType }) => productType === "book");
  const { mystery } = club.state.categories;
  if (!mystery) throw new Error("The club's seed has no mysteries");
  // Puts every book into one category, to make it as long as the catalogue allows.
  mystery.children = books.map(({ pdpId }) => pdpId);
  // Takes the second account; object keys are text, while the session needs a number.
  const id = Number(Object.keys(club.state.accounts)[1]);
  club.state.sessions.bench = id;
  const context = await browser.newContext(phone);
  // Must be added before the page loads, so that the app finds the member signed in from its
  // start.
  await context.addInitScript(signedIn("bench", id));
  const page = await context.newPage();
  await page.goto(`${url}all-books`);
  await openSearch(page);

  const typing = await watchStalls(page);
  await page.keyboard.type("harbour", { delay: 60 });
  console.log(`Typing in the search: ${longest(await typing())}`);

  await page.getByRole("button", { name: "Cancel" }).click();
  await page.getByRole("button", { name: "See more" }).filter({ visible: true }).click();
  // Starts ahead of the click, so the work of building the category is included.
  const opening = await watchStalls(page);
  await page.getByRole("link", { name: "Mystery" }).filter({ visible: true }).click();
  await page.getByRole("button", { name: "Sort" }).waitFor();
  await page.getByLabel("BookGridItem-11").filter({ visible: true }).waitFor();
  console.log(`Opening a category of ${books.length} titles: ${longest(await opening())}`);

  const scrolling = await watchStalls(page);
  await page.mouse.move(195, 500);
  // Turns the wheel by 60,000 pixels in all, with pauses that add up to at least three seconds.
  for (let turn = 0; turn < 100; turn++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(30);
  }
  console.log(`Scrolling through it: ${longest(await scrolling())}`);
  await context.close();
  await close();
};
