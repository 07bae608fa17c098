/*
 * Does nothing: here no focus is moved or given back.
 */
import type { Focus } from "./types";

export const focus: Focus = { toScreen: () => {}, into: () => () => {} };
