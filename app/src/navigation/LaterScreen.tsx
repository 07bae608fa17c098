import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { Button } from "@/ui/elements/form/Button";
import { H2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Props {
  title?: string;
  /** The screen holds the promotion at its bottom edge. */
  hasPromo?: boolean;
}

/** Holds the place of a screen that is not built yet: its title and a way back. */
export const LaterScreen = ({ title, hasPromo }: Props) => {
  const { goBack } = useAppNavigation();
  return (
    <View style={look.page}>
      <H2 center bottom={24} accessibilityRole="header">
        {title}
      </H2>
      <Button onPress={goBack}>Go back</Button>
      {hasPromo && <PromoBanner />}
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
