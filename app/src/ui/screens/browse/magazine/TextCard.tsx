import { H3 } from "@/ui/elements/text";
import { inkOn } from "@/ui/theme/inkOn";
import { CardFrame, type CardProps } from "./CardFrame";
import { groundOf } from "./groundOf";

export const TextCard = (props: CardProps) => (
  <CardFrame {...props} kind="text" disabledText="Already picked">
    <H3 center headingLevel={2} custom={{ color: inkOn(groundOf(props.card)) }}>
      {props.card.copy}
    </H3>
  </CardFrame>
);
