/*
 * Lets the buyer pick another gift plan in a modal. The choice stays in the modal until it is
 * saved, and then replaces the plan in the store, from which the billing summary reads it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setGiftPlan } from "@/store/slices/giftPurchase";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { GiftPlanButton } from "./GiftPlanButton";
import { useGiftCurrency } from "./useGiftCurrency";
import { useGiftPlans } from "./useGiftPlans";
import { withExp120 } from "./withExp120";

type EditPlanProps = { closeAction: () => void; exp120: number };

/** The modal in which the buyer chooses another plan for the gift. */
const EditPlan = ({ closeAction, exp120 }: EditPlanProps) => {
  const dispatch = useAppDispatch();
  const { plan } = useAppSelector(selectGiftPurchase);
  const plans = useGiftPlans(exp120, useGiftCurrency().country);
  // A copy of the stored plan, so closing without saving leaves the order as it was.
  const [chosen, setChosen] = useState(plan);
  const save = () => {
    dispatch(setGiftPlan(chosen));
    closeAction();
  };
  // Saving needs a chosen plan. The spinner stands in while `plans` is undefined; an empty list
  // would show no buttons and no spinner.
  return (
    <EditModal
      editHeader="Edit gift plan"
      closeAction={closeAction}
      saveAction={save}
      formIsValid={Boolean(chosen)}
    >
      <View accessibilityRole="radiogroup" style={look.plans}>
        {plans?.map((one) => (
          <GiftPlanButton key={one.id} plan={one} selectedPlan={chosen} action={setChosen} />
        )) ?? <Spinner size="large" top={80} />}
      </View>
    </EditModal>
  );
};

/**
 * `withExp120` supplies `exp120`, so callers pass just `closeAction`.
 */
export const EditPlanExp120 = withExp120<{ closeAction: () => void }>(EditPlan);

const look = StyleSheet.create({ plans: { gap: 12, padding: 20 } });
