/*
 * Draws a bar with a close button on the left and, if asked, the logo in the middle. Both are
 * optional, and the parent decides by props.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { CloseButton } from "@/ui/elements/shared/CloseButton";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type FakeHeaderProps = { showLogo?: boolean; showClose?: boolean };

/** A header whose only button leads home. */
export const FakeHeader = ({ showLogo = false, showClose = true }: FakeHeaderProps) => {
  // The left slot is rendered even without its button, and the right one is left empty on purpose:
  // two equal slots keep the logo centred.
  const { navigate } = useAppNavigation();
  return (
    <View style={look.bar}>
      <View style={look.slot}>{showClose && <CloseButton onPress={() => navigate("darire")} />}</View>
      {showLogo && <LogoVnq />}
      <View style={look.slot} />
    </View>
  );
};

/**
 * `space-between` centres the logo only while both slots have the same width.
 */
const look = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 60,
    paddingHorizontal: 12,
    backgroundColor: ColorPalette.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  slot: { width: 40, height: 53, alignItems: "center", justifyContent: "center" },
});
