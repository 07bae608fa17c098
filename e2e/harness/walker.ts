import assert from "node:assert/strict";
import { setTimeout as pause } from "node:timers/promises";
import { type BrowserContext, errors } from "playwright-core";
import type { FeatureName } from "@/types";
import { checkAccess, keyboard } from "./access";
import type { RunningClub, Walker } from "./walk";

/** The time limit for everything that a walk waits for. */
export const PATIENCE_MS = 30_000;

const matches = (text: string, pattern: string | RegExp) =>
  typeof pattern === "string" ? text.includes(pattern) : pattern.test(text);

const switchedOn = (feature: FeatureName) => ({
  feature,
  status: "Active" as const,
  ios: true,
  android: true,
  population: "All" as const,
});

/** Opens a page for one walk and gives it the calls that walks are written in. */
export const createWalker = async (context: BrowserContext, { club, url }: RunningClub) => {
  const pageErrors: string[] = [];
  const expected: (string | RegExp)[] = [];
  const events: Walker["events"] = [];
  const page = await context.newPage();

  page.on("pageerror", (error) => pageErrors.push(String(error.stack ?? error)));
  page.on("console", (message) => {
    // Ignores the browser's own message about a failed request: the walk checks how the app handles it.
    if (message.type() === "error" && !message.text().startsWith("Failed to load resource")) {
      pageErrors.push(message.text());
    }
  });
  await page.exposeFunction("reportEvent", (event: Walker["events"][number]) => events.push(event));
  await page.addInitScript(`addEventListener("productAnalytics", (event) => reportEvent(event.detail))`);

  const member: Walker["member"] = (email = "member@example.com") => {
    const found = Object.values(club.state.accounts).find(({ account }) => account.email === email);
    if (!found) throw new Error("No such member in the seed");
    return found;
  };
  const fill: Walker["fill"] = (field, text) =>
    page.getByLabel(field).or(page.getByPlaceholder(field)).filter({ visible: true }).first().fill(text);
  const lines = (start: string, describe: (request: (typeof club.requests)[number]) => string) =>
    club.requests
      .map(
        (request) => `${request.method} ${request.path.replace(/^\/?(api\/v1\/)?/, "")}${describe(request)}`,
      )
      .filter((line) => line.startsWith(start));

  const walker: Walker = {
    page,
    club,
    url,
    events,
    open: async (path = "/") => {
      await page.goto(new URL(path, url).href);
    },
    follow: (path) =>
      page.evaluate(`history.pushState(null, "", "${path}"); dispatchEvent(new PopStateEvent("popstate"))`),
    month: ({ books, features } = {}) => {
      club.reset({ today: "2025-06-10" });
      const shelf = club.state.categories["current-features"];
      if (books && shelf) shelf.children = books;
      if (features) club.state.appFeatures = features.map(switchedOn);
    },
    member,
    signIn: async (email) => {
      const { id } = member(email).account;
      const token = `walk-${id}`;
      club.state.sessions[token] = id;
      await page.goto(`${url}_club/requests`);
      await page.evaluate(`localStorage.setItem("token", ${JSON.stringify(token)});
        localStorage.setItem("accountId", ${JSON.stringify(String(id))});
        localStorage.setItem("hasLoggedInBefore", "true")`);
    },
    see: (text) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    gone: async (text) => {
      await page.getByText(text).filter({ visible: true }).first().waitFor({ state: "hidden" });
    },
    until: async (check) => {
      const limit = Date.now() + PATIENCE_MS;
      for (;;) {
        try {
          await check();
          return;
        } catch (error) {
          if (Date.now() > limit) throw error;
        }
        await pause(50);
      }
    },
    quiet: async () => {
      const limit = Date.now() + PATIENCE_MS;
      for (;;) {
        assert.ok(Date.now() < limit, "The club is asked without end, or never answers");
        const { length } = club.requests;
        // A response that arrives during the pause may lead to the next request only after it.
        const isAnswered = club.requests.every(({ status }) => status);
        await pause(300);
        // A busy page may send its next request later. On a page at rest Chromium sometimes never calls back without the
        // time limit.
        await page.waitForFunction(
          "new Promise((rest) => requestIdleCallback(() => rest(true), { timeout: 5000 }))",
        );
        if (isAnswered && length === club.requests.length) return;
      }
    },
    hold: (request, answer) => {
      const [method, path = ""] = request.split(" ");
      let release = () => {};
      const held = new Promise<void>((resolve) => {
        release = resolve;
      });
      club.rules.unshift({
        method,
        path: /^(api|svc)\//.test(path) ? path : `api/v1/${path}`,
        held,
        ...answer,
      });
      return release;
    },
    press: async (name) => {
      const roles = ["button", "link", "tab", "menuitem", "checkbox", "radio", "switch"] as const;
      const controls = roles.map((role) => page.getByRole(role, { name, exact: typeof name === "string" }));
      const control = controls
        .reduce((all, one) => all.or(one))
        .filter({ visible: true })
        .first()
        // A button ignores presses while its command is pending.
        .and(page.locator(':not([aria-busy="true"], [aria-disabled="true"])'));
      // Playwright waits for the element that it found first, which may be on a closing page and never become
      // clickable. So the control is looked up again every few seconds.
      // A trial click won't do for that: if it times out on a slow page, the press can still arrive there.
      const limit = Date.now() + PATIENCE_MS;
      const canPress = () =>
        control.hover({ timeout: 3000 }).then(
          () => true,
          (error) => {
            if (!(error instanceof errors.TimeoutError) || Date.now() > limit) throw error;
            return false;
          },
        );
      while (!(await canPress())) {}
      await control.click();
    },
    fill,
    fillCard: async (number = "4242424242424242") => {
      await fill(/^(credit )?card number$/i, number);
      await fill("Expiration date", "04/45");
      await fill(/^CV[VC]$/, "123");
      await fill("Zip code", "12180");
    },
    ...keyboard(page),
    checkAccess: () => checkAccess(page),
    enlargeText: async (factor) => {
      await page.addInitScript(`window.textFactor = ${factor}`);
      await page.addInitScript({ path: "e2e/inPage/enlargeText.js" });
    },
    asked: (start = "") => lines(start, () => ""),
    changes: (start = "") =>
      lines(start, ({ body }) => (body === null ? "" : ` ${JSON.stringify(body)}`)).filter(
        (line) => !line.startsWith("GET"),
      ),
    expectError: (text) => void expected.push(text),
  };
  const unexpectedErrors = () => pageErrors.filter((text) => !expected.some((one) => matches(text, one)));
  return { walker, unexpectedErrors };
};
