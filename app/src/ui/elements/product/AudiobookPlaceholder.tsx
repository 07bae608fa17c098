/*
 * Draws a grey box with a pale sound wave where an audiobook cover would be, at the same sizes as
 * the jackets. `iconType` adds no icon here; it only decides about the shadow.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { jacketStyleSheet, shadowStyleSheet } from "./audiobookJacketStyles";
import { type JacketSize, JacketSizes, ShadowStyles, shadowStepOf } from "./jacketSizes";
import { type IconType, IconTypes } from "./placeholderIconTypes";

type AudiobookPlaceholderProps = { size?: JacketSize; iconType?: IconType };

/**
 * Drawn for the view box of 288 by 288: the line runs from x = 48 to x = 240, which leaves 48 free
 * on either side.
 */
const soundWave =
  "M48 162H78C92 162 92 126 102 126C112 126 112 198 122 198C132 198 132 81 143 81C154 81 154 207 165 207" +
  "C175 207 175 116 185 116C195 116 195 184 204 184C212 184 212 162 224 162H240";

export const AudiobookPlaceholder = ({
  size = JacketSizes.Large,
  iconType = IconTypes.Blank,
}: AudiobookPlaceholderProps) => {
  // Only the two browse types cast a shadow, so the default `Blank` lies flat.
  const hasShadow = iconType === IconTypes.Browse || iconType === IconTypes.BlankBrowse;
  const { width, height, borderRadius } = StyleSheet.flatten(jacketStyleSheet[size]);
  // The view box scales the wave with the box, its stroke included: at a width of 144 the stroke
  // of 7 becomes 3.5.
  return (
    <View
      style={[
        styles.box,
        { width, height, borderRadius },
        shadowStyleSheet[hasShadow ? shadowStepOf(size) : ShadowStyles.None],
      ]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 288 288" style={[{ borderRadius }]}>
        <Path
          d={soundWave}
          fill="none"
          stroke="#F6F7F7"
          strokeWidth={7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", backgroundColor: ColorPalette.gray2 },
});
