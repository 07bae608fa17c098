/*
 * Offers the gift plans of the chosen country and stores the selected one on the way to the
 * delivery step. The country comes from useGiftCurrency and, together with the experiment's
 * variant, determines the list from useGiftPlans. The selection is held locally as a whole plan
 * but matched by id against the current list before it is stored.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setGiftPlan } from "@/store/slices/giftPurchase";
import type { Plan } from "@/types";
import { forMember } from "@/ui/components/entry/forMember";
import { Button } from "@/ui/elements/form/Button";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { CountryOrBulkNote } from "./GiftNotes";
import { GiftPlanButton } from "./GiftPlanButton";
import { GiftStepsWrapper } from "./GiftStepsWrapper";
import { useFirstCurrency, useGiftCurrency } from "./useGiftCurrency";
import { useGiftPlans } from "./useGiftPlans";
import { withExp120 } from "./withExp120";

/** The first step of giving: how many books. */
const SelectPlan = ({ exp120 }: { exp120: number }) => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { country, hasChoice } = useGiftCurrency();
  const plans = useGiftPlans(exp120, country);
  useFirstCurrency();
  const stored = useAppSelector(selectGiftPurchase).plan;
  // Starts from the stored plan, so a buyer who comes back finds the earlier choice selected.
  // Until the plans arrive there is no list to check it against, and it is accepted as it is.
  const [chosen, setChosen] = useState<Plan | null>(stored);
  // Taken from the current plans: after a change of country the chosen one may be missing or have another price.
  const offered = plans ? plans.find(({ id }) => id === chosen?.id) : chosen;

  // The country is named only where the buyer has a choice: "3-Book" becomes "3-book CA
  // membership" for Canada and "3-book membership" elsewhere.
  const titleOf = ({ name }: Plan) =>
    hasChoice ? `${name.toLowerCase()} ${country === "CA" ? "CA " : ""}membership` : undefined;
  const goOn = () => {
    // The current offer is stored rather than the object first pressed, so the price matches the
    // country now shown.
    dispatch(setGiftPlan(offered ?? null));
    navigate("giftSelectDeliveryMethod");
  };

  return (
    <GiftStepsWrapper
      activeStep="Plan"
      header="Choose a gift plan."
      subHead="Your giftee will get to choose one new release each month."
    >
      <PageSection top={0}>
        {plans ? (
          <View accessibilityRole="radiogroup" style={look.plans}>
            {plans.map((plan) => (
              <GiftPlanButton
                key={plan.id}
                plan={plan}
                title={titleOf(plan)}
                selectedPlan={chosen}
                action={setChosen}
              />
            ))}
          </View>
        ) : (
          <Spinner size="large" top={80} />
        )}
        <Button isFullWidth top={24} isDisabled={!offered} onPress={goOn}>
          Next
        </Button>
        <CountryOrBulkNote />
      </PageSection>
    </GiftStepsWrapper>
  );
};

/**
 * The member check is outermost, so a visitor never mounts the step and its currency hook does not
 * run for them.
 */
export const SelectPlanExp120 = forMember(withExp120(SelectPlan));

const look = StyleSheet.create({ plans: { gap: 12 } });
