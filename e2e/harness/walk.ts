import type { Page } from "playwright-core";
import type { FeatureName } from "@/types";
import type { Rule } from "../../club/rules";
import type { startClub } from "../../club/server";
import type { Member } from "../../club/state";

export type RunningClub = Awaited<ReturnType<typeof startClub>>;

export interface Month {
  /** The titles to pick from; the seed's own when absent. */
  books?: number[];
  /** The only switches that are on; the seed's own when absent. */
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
  /** Sets the club anew, on the tenth of June 2025. */
  month: (month?: Month) => void;
  /** All that the club keeps of a member of the seed, to read or to change; member@example.com if none is named. */
  member: (email?: string) => Member;
  /** Stores a sign-in for a member of the seed, as an earlier run of the app would have left it. */
  signIn: (email: string) => Promise<void>;
  /** Waits until the text is on the screen. */
  see: (text: string | RegExp) => Promise<void>;
  /** Waits until the text is nowhere on the screen. */
  gone: (text: string | RegExp) => Promise<void>;
  /** Waits until this check fails no more: what the app sends, reports or moves may come after what it shows. */
  until: (check: () => unknown) => Promise<void>;
  /** Waits until the club has answered everything and is asked nothing more. */
  quiet: () => Promise<void>;
  /**
   * The club keeps its next answer to "PUT box?ship" and the like, or the one given, to itself until the function that
   * this yields is called.
   */
  hold: (request: string, answer?: Pick<Rule, "status" | "text" | "json">) => () => void;
  /** Presses the control (button, link, tab ...) of this name. */
  press: (name: string | RegExp) => Promise<void>;
  /** Types into the field of this label or placeholder. */
  fill: (field: string | RegExp, text: string) => Promise<void>;
  /** Types a card into the form on the page, whichever of the two it is; one that is accepted if none is named. */
  fillCard: (number?: string) => Promise<void>;
  /** Tab, Enter, "Shift+Tab" and so on, in order. */
  keys: (...keys: string[]) => Promise<void>;
  /** Presses Tab until the control of this name has the focus, once it is there. */
  tabTo: (name: string | RegExp) => Promise<void>;
  /** Fails when axe finds something serious on the screen. */
  checkAccess: () => Promise<void>;
  /** Lays out all texts in this many times their size from the next `open` on. */
  enlargeText: (factor: number) => Promise<void>;
  /** What the club was asked: "POST account/join" and so on, in order, without the host and "api/v1/". */
  asked: (start?: string) => string[];
  /** What the club was told to change, with what was sent: "PUT box/9001?selection&withMessages {}". */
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

/** One way of a member through the app, in a browser and with a club of its own. */
export const walk = (name: string, go: Walk["go"]) => {
  walks.push({ name, go, file: "" });
};
