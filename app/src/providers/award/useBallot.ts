import { useState } from "react";
import { emptyBallot, withPick } from "@/services/award/ballot";
import type { YrvnVote } from "@/types";

interface HeldBallot {
  slots: YrvnVote[];
  /** The account that has voted with it. */
  sentBy?: number;
}

/** A ballot that wasn't sent stays for the next member who signs in. After the vote, only its own member sees it. */
export const useBallot = (accountId?: number) => {
  const [{ slots, sentBy }, setHeld] = useState<HeldBallot>({ slots: emptyBallot });
  const shownSlots = (held: HeldBallot) =>
    held.sentBy === undefined || held.sentBy === accountId ? held.slots : emptyBallot;
  return {
    yrvnBallot: shownSlots({ slots, sentBy }),
    setYrvnBallot: (ballot: YrvnVote[]) => setHeld({ slots: ballot }),
    addToYrvnBallot: (pdpId: number) => setHeld((held) => ({ slots: withPick(shownSlots(held), pdpId) })),
    markAsSent: (ballot: YrvnVote[]) =>
      setHeld((held) => (held.slots === ballot ? { slots: ballot, sentBy: accountId } : held)),
  };
};
