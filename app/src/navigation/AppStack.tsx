import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { cardStyle } from "@/navigation/cardStyle";
import { LaterScreen } from "@/navigation/LaterScreen";
import { MainTabNavigator } from "@/navigation/MainTabNavigator";
import type { RouteName } from "@/navigation/routes";
import type { ScreenComponent } from "@/navigation/ScreenStack";
import { screenSet } from "@/navigation/screenSet";
import { BFFRejoinStack } from "@/navigation/stacks/BFFRejoinStack";
import { EntryStack } from "@/navigation/stacks/EntryStack";
import { GiftRedeemStack } from "@/navigation/stacks/GiftRedeemStack";
import { GlypheryStack } from "@/navigation/stacks/GlypheryStack";
import { JoinStack } from "@/navigation/stacks/JoinStack";
import { ListenStack } from "@/navigation/stacks/ListenStack";
import { PostCycleStack } from "@/navigation/stacks/PostCycleStack";
import { PostJoinStack } from "@/navigation/stacks/PostJoinStack";
import { RejoinStack } from "@/navigation/stacks/RejoinStack";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useAppSelector } from "@/store";
import { Box } from "@/ui/screens/box/Box";
import { BoxOrderSummary } from "@/ui/screens/box/overview/BoxOrderSummary";
import { ProductDetailExp } from "@/ui/screens/product/ProductDetailExp";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const Stack = createStackNavigator<ParamListBase>();

/** The root stack's own screens; a route without an entry shows the placeholder. */
const screens: Partial<Record<RouteName, ScreenComponent>> = {
  MainTabNavigator,
  EntryStack,
  JoinStack,
  PostJoinStack,
  GiftRedeemStack,
  BoxOrderSummary,
  RejoinStack,
  BFFRejoinStack,
  PostCycleStack,
  ListenStack,
  GlypheryStack,
  boxPreview: Box,
  pdp: ProductDetailExp,
};

const initialParams: Partial<Record<RouteName, object>> = {
  hatPdp: { showMenu: false },
  litMagUpsell: { darkMode: true, showLogo: true, showTitleOnScroll: true, hideBox: false, showMenu: true },
};

const onOffWhite: RouteName[] = ["pdp", "audioPdp", "litMagPdp"];

/** The root stack. Who the member is, and how the club and the connection stand, decide what it holds. */
export const AppStack = () => {
  const { account } = useAccount();
  const { connectionStatus, appMode } = useAppStatus();
  const entryPoint = useAppSelector((state) => state.entryPoint);
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  const names = screenSet({
    isConnected: connectionStatus.isConnected,
    appMode,
    account,
    entryPoint,
    themeId,
  });
  const isGiftRenewal = names[0] === "giftConvert";
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name] ?? LaterScreen}
          initialParams={name === "litMagUpsell" && isGiftRenewal ? undefined : initialParams[name]}
          options={{
            cardStyle: cardStyle(onOffWhite.includes(name) ? ColorPalette.offWhite1 : ColorPalette.white),
          }}
        />
      ))}
    </Stack.Navigator>
  );
};
