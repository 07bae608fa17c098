import type { ReactNode } from "react";

export const NotificationsProvider = ({ children }: { children?: ReactNode }) => children;
