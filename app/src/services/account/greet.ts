/** "Hey, Ann!", or "Hey!" to somebody whose name the club does not know. */
export const greet = (words: string, firstName: string | null | undefined, end: "." | "!") =>
  firstName ? `${words}, ${firstName}${end}` : words + end;
