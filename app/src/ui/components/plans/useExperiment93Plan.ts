import { plansOf } from "@/services/catalogue/plansOf";
import { useClubRead } from "@/services/useClubRead";
import { useAppDispatch } from "@/store";
import { getPlanSetByName } from "@/store/operations/plans";
import type { Account } from "@/types";

const setNames: Record<number, string | undefined> = { 1: "exp93 var1", 2: "exp93 var2" };

/** Variants 1 and 2 offer another yearly plan to members since cycle 81, unless they came by a gift or a friend. */
export const isOfferedExperiment93 = ({ policy, enrollCycle, lastPlan }: Account, exp93: number) =>
  exp93 !== 0 &&
  exp93 !== 3 &&
  Number(enrollCycle?.id) >= 81 &&
  policy?.subType !== "Gift" &&
  !lastPlan?.name?.includes("RAF");

/** The yearly plan of the experiment, once it is read. */
export const useExperiment93Plan = (account: Account, exp93: number) => {
  const dispatch = useAppDispatch();
  const setName = (isOfferedExperiment93(account, exp93) && setNames[exp93]) || "";
  const { answer } = useClubRead(["planSet", setName], () => dispatch(getPlanSetByName(setName)), {
    isWanted: setName !== "",
  });
  const plan = plansOf(answer)[0];
  return plan?.id ? plan : undefined;
};
