/*
 * Shows the headline of the offer and an expandable explanation, with the words taken from the
 * provider's content. The text and icons are white, so the parent has to supply a background they
 * stand out against.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { ExpanderBlock } from "@/ui/elements/shared/ExpanderBlock";
import { P1Alt } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/HeaderAndSubheader";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Explains the free month for a referral while that offer runs. */
export const RafSkipRenewalOfferDetails = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => {
  const { showRafSkipRenewalOfferFeature101: isOfferOn, rafContent } = useAppFeature101();
  // Comes before the content is taken apart, so `rafContent` is read only while the offer runs.
  if (!isOfferOn) return null;
  const { freeMonthDetail, expander } = rafContent.RAF_MEMBER_PAGE;
  // `customStyle` is second in the array, so the caller's values win over `column`.
  return (
    <View style={[look.column, customStyle]}>
      <HeaderAndSubheader {...freeMonthDetail} size="h3" align="left" knockout />
      <ExpanderBlock
        border="top"
        title={expander.hed}
        content={<P1Alt custom={look.text}>{expander.dek}</P1Alt>}
        customLabelColor={ColorPalette.white}
        customIconColor={ColorPalette.white}
      />
    </View>
  );
};

const look = StyleSheet.create({ column: { gap: 24 }, text: { color: ColorPalette.white } });
