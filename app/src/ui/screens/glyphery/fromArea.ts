import { type ComponentType, lazy } from "react";

/**
 * A component that lies in another area's folder, from that area's file:
 * `fromArea(async () => (await import("@/ui/screens/box/area")).ProductWithDescription)`.
 */
export const fromArea = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));
