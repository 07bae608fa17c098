import { leaveHistory } from "@/navigation/leaveHistory";

/** Whoever has signed in and gone on finds no way back to the steps of the sign-in. */
export const forgetEntry = () =>
  leaveHistory("EntryStack", "giftEntryStart", "giftEnterPassword", "giftEnterAccountInfo");
