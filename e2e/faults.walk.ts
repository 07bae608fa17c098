import assert from "node:assert/strict";
import { setTimeout as pause } from "node:timers/promises";
import type { Route } from "playwright-core";
import { type Walker, walk } from "./harness/walk";

const ROAD_LIMIT_MS = 120_000;

/** Faults of a single request. The next one to the same endpoint succeeds. */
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

interface Road {
  email: string;
  path: string;
  /** The controls that lead to the end, the last one first. */
  steps: string[];
  end: string;
  /** The commands that the club must get exactly once. */
  commands: string[];
  prepare: (walker: Walker, headers: { authorization: string }) => Promise<void> | void;
  /** What the club charges. */
  price: (walker: Walker, headers: { authorization: string }) => Promise<string> | string;
}

const roads: Record<string, Road> = {
  "a box ships": {
    email: "member@example.com",
    path: "/",
    steps: [
      "Ship My Box Button",
      "Add to box",
      "Check out",
      "See your box",
      "Pick a RDVN",
      "Your box",
      "Make my RDVN",
    ],
    end: "We’ve got your order.",
    commands: ["PUT box?ship"],
    // A credit for the pick, and none for the book that waits on the list.
    prepare: ({ member }) => {
      const { account } = member();
      account.credits = 1;
      account.litMagPolicy = { ...account.litMagPolicy, type: "Member" };
      member().wishlist = [1403];
    },
    price: ({ member }) => `$${Object.values(member().shippedBoxes).pop()?.total?.toFixed(2)}`,
  },
  "a member comes back with a box": {
    email: "lapsed@example.com",
    path: "/my-box",
    steps: ["Submit and continue", "RejoinButton", "I agree to the terms listed below", "Check out"],
    end: "Your box is in the works. We'll email you as soon as it ships.",
    commands: ["POST account/join", "PUT box?ship"],
    prepare: async ({ page, url }, headers) => {
      const answer = await page.request.put(`${url}api/v1/box/9001?selection`, { headers, data: {} });
      assert.ok(answer.ok(), await answer.text());
    },
    price: async ({ page, url }, headers) => {
      const quote = await page.request.get(`${url}api/v1/quote/subscription?planId=11`, { headers });
      return (await quote.json()).lines.total.price;
    },
  },
};

/** Records each total that the page shows, even briefly, until the member pays. */
const watchTotal = `
  window.lastTotal = "";
  new MutationObserver(() => {
    const found = document.evaluate('//*[text()="Total" or text()="Today\\'s total"]', document, null, 7, null);
    for (let i = 0; i < found.snapshotLength; i++) {
      const name = found.snapshotItem(i);
      let line = name;
      while (line && !line.textContent.includes("$")) line = line.parentElement;
      if (line && name.offsetWidth) window.lastTotal = line.textContent.replace(name.textContent, "");
    }
  }).observe(document, { subtree: true, childList: true, characterData: true });
`;

/** Presses whichever next step is on the page, and presses it again after a failure. */
const follow = async ({ page }: Walker, { steps, end }: Road) => {
  const isShown = (text: string) => page.getByText(text).filter({ visible: true }).first().isVisible();
  const limit = Date.now() + ROAD_LIMIT_MS;
  let patience = 40;
  while (!(await isShown(end))) {
    assert.ok(Date.now() < limit, "the member gets no further");
    await pause(50);
    // The add-on's button appears in a moment, unless the book's request has failed.
    const wantsAddOn = await isShown("Add-ons (0/2)");
    if (wantsAddOn && !(await isShown("Add to box")) && patience-- > 0) continue;
    for (const name of steps) {
      // Home has this button too, beside the one that picks the book.
      if (name === "Add to box" && !wantsAddOn) continue;
      // Goes back to the box only if the book to pick is in it already.
      if (name === "Your box" && !(await isShown("Already picked"))) continue;
      const step = page
        .getByRole("button", { name, exact: true, disabled: false })
        .or(page.getByRole("checkbox", { name, checked: false }))
        .first();
      if (!(await step.isVisible())) continue;
      await step.click({ timeout: 500 }).catch(() => {});
      break;
    }
  }
  await page.getByLabel("Loading").filter({ visible: true }).first().waitFor({ state: "hidden" });
};

for (const [name, road] of Object.entries(roads)) {
  for (const [what, fault] of Object.entries(faults)) {
    walk(`${name} once, for the price shown, though each request ${what}`, async (walker) => {
      const { page, club, member, signIn, open, expectError } = walker;
      expectError("The club is out.");
      expectError("We lost the connection.");
      await page.addInitScript(watchTotal);
      const faulty = new Set<string>();
      // First every other request fails, then all that haven't failed yet. If all failed at once, one failure could
      // hide the next. On a slow machine the member can leave pages before they have sent all their requests: then
      // further rounds meet the rest.
      for (const [round, share] of [2, 1, 1, 1].entries()) {
        if (round > 1 && faulty.size > 20) break;
        club.reset({ today: "2025-06-10" });
        await signIn(road.email);
        const headers = { authorization: `walk-${member(road.email).account.id}` };
        await road.prepare(walker, headers);
        await open(road.path);
        await page
          .getByRole("button", { name: road.steps.at(-1), exact: true })
          .first()
          .waitFor();
        club.requests = [];

        const met = new Set<string>();
        let total: unknown;
        await page.route(`${walker.url}{api,svc}/**`, async (route) => {
          const { pathname, search } = new URL(route.request().url());
          const request = `${route.request().method()} ${pathname}${search}`;
          if (request.includes(road.commands[0]!.split(" ")[1]!)) {
            total ??= await page.evaluate("window.lastTotal");
          }
          if (faulty.has(request) || met.has(request)) return route.continue();
          met.add(request);
          if (met.size % share) return route.continue();
          faulty.add(request);
          return fault(route);
        });
        await follow(walker, road);
        await page.unrouteAll({ behavior: "wait" });

        assert.equal(total, await road.price(walker, headers));
        for (const command of road.commands) {
          const carriedOut = club.requests.filter(
            ({ method, path, status }) =>
              `${method} ${path}`.replace("/api/v1/", "").startsWith(command) && status === 200,
          );
          assert.equal(carriedOut.length, 1, command);
        }
      }
      assert.ok(faulty.size > 20, `only ${faulty.size} requests had the fault`);
    });
  }
}
