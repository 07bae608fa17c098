import { createContext, useContext } from "react";

/**
 * Runs a step that opens another sheet. A page that is itself shown in a modal provides a function that closes this
 * modal first, since iOS can't open a second modal over it.
 */
export const LeaveModalContext = createContext((next: () => void) => next());

export const useLeaveModal = () => useContext(LeaveModalContext);
