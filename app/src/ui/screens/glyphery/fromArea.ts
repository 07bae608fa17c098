import { type ComponentType, lazy } from "react";

/**
 * Loads a component of another area through that area's `area.ts`:
 * `fromArea(async () => (await import("@/ui/screens/box/area")).ProductWithDescription)`.
 */
export const fromArea = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));
