import { useSyncExternalStore } from "react";

let isOpen = false;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether the question for the birthday is on its way or in front. Other questions wait until it has been left. */
export const birthdayQuestion = {
  isOpen: () => isOpen,
  setOpen: (next: boolean) => {
    isOpen = next;
    for (const listener of listeners) listener();
  },
};

export const useIsBirthdayQuestionOpen = () => useSyncExternalStore(subscribe, birthdayQuestion.isOpen);
