import type { ComponentType } from "react";
import type { RoundBadgeProps } from "../RoundBadge";

/** Stand-in: the drawings of the badges. */
export const drawings = new Map<string, ComponentType<RoundBadgeProps>>();
