import { createDrawerNavigator, useDrawerStatus } from "@react-navigation/drawer";
import type { ParamListBase, Route } from "@react-navigation/native";
import type { RefObject } from "react";
import { Platform, StyleSheet, useWindowDimensions, View } from "react-native";
import { AppStack } from "@/navigation/AppStack";
import { DrawerNavigatorContent } from "@/navigation/drawer/DrawerNavigatorContent";
import { PlayerLayer } from "@/navigation/drawer/PlayerLayer";

const Drawer = createDrawerNavigator<ParamListBase>();

/** While the menu covers the page, `inert` keeps the keyboard's focus out of the page. */
const AppStackWithPlayer = () => {
  const isCovered = { inert: useDrawerStatus() === "open" };
  return (
    <View {...isCovered} style={look.page}>
      <AppStack />
      <PlayerLayer />
    </View>
  );
};

/** The menu slides over the whole app, and only a menu button opens it. */
export const DrawerNavigator = (_props: { currentRoute: RefObject<Route<string> | undefined> }) => {
  const { width } = useWindowDimensions();
  return (
    <Drawer.Navigator
      drawerContent={({ navigation }) => <DrawerNavigatorContent navigation={navigation} />}
      screenOptions={{
        headerShown: false,
        drawerType: "front",
        drawerStyle: { width, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
        // With 0, Android still opens the menu by a swipe from the outermost point. In development a negative value
        // throws.
        swipeEdgeWidth: __DEV__ ? 0 : -100,
        // The menu fills the window, so nobody can press the overlay beside it, but it would still take the keyboard's
        // focus.
        overlayStyle: Platform.OS === "web" && look.none,
        drawerStatusBarAnimation: "slide",
        drawerHideStatusBarOnOpen: Platform.OS === "ios",
      }}
    >
      <Drawer.Screen name="AppStack" component={AppStackWithPlayer} />
    </Drawer.Navigator>
  );
};

const look = StyleSheet.create({ page: { flex: 1 }, none: { display: "none" } });
