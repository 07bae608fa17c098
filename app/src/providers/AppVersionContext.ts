import { createContext } from "react";

/** The installed app's version. */
export const AppVersionContext = createContext("");
