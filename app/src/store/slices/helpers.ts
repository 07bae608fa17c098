/** Replaces any empty value, such as `undefined` or "", by null. */
export const orNull = <T>(value: T): NonNullable<T> | null => value || null;

/** A copy with one field set, or the same record when the field already holds the value. */
export const withField = <State extends object, Field extends keyof State>(
  state: State,
  field: Field,
  value: State[Field],
): State => (state[field] === value ? state : { ...state, [field]: value });
