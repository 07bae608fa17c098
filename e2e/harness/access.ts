import assert from "node:assert/strict";
import type { AxeResults } from "axe-core";
import type { Page } from "playwright-core";
import type { Walker } from "./walk";

const axe = "node_modules/axe-core/axe.min.js";

/** Enough for the longest screen; a control that lies further away is out of reach for a person too. */
const mostTabs = 80;

const nameOf = `(at) =>
  at.getAttribute("aria-label") || at.textContent || at.getAttribute("placeholder") || at.tagName`;

const focused = (page: Page) => page.evaluate<string>(`(${nameOf})(document.activeElement)`);

/** Waits until there is a control of this name that Tab can reach: some are disabled until the club has answered. */
const appears = (page: Page, name: string | RegExp) => {
  const fits =
    typeof name === "string" ? `(text) => text === ${JSON.stringify(name)}` : `(text) => ${name}.test(text)`;
  const controls = ":is(a, button, input, textarea, select, [tabindex]):not(:disabled, [aria-disabled=true])";
  return page.waitForFunction(
    `[...document.querySelectorAll("${controls}")].some((one) => one.checkVisibility() && (${fits})((${nameOf})(one)))`,
  );
};

export const keyboard = (page: Page): Pick<Walker, "keys" | "tabTo"> => ({
  keys: async (...keys) => {
    for (const key of keys) await page.keyboard.press(key);
  },
  tabTo: async (name) => {
    await appears(page, name);
    const passed: string[] = [];
    while (passed.length < mostTabs) {
      await page.keyboard.press("Tab");
      const at = await focused(page);
      if (typeof name === "string" ? at === name : name.test(at)) return;
      passed.push(at.slice(0, 40));
    }
    assert.fail(`Tab never reaches ${name}, only ${passed.join(" | ")}`);
  },
});

/** Skips colour contrast, and labels that differ from the visible text: the club has chosen both. */
export const checkAccess = async (page: Page) => {
  if (!(await page.evaluate(`"axe" in window`))) await page.addScriptTag({ path: axe });
  const { violations } = await page.evaluate<AxeResults>(
    `axe.run({ rules: { "color-contrast": { enabled: false }, "label-content-name-mismatch": { enabled: false } } })`,
  );
  const serious = violations.filter(({ impact }) => impact === "serious" || impact === "critical");
  const told = serious.map(({ id, nodes }) =>
    [id, ...nodes.map(({ html }) => html.slice(0, 200))].join("\n  "),
  );
  if (told.length) assert.fail([page.url(), ...told].join("\n"));
};
