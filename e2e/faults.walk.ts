import assert from "node:assert/strict";
import { setTimeout as pause } from "node:timers/promises";
import type { Route } from "playwright-core";
import { type Walker, walk } from "./harness/walk";

const MEMBER = 1001;
const ROAD_LIMIT_MS = 120_000;

/** What can happen to a request, once; the next one like it goes through. */
const faults: Record<string, (route: Route) => Promise<void>> = {
  "is refused": (route) =>
    route.fulfill({ status: 500, contentType: "text/plain", body: "The club is out." }),
  "loses its answer": async (route) => {
    await route.fetch();
    await route.abort("connectionreset");
  },
  "comes a second late": async (route) => {
    await pause(1000);
    await route.continue();
  },
};

/** At home in June, with a credit for the pick and none for the book that waits on the list. */
const start = async ({ club, signIn, open, see }: Walker) => {
  club.reset({ today: "2025-06-10" });
  const { litMagPolicy } = club.state.accounts[MEMBER]!.account;
  const account = { credits: 1, litMagPolicy: { ...litMagPolicy, type: "Member" } };
  club.patch({ accounts: { [MEMBER]: { account, wishlist: [1403] } } } as never);
  await signIn("member@example.com");
  await open();
  await see("Make my RDVN");
  club.requests = [];
};

/** Notes every total that the cart shows, however short. */
const watchTotal = ({ page }: Walker) =>
  page.evaluate(`
    window.lastTotal = "";
    new MutationObserver(() => {
      let line = document.evaluate('//*[text()="Total"]', document, null, 9, null).singleNodeValue;
      while (line && !line.textContent.includes("$")) line = line.parentElement;
      if (line) window.lastTotal = line.textContent.replace("Total", "");
    }).observe(document.body, { subtree: true, childList: true, characterData: true });
  `);

/** What leads on, the last step first. */
const steps = [
  "Ship My Box Button",
  "Add to box",
  "Check out",
  "See your box",
  "Pick a RDVN",
  "Make my RDVN",
];

/** The way of a member who takes whatever leads on, and presses it again after a failure. */
const shipBox = async (walker: Walker) => {
  const { page } = walker;
  await watchTotal(walker);
  const isShown = (text: string) => page.getByText(text).filter({ visible: true }).first().isVisible();
  const end = Date.now() + ROAD_LIMIT_MS;
  let patience = 40;
  while (!(await isShown("We’ve got your order."))) {
    assert.ok(Date.now() < end, "the member gets no further");
    await pause(50);
    // The book for the add-on comes in a moment, unless its page could not be read.
    const wantsAddOn = await isShown("Add-ons (0/2)");
    if (wantsAddOn && !(await isShown("Add to box")) && patience-- > 0) continue;
    for (const name of steps) {
      // Home offers it too, beside the pick.
      if (name === "Add to box" && !wantsAddOn) continue;
      const step = page.getByRole("button", { name, exact: true, disabled: false }).first();
      if (!(await step.isVisible())) continue;
      await step.click({ timeout: 500 }).catch(() => {});
      break;
    }
  }
  await page.getByLabel("Loading").filter({ visible: true }).first().waitFor({ state: "hidden" });
};

for (const [name, fault] of Object.entries(faults)) {
  walk(`a box ships once, for the price shown, though each request ${name}`, async (walker) => {
    const { page, club, expectError } = walker;
    expectError("The club is out.");
    expectError("We lost the connection.");
    const faulty = new Set<string>();
    // First every other request, so that no fault hides behind the one before, then all that are left.
    for (const share of [2, 1]) {
      await start(walker);
      const met = new Set<string>();
      await page.route(`${walker.url}{api,svc}/**`, (route) => {
        const { pathname, search } = new URL(route.request().url());
        const request = `${route.request().method()} ${pathname}${search}`;
        if (faulty.has(request) || met.has(request)) return route.continue();
        met.add(request);
        if (met.size % share) return route.continue();
        faulty.add(request);
        return fault(route);
      });
      await shipBox(walker);
      await page.unrouteAll({ behavior: "wait" });

      const shipped = Object.values(club.state.accounts[MEMBER]!.shippedBoxes).pop();
      assert.equal(await page.evaluate("window.lastTotal"), `$${shipped?.total?.toFixed(2)}`);
      const ships = club.requests.filter(({ path, status }) => path.includes("box?ship") && status === 200);
      assert.equal(ships.length, 1);
    }
    assert.ok(faulty.size > 20, `only ${faulty.size} requests had the fault`);
  });
}
