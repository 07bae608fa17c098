import "react-native-gesture-handler";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { AppRegistry, Text } from "react-native";
import { Provider } from "react-redux";

/** The least page that the app's toolkit can draw: what the bench measures the app against. */
const store = configureStore({ reducer: () => ({}) });
const Stack = createStackNavigator();
const Page = () => <Text accessibilityRole="button">Empty</Text>;

const Root = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

AppRegistry.registerComponent("empty", () => Root);
AppRegistry.runApplication("empty", { rootTag: document.getElementById("root") });
