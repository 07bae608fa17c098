import { leaveHistory } from "@/navigation/leaveHistory";

/** Removes the sign-in's steps from the history. Otherwise Back would lead a signed-in member into them. */
export const forgetEntry = () =>
  leaveHistory("EntryStack", "giftEntryStart", "giftEnterPassword", "giftEnterAccountInfo");
