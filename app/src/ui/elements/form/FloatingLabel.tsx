import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { FormLabel } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type FloatingLabelProps = {
  children: string;
  hasError: boolean;
  /** Stands after the label. */
  helper?: ReactNode;
  custom?: StyleProp<ViewStyle>;
};

/** A field's label, on the middle of its upper border however large the text is. */
export const FloatingLabel = ({ children, hasError, helper, custom }: FloatingLabelProps) => (
  <View pointerEvents="box-none" style={styles.border}>
    <View pointerEvents={helper ? "box-none" : "none"} style={[styles.label, custom]}>
      <FormLabel
        // A second line would lie over what was typed.
        truncationOptions={{ numberOfLines: 1 }}
        custom={[styles.words, hasError && { color: ColorPalette.error6 }]}
      >
        {children}
      </FormLabel>
      {helper}
    </View>
  </View>
);

const styles = StyleSheet.create({
  border: {
    position: "absolute",
    zIndex: 2,
    // Centred on the field's border. The height matters: phones limit the text to this box's height, and iPhones don't
    // draw a text without height.
    top: -32,
    left: 12,
    maxWidth: "90%",
    height: 64,
    justifyContent: "center",
  },
  label: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: 6,
    backgroundColor: ColorPalette.white,
  },
  words: { flexShrink: 1 },
});
