export interface ShipOutcome {
  /** Why the box didn't ship. Absent if it has shipped. */
  refusal?: { message: string; needsCard?: boolean };
}

let underWay: { accountId?: number; outcome: Promise<ShipOutcome> } | undefined;

/**
 * The one shipment that a member can have under way. It is kept here rather than in the cart, which may be
 * left and opened again before the club has answered.
 */
export const shipment = {
  underWay: (accountId?: number) => (underWay?.accountId === accountId ? underWay?.outcome : undefined),
  start: (accountId: number | undefined, ship: () => Promise<ShipOutcome>) => {
    const running = shipment.underWay(accountId);
    if (running) return running;
    const started = { accountId, outcome: ship() };
    underWay = started;
    const end = () => {
      if (underWay === started) underWay = undefined;
    };
    started.outcome.then(end, end);
    return started.outcome;
  },
};
