import type { ComponentType } from "react";
import type { PastBadgeProps } from "../RoundBadge";

/** Stand-in: the drawings of the badges. */
export const drawings = new Map<string, ComponentType<PastBadgeProps>>();
