type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Lays the given fields over a value: records merge at every depth, everything else is replaced. */
export const merge = <T>(base: T, given: unknown): T => {
  if (!isRecord(base) || !isRecord(given)) return structuredClone(given) as T;
  const merged: Fields = { ...base };
  for (const [name, value] of Object.entries(given)) {
    if (name === "__proto__") continue;
    merged[name] = merge(merged[name], value);
  }
  return merged as T;
};
