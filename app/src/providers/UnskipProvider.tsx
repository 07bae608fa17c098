import type { ReactNode } from "react";

export const UnskipProvider = ({ children }: { children?: ReactNode }) => children;
