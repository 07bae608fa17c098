import { setTimeout as pause } from "node:timers/promises";
import type { Browser, BrowserContextOptions, Page } from "playwright-core";

export const phone: BrowserContextOptions = { viewport: { width: 390, height: 844 } };

/** A script that stores a member's sign-in in the browser, as an earlier visit would have. */
export const signedIn = (token: string, accountId: number) =>
  Object.entries({ token, accountId: String(accountId), hasLoggedInBefore: "true" })
    .map(([key, value]) => `localStorage.setItem("${key}", "${value}");`)
    .join("");

/** A slow mobile connection: 1.6 Mbit/s, and a latency of 150 ms. */
const slowLine = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };

interface Line {
  /** A script that runs before the page's own, for example to store a sign-in. */
  before?: string;
  isSlow?: boolean;
  /** Delays each API response, in the browser: a slow club would occupy the few connections that a browser opens to it. */
  answerMs?: number;
}

/**
 * Milliseconds from the navigation until each of these buttons or headings is visible, by the page's own clock. A name
 * that is listed twice must be visible twice.
 */
export const timesToShow = async (
  browser: Browser,
  url: string,
  names: string[],
  { before = "", isSlow = false, answerMs = 0 }: Line = {},
) => {
  const context = await browser.newContext(phone);
  await context.addInitScript(`${before}
    const names = ${JSON.stringify(names)};
    const times = [];
    const look = () => {
      const shown = [...document.querySelectorAll("[role=button], button, h1")]
        .filter((one) => one.checkVisibility())
        .map((one) => one.ariaLabel || one.innerText || "");
      for (const [i, name] of names.entries()) {
        const count = names.slice(0, i + 1).filter((other) => other === name).length;
        if (shown.filter((text) => text.startsWith(name)).length >= count) times[i] ??= performance.now();
      }
      if (Object.keys(times).length === names.length) window.shownAt = times;
      else requestAnimationFrame(look);
    };
    look();`);
  const page = await context.newPage();
  if (answerMs) {
    await page.route(/\/(api|svc)\//, async (route) => {
      await pause(answerMs);
      // The page may have been closed meanwhile.
      await route.continue().catch(() => {});
    });
  }
  if (isSlow) {
    const devTools = await context.newCDPSession(page);
    await devTools.send("Network.emulateNetworkConditions", slowLine);
  }
  await page.goto(url, { waitUntil: "commit" });
  const shownAt = await page.waitForFunction("window.shownAt");
  const times = (await shownAt.jsonValue()) as number[];
  await context.close();
  return times;
};

export const timeToControl = async (browser: Browser, url: string, name: string, line?: Line) =>
  (await timesToShow(browser, url, [name], line))[0] ?? 0;

/** Starts recording. The returned function returns how long each long task has blocked the page since. */
export const watchStalls = async (page: Page) => {
  await page.evaluate(`window.tasks = [];
    window.watch?.disconnect();
    window.watch = new PerformanceObserver((list) => tasks.push(...list.getEntries().map((task) => task.duration)));
    watch.observe({ type: "longtask" })`);
  return () => page.evaluate<number[]>("tasks");
};

/** How long each long task blocked the page during fast scrolling. */
export const stallsWhileScrolling = async (browser: Browser, url: string) => {
  const page = await browser.newPage(phone);
  await page.goto(url);
  await page.getByRole("button").first().waitFor();
  await page.waitForTimeout(1000);
  const stalls = await watchStalls(page);
  await page.mouse.move(195, 500);
  for (let turn = 0; turn < 100; turn++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(30);
  }
  const tasks = await stalls();
  await page.close();
  return tasks;
};
