import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Button } from "@/ui/elements/form/Button";
import { H2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Shown in place of a member's page while nobody is signed in. */
export const LoginForm = () => {
  const { navigate } = useAppNavigation();
  return (
    <View style={look.page}>
      <H2 center bottom={24}>
        Hey, you.
      </H2>
      <Button onPress={() => navigate("EntryStack", { screen: "entryStart" })}>Log in</Button>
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
