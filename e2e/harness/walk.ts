import type { Page } from "playwright-core";
import type { FeatureName } from "@/types";
import type { Rule } from "../../club/rules";
import type { startClub } from "../../club/server";
import type { Member } from "../../club/state";

export type RunningClub = Awaited<ReturnType<typeof startClub>>;

export interface Month {
  /** The titles to pick from; the seed's own when absent. */
  books?: number[];
  /** The only features that are on; the seed's own when absent. */
  features?: FeatureName[];
}

export interface Walker {
  page: Page;
  /** The club's state, rules and request log, freshly reset. */
  club: RunningClub["club"];
  /** The club's address, ending in "/". */
  url: string;
  /** Opens a path of the app, "/" when none is given. */
  open: (path?: string) => Promise<void>;
  /** Follows a link in the running app, as another app would open it. */
  follow: (path: string) => Promise<void>;
  /** Resets the club, with June 10, 2025 as its date. */
  month: (month?: Month) => void;
  /** The club's record of a member of the seed, to read or to change; member@example.com if none is named. */
  member: (email?: string) => Member;
  /** Stores a sign-in for a member of the seed, as an earlier run of the app would have left it. */
  signIn: (email: string) => Promise<void>;
  /** Waits until the text is on the screen. */
  see: (text: string | RegExp) => Promise<void>;
  /** Waits until the text is nowhere on the screen. */
  gone: (text: string | RegExp) => Promise<void>;
  /**
   * Repeats the check until it passes: requests, events and animations may come after the text that a walk has seen.
   */
  until: (check: () => unknown) => Promise<void>;
  /** Waits until no request is pending and no new one comes. */
  quiet: () => Promise<void>;
  /**
   * Delays the response to the next request such as "PUT box?ship" until the returned function is called. `answer`
   * replaces the response.
   */
  hold: (request: string, answer?: Pick<Rule, "status" | "text" | "json">) => () => void;
  /** Presses the control (button, link, tab ...) of this name. */
  press: (name: string | RegExp) => Promise<void>;
  /** Types into the field of this label or placeholder. */
  fill: (field: string | RegExp, text: string) => Promise<void>;
  /** Fills in the card form on the page, whichever of the two it is; with a valid card if no number is given. */
  fillCard: (number?: string) => Promise<void>;
  /** Presses these keys in order: "Tab", "Enter", "Shift+Tab" and so on. */
  keys: (...keys: string[]) => Promise<void>;
  /** Waits for the control of this name, then presses Tab until it has the focus. */
  tabTo: (name: string | RegExp) => Promise<void>;
  /** Fails when axe finds something serious on the screen. */
  checkAccess: () => Promise<void>;
  /** Enlarges all texts by this factor, from the next `open` on. */
  enlargeText: (factor: number) => Promise<void>;
  /** The app's requests in order, such as "POST account/join", without the host and "api/v1/". */
  asked: (start?: string) => string[];
  /** The requests other than GET, with their bodies: "PUT box/9001?selection&withMessages {}". */
  changes: (start?: string) => string[];
  /** The events reported so far, by name. */
  events: { eventName: string; properties: Record<string, unknown> }[];
  /** Console errors with this text are expected in this walk. Any other one fails it. */
  expectError: (text: string | RegExp) => void;
}

export interface Walk {
  name: string;
  file: string;
  go: (walker: Walker) => Promise<void>;
}

export const walks: Walk[] = [];

/** Defines an end-to-end test, which gets a browser page and a local club of its own. */
export const walk = (name: string, go: Walk["go"]) => {
  walks.push({ name, go, file: "" });
};
