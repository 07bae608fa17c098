import { createDrawerNavigator } from "@react-navigation/drawer";
import type { ParamListBase, Route } from "@react-navigation/native";
import { Platform, useWindowDimensions } from "react-native";
import { AppStack } from "@/navigation/AppStack";
import { DrawerNavigatorContent } from "@/navigation/drawer/DrawerNavigatorContent";
import { PlayerLayer } from "@/navigation/drawer/PlayerLayer";

const Drawer = createDrawerNavigator<ParamListBase>();

const AppStackWithPlayer = () => (
  <>
    <AppStack />
    <PlayerLayer />
  </>
);

/** The menu slides over the whole app, and only a menu button opens it. */
export const DrawerNavigator = (_props: { currentRoute?: Route<string> }) => {
  const { width } = useWindowDimensions();
  return (
    <Drawer.Navigator
      drawerContent={({ navigation }) => <DrawerNavigatorContent navigation={navigation} />}
      screenOptions={{
        headerShown: false,
        drawerType: "front",
        drawerStyle: { width, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
        swipeEdgeWidth: -100,
        drawerStatusBarAnimation: "slide",
        drawerHideStatusBarOnOpen: Platform.OS === "ios",
      }}
    >
      <Drawer.Screen name="AppStack" component={AppStackWithPlayer} />
    </Drawer.Navigator>
  );
};
