/** Stand-in: the notices of finished downloads and purchases. */

import type { ReactNode } from "react";

export const NotificationsProvider = ({ children }: { children?: ReactNode }) => children;
