/*
 * Mounts a page with a text button, a circle and an image inside tabs, a stack and a drawer, under
 * a Redux provider whose state stays an empty object. Nothing is drawn until the fonts have
 * loaded; then the whole tree mounts at once, from the provider down to the page.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createDrawerNavigator } from "@react-navigation/drawer";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useEffect, useState } from "react";
import { AppRegistry, Text } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { loadFonts } from "@/platform/fonts";
import { Image } from "@/platform/image";

/** The smallest page with the app's libraries: the bench compares the app with it. */
const store = legacy_createStore(() => ({}));
const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

const Page = () => (
  <>
    <Text accessibilityRole="button">Empty</Text>
    <Svg width={20} height={20}>
      <Circle cx={10} cy={10} r={10} />
    </Svg>
    <Image source="/favicon.ico" style={{ width: 20, height: 20 }} />
  </>
);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="page" component={Page} />
  </Tab.Navigator>
);

const Stacks = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="tabs" component={Tabs} />
  </Stack.Navigator>
);

const Root = () => {
  const [isReady, setIsReady] = useState(false);
  // The empty dependency list starts the font loading once per mount. Only a fulfilled promise
  // sets `isReady`.
  useEffect(() => {
    loadFonts().then(() => setIsReady(true));
  }, []);
  // Returning null also keeps the navigators unmounted, so the button can't become visible before
  // the fonts are there.
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Drawer.Navigator screenOptions={{ headerShown: false }}>
          <Drawer.Screen name="stacks" component={Stacks} />
        </Drawer.Navigator>
      </NavigationContainer>
    </Provider>
  );
};

// Must come before `runApplication`, which looks the component up by this same name.
AppRegistry.registerComponent("empty", () => Root);
AppRegistry.runApplication("empty", { rootTag: document.getElementById("root") });
