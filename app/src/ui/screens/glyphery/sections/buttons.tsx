/*
 * Shows one button whose label, look, state and size follow the controls. The lists of options
 * come from the button's own module, so a value added there also appears here.
 */
import { View } from "react-native";
import { Button, ButtonSize, ButtonState, ButtonStyle, ButtonType } from "@/ui/elements/form/Button";
import { PlayIconWCircle } from "@/ui/elements/icons/PlayIconWCircle";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { choice, demo, flag, type Section, text } from "../demo";

const Buttons = demo({
  value: "buttons",
  label: "Buttons",
  name: "Button",
  path: "/elements/form/",
  rows: [
    { children: text("Label", "Label") },
    {
      style: choice("Style", ButtonStyle, "primary"),
      type: choice("Type", ButtonType, "default"),
    },
    {
      state: choice("State", ButtonState, "active"),
      size: choice("Size", ButtonSize, "large"),
    },
    { isFullWidth: flag("Full width"), hasIcon: flag("With icon") },
  ],
  // The single `state` is split into two flags: "loading" sets `isLoading` alone, and "active"
  // sets neither. In a column, a child would stretch across the view by default; the row prevents
  // that, so "Full width" makes a difference.
  Live: ({ state, hasIcon, ...button }) => (
    <View
      style={[
        { flexDirection: "row", marginHorizontal: 20 },
        button.type === "knockout" && { padding: 10, backgroundColor: ColorPalette.gray5 },
      ]}
    >
      <Button
        {...button}
        isDisabled={state === "disabled"}
        isLoading={state === "loading"}
        Icon={hasIcon ? PlayIconWCircle : undefined}
        onPress={() => {}}
      />
    </View>
  ),
});

export const buttons: Section = { title: "Buttons", hasBlank: true, demos: [Buttons] };
