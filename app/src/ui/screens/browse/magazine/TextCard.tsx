import { H3 } from "@/ui/elements/text";
import { CardFrame, type CardProps } from "./CardFrame";
import { inkOn } from "./inkOn";

export const TextCard = (props: CardProps) => (
  <CardFrame {...props} kind="text" disabledText="Already picked">
    <H3 center headingLevel={2} custom={{ color: inkOn(props.card) }}>
      {props.card.copy}
    </H3>
  </CardFrame>
);
