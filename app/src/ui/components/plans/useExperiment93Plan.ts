import { useState } from "react";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { useAppDispatch } from "@/store";
import { getPlanSetByName } from "@/store/operations/plans";
import type { Account, Plan } from "@/types";

const setNames: Record<number, string | undefined> = { 1: "exp93 var1", 2: "exp93 var2" };

/** Two variants offer another yearly plan to later members, unless a gift or a friend has brought them. */
export const isOfferedExperiment93 = ({ policy, enrollCycle, lastPlan }: Account, exp93: number) =>
  exp93 !== 0 &&
  exp93 !== 3 &&
  Number(enrollCycle?.id) >= 81 &&
  policy?.subType !== "Gift" &&
  !lastPlan?.name?.includes("RAF");

/** The yearly plan of the experiment, once it is read. */
export const useExperiment93Plan = (account: Account, exp93: number) => {
  const dispatch = useAppDispatch();
  const [plan, setPlan] = useState<Plan>();
  const setName = isOfferedExperiment93(account, exp93) ? setNames[exp93] : undefined;

  useAsyncEffect(async () => {
    if (!setName) return;
    const set = await tryRead("The plan of experiment 93 was not read", () =>
      dispatch(getPlanSetByName(setName)),
    );
    return () => setPlan(set?.tracks[1]?.[0]);
  }, [setName]);
  return plan?.id ? plan : undefined;
};
