import type { Section } from "../demo";
import { buttons } from "./buttons";
import { inputs } from "./inputs";
import { typography } from "./typography";

/** By route: a line for each. */
export const sections: Partial<Record<string, Section>> = {
  buttons,
  inputs,
  typography,
};
