/*
 * Gathers the window size, the device and the current route into one object of layout facts. The
 * size comes from a hook, so a rotation renders the caller again with new values.
 */
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { Platform, StatusBar, useWindowDimensions } from "react-native";
import { device } from "@/platform/device";
import { HEADER_HEIGHT } from "@/ui/elements/navigation/AppHeaderNavigation";

/**
 * Also true on an iPad, where the platform is "ios" as well.
 */
const isIPhone = Platform.OS === "ios";

/** What the calling component's screen and the device mean for its layout. */
export const useScreenStyles = () => {
  const { width, height } = useWindowDimensions();
  // Read from the context directly, which is undefined outside a screen. Then `routeName` is
  // undefined, every route flag false and `routeParams` empty.
  const route = useContext(NavigationRouteContext);
  const routeName = route?.name;
  const statusBarHeight = isIPhone ? 20 : (StatusBar.currentHeight ?? 0);
  const isSmallDevice = height < 700;
  const isSmallIphone = isIPhone && isSmallDevice;
  const isSamsungDevice = device.manufacturer.includes("samsung");

  // The Samsung case comes first and ignores the size. A small iPhone 667 points high gives 667 +
  // 20 = 687.
  const safeAreaHeight = () => {
    if (isSamsungDevice) return height + HEADER_HEIGHT;
    return isSmallIphone ? height + statusBarHeight : height;
  };

  return {
    routeName,
    routeParams: (route?.params ?? {}) as Record<string, unknown>,
    isIPhone,
    statusBarHeight,
    isDarireRoute: routeName === "darire",
    isPdpRoute: routeName === "pdp",
    isLitMagRoute: routeName === "litMagPdp",
    isAdpRoute: routeName === "audioPdp",
    isTbrRoute: routeName === "tbr",
    isBoxPreviewRoute: routeName === "boxPreview",
    isSmallDevice,
    isSmallIphone,
    isGoogleDevice: device.manufacturer.includes("Google"),
    isSamsungDevice,
    safeAreaHeight,
    deviceDim: { width, height },
  };
};
