/** Stand-in: the audio settings of the device. */

import type { ReactNode } from "react";

export const AppSettingsProvider = ({ children }: { children?: ReactNode }) => children;
