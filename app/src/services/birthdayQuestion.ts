import { useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

const isOpen = createShared(false);

/** Whether the question for the birthday is on its way or in front. Other questions wait until it has been left. */
export const birthdayQuestion = {
  isOpen: isOpen.get,
  setOpen: isOpen.set,
};

export const useIsBirthdayQuestionOpen = () => useSyncExternalStore(isOpen.subscribe, isOpen.get);
