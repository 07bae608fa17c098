import { Platform } from "react-native";

/** Cuts off what sticks out. What is merely hidden can still be scrolled into the window by a browser. */
export const clipped = { overflow: Platform.select({ web: "clip" as "hidden", default: "hidden" as const }) };
