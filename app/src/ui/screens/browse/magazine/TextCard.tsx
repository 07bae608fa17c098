import { H3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CardFrame, type CardProps } from "./CardFrame";

export const TextCard = (props: CardProps) => (
  <CardFrame {...props} kind="text" disabledText="Already picked">
    <H3 center headingLevel={2} custom={{ color: ColorPalette.white }}>
      {props.card.copy}
    </H3>
  </CardFrame>
);
