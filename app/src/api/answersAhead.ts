interface Answer {
  response: Response;
  body: unknown;
}

interface Entry {
  token: string | undefined;
  answer: Promise<Answer>;
  /** When it gets too old to count. Nothing is too old while it is on its way. */
  until: number;
}

const KEPT_MS = 10_000;

const entries = new Map<string, Entry>();

/**
 * The answers to questions that `apiClient` has sent before anybody asked them, by address. Each serves one asker with
 * the same sign-in. None may outlast a command, which changes what the club would say: by an answer from before a charge
 * somebody would pay twice.
 */
export const answersAhead = {
  keep: (address: string, token: string | undefined, answer: Promise<Answer>) => {
    const entry = { token, answer, until: Number.POSITIVE_INFINITY };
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
  /** Yields nothing where the question has to be sent: also after it has failed on its way here. */
  take: async (address: string, token: string | undefined): Promise<Answer | undefined> => {
    const entry = entries.get(address);
    if (entry?.token !== token || !entry || Date.now() > entry.until) return undefined;
    entries.delete(address);
    return entry.answer.catch(() => undefined);
  },
  forget: () => entries.clear(),
};
