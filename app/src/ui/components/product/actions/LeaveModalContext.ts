import { createContext, useContext } from "react";

/**
 * Runs a step that opens another sheet. A page that is itself shown in a modal provides a function that closes this
 * modal first: the sheet is rendered outside of it, and would wait until it has closed.
 */
export const LeaveModalContext = createContext((next: () => void) => next());

export const useLeaveModal = () => useContext(LeaveModalContext);
