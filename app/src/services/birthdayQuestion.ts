import { useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

const isOpen = createShared(false);

/** Whether the sheet that asks for the birthday is open or about to open. Other questions wait until it has closed. */
export const birthdayQuestion = {
  isOpen: isOpen.get,
  setOpen: isOpen.set,
};

export const useIsBirthdayQuestionOpen = () => useSyncExternalStore(isOpen.subscribe, isOpen.get);
