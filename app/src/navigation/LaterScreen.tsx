import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { laterScreens } from "@/navigation/laterScreens";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { Button } from "@/ui/elements/form/Button";
import { H2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Holds the place of a screen that is not built yet: its title and a way back. */
export const LaterScreen = () => {
  const route = useContext(NavigationRouteContext);
  const { goBack } = useAppNavigation();
  return (
    <View style={look.page}>
      <H2 center bottom={24}>
        {laterScreens[route?.name as RouteName]}
      </H2>
      <Button onPress={goBack}>Go back</Button>
      {route?.name === "addons" && <PromoBanner />}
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
