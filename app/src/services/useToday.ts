import { useSyncExternalStore } from "react";
import { lifecycle } from "@/platform/lifecycle";

/** Today's date as text. It is updated when the app wakes on another day. */
export const useToday = () => useSyncExternalStore(lifecycle.subscribe, () => new Date().toDateString());
