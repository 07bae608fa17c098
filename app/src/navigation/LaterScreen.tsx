import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Button } from "@/ui/elements/form/Button";
import { H2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Holds the place of a screen that is not built yet: its title and a way back. */
export const LaterScreen = ({ title }: { title?: string }) => {
  const { goBack } = useAppNavigation();
  return (
    <View style={look.page}>
      <H2 center bottom={24} accessibilityRole="header">
        {title}
      </H2>
      <Button onPress={goBack}>Go back</Button>
    </View>
  );
};

const look = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 20,
    backgroundColor: ColorPalette.white,
  },
});
