/*
 * Renders a card's heading and body text in one View and leaves out either part when its converted
 * text is empty. Both texts pass through cardText first, so the checks apply to what it returns,
 * not to the raw data.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { CardText } from "@/types";
import { cardText } from "@/ui/components/dynamicHome/cardText";
import { H1, H2, H3, H4, H5, H6, P1 } from "@/ui/elements/text";

const headings = { H1, H2, H3, H4, H5, H6 };

export type CardHedDekProps = {
  hed?: CardText;
  hedSize?: keyof typeof headings;
  dek?: CardText;
  custom?: StyleProp<ViewStyle>;
};

/** The words of a card. */
export const CardHedDek = ({ hed, hedSize = "H4", dek, custom }: CardHedDekProps) => {
  // The size changes the component only; the heading level below stays 2 for each of them.
  const Heading = headings[hedSize];
  const heading = cardText(hed);
  const body = cardText(dek);
  return (
    <View style={custom}>
      {heading ? (
        <Heading headingLevel={2} top={16} bottom={8}>
          {heading}
        </Heading>
      ) : null}
      {body ? <P1>{body}</P1> : null}
    </View>
  );
};
