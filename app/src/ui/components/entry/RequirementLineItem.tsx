/*
 * Draws one rule as an icon beside its text, both derived from `status` alone. "default" and
 * "error" share the grey icon and the label "Not met yet", so only the colour of the text tells
 * them apart.
 */
import { StyleSheet, View } from "react-native";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CheckCircleIcon } from "./CheckCircleIcon";

type RequirementLineItemProps = { text: string; status: "default" | "success" | "error" };

export const RequirementLineItem = ({ text, status }: RequirementLineItemProps) => (
  <View accessible style={styles.line}>
    <View accessibilityRole="image" accessibilityLabel={status === "success" ? "Met" : "Not met yet"}>
      <CheckCircleIcon
        size={16}
        fillColor={status === "success" ? ColorPalette.primary5 : ColorPalette.gray3}
      />
    </View>
    <P2Alt custom={{ color: status === "error" ? ColorPalette.error6 : ColorPalette.black }}>{text}</P2Alt>
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: "row", alignItems: "center", gap: 8 } });
