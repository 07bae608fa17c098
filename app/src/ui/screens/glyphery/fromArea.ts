import { type ComponentType, lazy } from "react";

/**
 * A component that only one other area shows, from that area's file:
 * `fromArea(async () => (await import("@/ui/screens/box/area")).ProductWithDescription)`.
 * Imported as usual it would join the first bundle, as whatever two areas share does.
 */
export const fromArea = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));
