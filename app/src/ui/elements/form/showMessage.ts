import { createContext } from "react";
import type { View } from "react-native";

/**
 * Scrolls the page until a message in it is in view. Modals reset it: otherwise a message in one would scroll the page
 * behind.
 */
export const ShowMessageContext = createContext<((message: View) => void) | undefined>(undefined);
