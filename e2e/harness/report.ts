import type { Page } from "playwright-core";
import { inTime } from "./inTime";
import type { RunningClub } from "./walk";

const LONGEST_TEXT = 1500;
const LAST_REQUESTS = 12;

/** The texts that a person would see, in their order: those in the window that nothing else covers. */
const visibleText = `(() => {
  const texts = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const { textContent, parentElement } = walker.currentNode;
    const { left, top, width, height } = parentElement.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    if (textContent.trim() && hit && (hit.contains(parentElement) || parentElement.contains(hit))) {
      texts.push(textContent.trim());
    }
  }
  return texts.join(" | ");
})()`;

/** The page's text and the last requests when a walk failed, for whoever can't see the screenshot. */
export const describeFailure = async (page: Page, { requests }: RunningClub["club"]) => {
  const text = await inTime(page.evaluate<string>(visibleText), 5000).catch(() => "nothing that can be read");
  const telling = requests.filter(
    ({ status }, index) => (status ?? 0) >= 400 || index >= requests.length - LAST_REQUESTS,
  );
  return [
    `at ${page.url()}`,
    `on the page: ${text.slice(0, LONGEST_TEXT)}`,
    ...telling.map(({ method, path, status }) => `${status ?? "..."} ${method} ${path}`),
  ].join("\n");
};
