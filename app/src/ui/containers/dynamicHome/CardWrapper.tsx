import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CardReactions } from "@/ui/components/dynamicHome/CardReactions";
import { CardHedDek, type CardHedDekProps } from "./CardHedDek";
import { dhCardWrapperStyles } from "./dhCardWrapperStyles";

type CardWrapperProps = Pick<CardHedDekProps, "hed" | "hedSize" | "dek"> & {
  /** The card whose reactions are shown. */
  id?: number;
  /** The card's media. */
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  showReactions?: boolean;
  bottom?: ReactNode;
};

/** The frame that all cards of the home feed share. */
export const CardWrapper = ({
  hed,
  hedSize,
  dek,
  id,
  children,
  custom,
  showReactions = true,
  bottom,
}: CardWrapperProps) => {
  const reactions = showReactions && id ? <CardReactions cardId={id} /> : null;
  return (
    <View style={[dhCardWrapperStyles.outerWrapper, custom]}>
      <View style={dhCardWrapperStyles.childWrapper}>{children}</View>
      <View style={dhCardWrapperStyles.contentWrapper}>
        {/* Reactions and `bottom` have their own space below. Without them the text needs a padding. */}
        <CardHedDek
          hed={hed}
          hedSize={hedSize}
          dek={dek}
          custom={!reactions && !bottom && { paddingBottom: 16 }}
        />
        {reactions}
        {bottom}
      </View>
    </View>
  );
};
