import type { ReactNode } from "react";

export const AppSettingsProvider = ({ children }: { children?: ReactNode }) => children;
