import type { ReactNode } from "react";
import { View } from "react-native";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";
import { useHasNewQuestions } from "./useHasNewQuestions";

/** A page of the flow after joining, with its progress bar. The last step fills the bar. */
export const PostJoinPage = ({ step, children }: { step: number | "last"; children: ReactNode }) => {
  const hasNewQuestions = useHasNewQuestions();
  const last = hasNewQuestions ? 7 : 4;
  const steps =
    step === "last" ? { total: last, current: last } : { total: hasNewQuestions ? 7 : 5, current: step };
  return (
    <DynamicSubHeaderScrollView
      pageTitle="Welcome to RDVN"
      showLeftOption={false}
      showRightOption={false}
      steps={steps}
    >
      <View>
        {children}
        {/* The next step has its buttons in the same place: a double tap would answer that one too. */}
        <DoubleTapShield />
      </View>
    </DynamicSubHeaderScrollView>
  );
};
