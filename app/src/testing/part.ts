/** As much of a record as a test needs. What it names must exist, so a renamed field doesn't go unseen. */
export type Part<Value> = Value extends (infer Item)[]
  ? Part<Item>[]
  : Value extends object
    ? { [Key in keyof Value]?: Part<Value[Key]> }
    : Value;
