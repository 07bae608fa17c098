import { createDrawerNavigator } from "@react-navigation/drawer";
import type { ParamListBase, Route } from "@react-navigation/native";
import { AppStack } from "@/navigation/AppStack";

const Drawer = createDrawerNavigator<ParamListBase>();

export const DrawerNavigator = (_props: { currentRoute?: Route<string> }) => (
  <Drawer.Navigator screenOptions={{ headerShown: false }}>
    <Drawer.Screen name="AppStack" component={AppStack} />
  </Drawer.Navigator>
);
