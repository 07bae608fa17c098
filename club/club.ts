import type { Cycle } from "@/types";
import type { Rule } from "./rules";
import { dayOf, lay, seed } from "./seed";
import { cycleFrom, cycleOf } from "./seed/months";
import type { ClubState, Member } from "./state";

export interface LoggedRequest {
  method: string;
  path: string;
  headers: Record<string, string>;
  body: unknown;
  /** Null while the response is pending. */
  status: number | null;
}

/** The club's state in memory. The routes read and change it, and so do the endpoints for tests in `controls.ts`. */
export class Club {
  state: ClubState;
  rules: Rule[] = [];
  requests: LoggedRequest[] = [];
  /** The event log of the apps that talk to this club, in the order in which they sent it. */
  events: unknown[] = [];
  /** Short-lived sign-ins to the member website, with the account of each. */
  tickets = new Map<string, number>();

  constructor(private readonly given: Partial<ClubState> = {}) {
    this.state = seed(given);
  }

  reset(given: Partial<ClubState> = {}) {
    this.state = seed({ ...this.given, ...given });
    this.rules = [];
    this.requests = [];
    this.events = [];
    this.tickets.clear();
  }

  patch(given: Partial<ClubState>) {
    const { today, catalogueSize, store } = this.state;
    const isOtherClub = "today" in given || "catalogueSize" in given;
    if (isOtherClub || given.store?.currentCycle) {
      // A new day or size needs other months and books, but keeps the members.
      const fresh = seed({ today, catalogueSize, ...given });
      const { products, categories, homepage } = isOtherClub ? fresh : this.state;
      const { currentCycle } = fresh.store;
      Object.assign(this.state, { cycles: fresh.cycles, store: { ...store, currentCycle } });
      Object.assign(this.state, { products, categories, homepage });
    }
    this.state = lay(this.state, given);
  }

  get today() {
    return dayOf(this.state.today);
  }

  get currentCycle(): Cycle {
    return this.state.store.currentCycle ?? cycleOf(this.today);
  }

  /** Whether the club has a feature on for everybody. */
  hasOn(feature: string) {
    return this.state.appFeatures.some((one) => one.feature === feature && one.status === "Active");
  }

  cycle(id: number): Cycle {
    return this.state.cycles.find((cycle) => cycle.id === id) ?? cycleFrom(this.currentCycle, id);
  }

  memberByEmail(email: unknown): Member | undefined {
    const wanted = String(email ?? "")
      .trim()
      .toLowerCase();
    return Object.values(this.state.accounts).find(({ account }) => account.email?.toLowerCase() === wanted);
  }

  nextAccountId() {
    return Math.max(1000, ...Object.keys(this.state.accounts).map(Number)) + 1;
  }
}
