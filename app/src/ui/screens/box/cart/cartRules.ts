import type { Account, BoxRecord, Cycle } from "@/types";

export type CartFacts = {
  account?: Account;
  box?: BoxRecord | null;
  currentCycle?: Cycle | null;
  nextCycle?: Cycle | null;
  isPickingPeriodOpen: boolean;
  /** The experiment in which a member whose card failed renews in the box. */
  isExp159: boolean;
};

type RenewalFacts = Pick<CartFacts, "account" | "isPickingPeriodOpen" | "isExp159">;

/** The card failed, and the month in which the box could renew the membership is over. */
export const isMissedRenewal = ({ account, isPickingPeriodOpen, isExp159 }: RenewalFacts) =>
  isExp159 && account?.policy?.subType === "CC Fail" && !isPickingPeriodOpen;

/** Which month's box the cart shows, and whether it can ship now. */
export const cartRules = ({
  account,
  box,
  currentCycle,
  nextCycle,
  isPickingPeriodOpen,
  isExp159,
}: CartFacts) => {
  const { hasCycleResponse, canShip, canJoinWithShipment } = account?.cycleActions ?? {};
  const hasItems = Boolean(box?.items?.length);
  const isCCFail = account?.policy?.subType === "CC Fail";
  const isRenewalCart = isPickingPeriodOpen && isExp159 && isCCFail && hasItems;
  const canShipNow = Boolean(canJoinWithShipment || canShip);

  const isCurrentShippable = (isPickingPeriodOpen && !hasCycleResponse) || canJoinWithShipment;
  const shippableCycle = isCurrentShippable ? currentCycle : nextCycle;
  const isCurrentShown =
    isRenewalCart || !hasItems || (canShipNow && (canJoinWithShipment || isPickingPeriodOpen));
  const displayedCycle = isCurrentShown ? currentCycle : nextCycle;

  const isShippableShown = displayedCycle?.id === shippableCycle?.id;
  const canShipBox = canShipNow && Boolean(isCurrentShown) && isShippableShown;
  return {
    displayedCycle,
    displayedBox: isShippableShown || !isCurrentShown ? box : undefined,
    canShipBox,
    isCCFail,
    /** Shipping starts with a new card, which renews the membership. */
    isRenewalCart,
    hasButton: canShipBox || (isRenewalCart && isShippableShown),
    hasSelection: Boolean(box?.books?.some((item) => item.isSelection)),
  };
};
