import type { StyledText } from "@/types";

/** Copy without any words is converted into an empty list, which is truthy. */
export const hasText = (text: StyledText | undefined): boolean =>
  Array.isArray(text) ? text.length > 0 : Boolean(text);
