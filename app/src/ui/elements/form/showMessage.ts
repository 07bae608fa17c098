import { createContext } from "react";
import type { View } from "react-native";

/** How the frame around a message brings it into view. A sheet over the page is none of that page's matter. */
export const ShowMessageContext = createContext<((message: View) => void) | undefined>(undefined);
