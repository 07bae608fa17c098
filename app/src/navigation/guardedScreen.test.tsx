/*
 * Opens a screen that throws while rendering, in a stack laid out by `guardedScreen`, and checks
 * that the member can still go back, whether the stack draws the header or leaves it to the
 * screen.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { guardedScreen } from "./guardedScreen";

const Stack = createStackNavigator<ParamListBase>();

const Broken = (): never => {
  throw new Error("no books");
};

test.each([
  ["under its header", true],
  ["that draws its own header", false],
])("a page %s that can't be rendered still has one way back", async (_, headerShown) => {
  // React reports a render error through `console.error` even if a boundary catches it; this keeps
  // the expected one out of the test's output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  renderInApp(
    <Stack.Navigator
      screenOptions={{
        headerShown,
        animation: "none",
        header: (props) => <AppHeaderNavigation {...props} />,
      }}
      screenLayout={guardedScreen}
    >
      <Stack.Screen name="first">
        {({ navigation }) => <Text onPress={() => navigation.navigate("second")}>Open</Text>}
      </Stack.Screen>
      <Stack.Screen name="second" component={Broken} />
    </Stack.Navigator>,
  );
  await act(async () => fireEvent.press(screen.getByText("Open")));
  screen.getByText("Oops!");
  // `getByRole` throws on no match and on several, so this line also proves that there is exactly
  // one back button.
  await act(async () => fireEvent.press(screen.getByRole("button", { name: /back/i })));
  screen.getByText("Open");
});
