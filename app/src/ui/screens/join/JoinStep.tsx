import type { ReactNode } from "react";
import { View } from "react-native";
import { useKeyboardHeight } from "@/platform/keyboard";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import type { BackAction } from "@/ui/elements/navigation/LeftIconActions";
import { PageHeader } from "@/ui/elements/text/Headers";

type JoinStepProps = {
  title: string;
  /** From 1 to 4. */
  step: number;
  heading: string;
  backAction?: BackAction;
  /** The space under the page while the keyboard is closed, and while it is open. */
  room?: [number, number];
  children: ReactNode;
};

/** The page of one of the four steps of joining. */
export const JoinStep = ({ title, step, heading, backAction, room = [40, 300], children }: JoinStepProps) => {
  const hasKeyboard = useKeyboardHeight() > 0;
  return (
    <DynamicSubHeaderScrollView
      pageTitle={title}
      steps={{ total: 4, current: step }}
      showRightOption={false}
      backAction={backAction}
    >
      <View style={{ paddingBottom: hasKeyboard ? room[1] : room[0] }}>
        <PageHeader top={20} bottom={0}>
          {heading}
        </PageHeader>
        {children}
      </View>
    </DynamicSubHeaderScrollView>
  );
};
