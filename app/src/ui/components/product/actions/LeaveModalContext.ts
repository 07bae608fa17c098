import { createContext, useContext } from "react";

/**
 * Runs a step that opens a sheet of its own. Around a page that is itself shown in a modal, it closes that modal
 * first: iOS opens no second one over it.
 */
export const LeaveModalContext = createContext((next: () => void) => next());

export const useLeaveModal = () => useContext(LeaveModalContext);
