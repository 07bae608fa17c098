import { useSyncExternalStore } from "react";
import { lifecycle } from "@/platform/lifecycle";

/** The day, also after the app has slept into another one. */
export const useToday = () => useSyncExternalStore(lifecycle.subscribe, () => new Date().toDateString());
