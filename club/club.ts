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
  /** Null while the answer is under way. */
  status: number | null;
}

/** The club in memory: what the routes read and change, and what the controls for tests reach. */
export class Club {
  state: ClubState;
  rules: Rule[] = [];
  requests: LoggedRequest[] = [];
  /** Short-lived sign-ins to the member website, with the account of each. */
  tickets = new Map<string, number>();

  constructor(private readonly given: Partial<ClubState> = {}) {
    this.state = seed(given);
  }

  reset(given: Partial<ClubState> = {}) {
    this.state = seed({ ...this.given, ...given });
    this.rules = [];
    this.requests = [];
  }

  patch(given: Partial<ClubState>) {
    let { state } = this;
    if ("today" in given || "catalogueSize" in given) {
      // Another day has other months, and a larger club more books; its members stay as they are.
      const { today, catalogueSize, cycles, store, products, categories, homepage } = seed({
        today: state.today,
        catalogueSize: state.catalogueSize,
        ...given,
      });
      const { currentCycle } = store;
      const settings = { ...state.store, currentCycle };
      state = { ...state, today, catalogueSize, cycles, store: settings, products, categories, homepage };
    }
    this.state = lay(state, given);
  }

  get today() {
    return dayOf(this.state.today);
  }

  get currentCycle(): Cycle {
    return this.state.store.currentCycle ?? cycleOf(this.today);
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
