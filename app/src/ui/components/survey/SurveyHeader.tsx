/*
 * Shows a centred heading with an optional line under it; an empty or absent `dek` drops both that
 * line and the 8 points of space kept for it.
 */
import { View } from "react-native";
import { H2, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SurveyHeaderProps = { hed?: string; dek?: string; top?: number; bottom?: number };

export const SurveyHeader = ({ hed, dek, top = 0, bottom = 0 }: SurveyHeaderProps) => (
  <View style={{ marginTop: top, marginBottom: bottom }}>
    <H2 center bottom={dek ? 8 : 0} accessibilityRole="header">
      {hed}
    </H2>
    {dek ? (
      <P1Alt center custom={{ color: ColorPalette.gray5 }}>
        {dek}
      </P1Alt>
    ) : null}
  </View>
);
