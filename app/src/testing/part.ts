/**
 * The fields of a record that a test needs. A field that the record lacks is a type error, so tests notice a renamed
 * one.
 */
export type Part<Value> = Value extends (infer Item)[]
  ? Part<Item>[]
  : Value extends object
    ? { [Key in keyof Value]?: Part<Value[Key]> }
    : Value;
