import { Platform } from "react-native";

/** Clips what overflows. With "hidden" a browser could still scroll it into view. */
export const clipped = { overflow: Platform.select({ web: "clip" as "hidden", default: "hidden" as const }) };
