const ANSWER_LIMIT_MS = 60_000;

/** Aborts a request after a minute. Otherwise phones would wait for ever for a response that got lost. */
export const withAnswerLimit = async <Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  limit = new AbortController(),
) => {
  const timer = setTimeout(() => limit.abort(), ANSWER_LIMIT_MS);
  try {
    return await ask(limit.signal);
  } finally {
    clearTimeout(timer);
  }
};
