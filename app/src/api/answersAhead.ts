interface Answer {
  response: Response;
  body: unknown;
}

interface Entry {
  token: string | undefined;
  answer: Promise<Answer>;
  abort: () => void;
  /** When the response is too old to be used. It has no such time while it is pending. */
  until: number;
}

const KEPT_MS = 10_000;

const entries = new Map<string, Entry>();

/**
 * The responses to GET requests that `apiClient` sent before anything needed them, by address. Each serves one caller,
 * with the same token. Any command discards them: an account from before a charge would look unpaid, and the member
 * could be charged twice.
 */
export const answersAhead = {
  keep: (address: string, { token, answer, abort }: Omit<Entry, "until">) => {
    const entry = { token, answer, abort, until: Number.POSITIVE_INFINITY };
    entries.set(address, entry);
    answer.then(
      () => {
        entry.until = Date.now() + KEPT_MS;
      },
      () => {
        if (entries.get(address) === entry) entries.delete(address);
      },
    );
  },
  has: (address: string) => entries.has(address),
  /** Returns nothing if the caller has to send the request itself, also when the one sent ahead fails. */
  take: async (address: string, token: string | undefined): Promise<Answer | undefined> => {
    const entry = entries.get(address);
    if (!entry || entry.token !== token) return undefined;
    entries.delete(address);
    return Date.now() > entry.until ? undefined : entry.answer.catch(() => undefined);
  },
  /**
   * Aborts the requests that nobody waits for. Phones and browsers send only some at a time, and what is needed now
   * would wait behind them.
   */
  forget: () => {
    for (const { abort } of entries.values()) abort();
    entries.clear();
  },
};
