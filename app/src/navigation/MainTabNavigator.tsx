/*
 * Sets up the main tabs and picks what each one shows. The app's mode affects only the home tab.
 * Without a connection, home, add-ons, the to-be-read list and the bookshelf give way to the
 * offline page, while the other tabs keep a stack of their own. Every page is wrapped in
 * `TabPage`, and `TabBar` draws the bar from the navigator's props.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ParamListBase, useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ownFile } from "@/navigation/ownFile";
import { AccountStack } from "@/navigation/stacks/AccountStack";
import { AddonsStack } from "@/navigation/stacks/AddonsStack";
import { BestNewBooksStack } from "@/navigation/stacks/BestNewBooksStack";
import { BookshelfStack } from "@/navigation/stacks/BookshelfStack";
import { DaRireStack } from "@/navigation/stacks/DaRireStack";
import { GiftPurchaseStack } from "@/navigation/stacks/GiftPurchaseStack";
import { ListenStack } from "@/navigation/stacks/ListenStack";
import { SwagShopStack } from "@/navigation/stacks/SwagShopStack";
import { TBRStack } from "@/navigation/stacks/TBRStack";
import { TourlarkStack } from "@/navigation/stacks/TourlarkStack";
import { TabBar } from "@/navigation/TabBar";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { findFeature, isFeatureStatusOn } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import { OfflineLanding } from "@/ui/screens/appMode/OfflineLanding";
import { SiteMaintenance } from "@/ui/screens/appMode/SiteMaintenance";
import { SitePizza } from "@/ui/screens/appMode/SitePizza";

const AudioBooks = ownFile(async () => (await import("@/ui/screens/listen/area")).AudioBooks);

const Tab = createBottomTabNavigator<ParamListBase>();

/** In a browser the other tabs stay mounted behind the one in front. `inert` keeps the keyboard's focus out of them. */
const TabPage = ({ children }: { children: ReactNode }) => {
  // `useIsFocused` needs a screen around it. It works here because `screenLayout` renders this
  // wrapper inside each tab's screen.
  const isBehind = { inert: !useIsFocused() };
  return (
    <View {...isBehind} style={look.page}>
      {children}
    </View>
  );
};

export const MainTabNavigator = () => {
  const { appMode, isOnline } = useAppStatus();
  const features = useAppSelector(selectAppFeatures);
  // The feature matters only online, where the listen tab shows `ListenStack` with it and
  // `AudioBooks` without it. Offline the tab shows `ListenStack` either way.
  const hasListenScreen = isFeatureStatusOn(findFeature(features, "Listen screen"));

  // The order sets the priority: emergency, maintenance, then the connection. A device that is
  // offline during maintenance therefore shows the maintenance page. The result is a component and
  // not an element, so a change of mode unmounts the former home.
  const home = () => {
    if (appMode === "site-emergency") return SitePizza;
    if (appMode === "site-maintenance") return SiteMaintenance;
    return isOnline ? DaRireStack : OfflineLanding;
  };

  return (
    <Tab.Navigator
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
    >
      <Tab.Screen name="DaRireStack" component={home()} />
      <Tab.Screen name="BestNewBooksStack" component={BestNewBooksStack} />
      <Tab.Screen name="AddonsStack" component={isOnline ? AddonsStack : OfflineLanding} />
      <Tab.Screen name="TBRStack" component={isOnline ? TBRStack : OfflineLanding} />
      <Tab.Screen name="BookshelfStack" component={isOnline ? BookshelfStack : OfflineLanding} />
      <Tab.Screen name="AccountStack" component={AccountStack} />
      <Tab.Screen name="SwagShopStack" component={SwagShopStack} />
      <Tab.Screen name="GiftPurchaseStack" component={GiftPurchaseStack} />
      <Tab.Screen name="listen" component={hasListenScreen || !isOnline ? ListenStack : AudioBooks} />
      <Tab.Screen name="TourlarkStack" component={TourlarkStack} />
    </Tab.Navigator>
  );
};

/**
 * The wrapper has to fill the tab. Without `flex: 1` it would be only as high as its content, and
 * pages that stretch to their parent would collapse.
 */
const look = StyleSheet.create({ page: { flex: 1 } });
