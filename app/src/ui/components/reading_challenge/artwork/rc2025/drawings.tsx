import type { ComponentType } from "react";
import type { FilledBadgeProps } from "../FilledBadge";

/** Stand-in: the drawings of the badges. */
export const drawings = new Map<string, ComponentType<FilledBadgeProps>>();
