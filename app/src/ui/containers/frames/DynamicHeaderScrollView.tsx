/*
 * Lays a scrolling page under a header that starts transparent and turns white as the content
 * moves up. Each scroll event feeds one animated offset, from which the header's background, rule
 * and title take their look, while a plain state decides whether the title takes presses. Scroll
 * requests arrive through the shared UI context and are cleared once the page has scrolled. The
 * menu button at the end belongs to this header and checks for itself whether it may open the
 * drawer.
 */
import { DrawerActions, NavigationContext } from "@react-navigation/native";
import { type ComponentType, type ReactNode, use, useRef, useState } from "react";
import {
  Animated,
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { KeyboardScrollView } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useUIContext } from "@/providers/UIProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useFollow } from "@/services/useFollow";
import { BoxNav } from "@/ui/elements/navigation/BoxNav";
import { MenuIcon } from "@/ui/elements/navigation/MenuIcon";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FootRoom } from "./FootRoom";
import { fade, fadeColor, HEADER_RULE } from "./headerFade";
import { isPageHidden } from "./isPageHidden";
import { useFrameSizes } from "./useFrameSizes";
import { useKeyboardScroll } from "./useKeyboardScroll";

type DynamicHeaderScrollViewProps = {
  children?: ReactNode;
  /** Without a title the wordmark shows. */
  pageTitle?: string;
  /**
   * Drawn below the header row, where it fades in and takes presses together with the title.
   */
  TabComponent?: ComponentType;
  /**
   * The offset at which the header's background is fully white. The title needs another 100 to
   * become opaque.
   */
  scrollDistance?: number;
  /**
   * Applied after the top padding that clears the header, so a `paddingTop` given here replaces
   * it.
   */
  customStyles?: StyleProp<ViewStyle>;
  keyboardOpenScroll?: number;
  keyboardOpenNoScroll?: boolean;
  showLeftOption?: boolean;
  /**
   * Dims the menu button and keeps the drawer shut, but presses are still logged.
   */
  disableLeftOption?: boolean;
  disableRightOption?: boolean;
};

/** A top-level page: its header appears over the content as the page scrolls. */
export const DynamicHeaderScrollView = ({
  children,
  pageTitle = "",
  TabComponent,
  scrollDistance = 140,
  customStyles,
  keyboardOpenScroll = 90,
  keyboardOpenNoScroll = false,
  showLeftOption = true,
  disableLeftOption = false,
  disableRightOption = false,
}: DynamicHeaderScrollViewProps) => {
  const { connectionStatus } = useAppStatus();
  const { canJoin } = useAccount();
  const { goHome } = useAppNavigation();
  // Read straight from the context, which gives undefined outside a navigator. The focus check
  // below then counts the page as being in front.
  const screen = use(NavigationContext);
  const { scrollToPosition, setScrollToPosition } = useUIContext();
  const { header, rowPaddingBottom, contentTop } = useFrameSizes();
  const scrollView = useRef<ScrollView>(null);
  // The initialiser function creates the value once. Setting it later moves the header's colours
  // without drawing the page again.
  const [offset] = useState(() => new Animated.Value(0));
  /** While the title is transparent, it must not take presses meant for the page under it. */
  const [isTitleVisible, setIsTitleVisible] = useState(false);

  useKeyboardScroll(scrollView, { y: keyboardOpenScroll, animated: true, isOff: keyboardOpenNoScroll });
  // A scroll request made before the page opened is meant for this page. A later one is meant for the page in front.
  const hasOpened = useRef(false);
  // A position of 0 means that there is no request, so it never scrolls the page. `hasOpened` is
  // set on the first run whether or not there was one, and from then on only a focused page
  // follows.
  useFollow([scrollToPosition], () => {
    const isForThisPage = !hasOpened.current || (screen?.isFocused() ?? true);
    hasOpened.current = true;
    if (isForThisPage && scrollToPosition !== 0) {
      scrollView.current?.scrollTo({ y: scrollToPosition, animated: true });
    }
  });

  // Events of a hidden page are dropped first, since an offset of 0 from a covered page would make
  // its header transparent again. The order matters: nothing below may run for such an event.
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isPageHidden(event)) return;
    const { y } = event.nativeEvent.contentOffset;
    offset.setValue(y);
    // The same offset at which the title starts to fade in: with the default of 140, just after
    // 116.7. The state changes only when that point is crossed, so most scroll events cause no new
    // drawing.
    setIsTitleVisible(y > scrollDistance / 1.2);
    // Ends the request once the page moves, so that asking for the same position later is a change
    // again. The check avoids updating the shared context on each scroll event.
    if (scrollToPosition !== 0) setScrollToPosition(0);
  };

  const sd = scrollDistance;
  // Pairs of offset and opacity. With the default of 140, background and rule stay transparent up
  // to 87.5 and are opaque at 140.
  const backgroundPoints = [
    [0, 0],
    [sd / 1.6, 0],
    [sd, 1],
  ] as const;
  // Shared by the title and the tabs, so both appear together: from 116.7 on, and fully at 240 for
  // the default distance. The background is opaque by then, so they end up on plain white.
  const titleLook = {
    pointerEvents: isTitleVisible ? ("auto" as const) : ("none" as const),
    opacity: fade(offset, [
      [0, 0],
      [sd / 1.2, 0],
      [sd + 100, 1],
    ]),
  };
  // The header comes after the scroll view and is positioned absolutely, so it lies on top of the
  // content. Its containers use `box-none`, which lets presses between the buttons reach the page
  // below.
  return (
    <View style={styles.page}>
      <KeyboardScrollView
        ref={scrollView}
        scrollIndicatorInsets={{ right: 1 }}
        scrollEventThrottle={16}
        onScroll={handleScroll}
      >
        <View style={[styles.content, { paddingTop: contentTop }, customStyles]}>
          {children}
          <FootRoom />
        </View>
      </KeyboardScrollView>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.header, { backgroundColor: fadeColor(offset, ColorPalette.white, backgroundPoints) }]}
      >
        <Animated.View
          pointerEvents="box-none"
          style={[
            styles.row,
            header,
            {
              paddingBottom: rowPaddingBottom,
              borderColor: fadeColor(offset, HEADER_RULE, backgroundPoints),
            },
          ]}
        >
          {showLeftOption ? <Menu isDisabled={disableLeftOption} /> : <View style={styles.option} />}
          <View pointerEvents="box-none" style={styles.centre}>
            <Animated.View style={titleLook}>
              {pageTitle ? (
                <H5 center bottom={0}>
                  {pageTitle}
                </H5>
              ) : (
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel="Readvane"
                  onPress={goHome}
                  hitSlop={10}
                >
                  <LogoVnq />
                </Pressable>
              )}
            </Animated.View>
          </View>
          {canJoin ? (
            <View style={styles.option} />
          ) : (
            <View style={[styles.option, styles.right]}>
              <BoxNav connectionStatus={connectionStatus} disabled={disableRightOption} />
            </View>
          )}
        </Animated.View>
        {TabComponent && (
          <Animated.View style={[styles.tabs, titleLook]}>
            <TabComponent />
          </Animated.View>
        )}
      </Animated.View>
    </View>
  );
};

/**
 * The button isn't disabled for touch, only marked so for assistive technology. `openMenu`
 * therefore has to check `isDisabled` itself.
 */
const Menu = ({ isDisabled }: { isDisabled: boolean }) => {
  const { isOnline } = useAppStatus();
  const { navigation } = useAppNavigation();
  const openMenu = () => {
    // Logged before the checks, so a press counts even when the app is offline or the button is
    // dimmed. The keyboard closes in those cases too.
    logEvent("click_hamburger_menu", {});
    if (isOnline && !isDisabled) navigation.dispatch(DrawerActions.openDrawer());
    Keyboard.dismiss();
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="HamburgerMenu"
      aria-disabled={isDisabled}
      onPress={openMenu}
      style={[styles.option, styles.left]}
    >
      <MenuIcon width={26} height={26} color={ColorPalette.black} style={isDisabled && styles.dimmed} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { width: "100%" },
  header: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center" },
  row: {
    width: "100%",
    marginTop: 10,
    paddingHorizontal: 5,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: 1,
  },
  option: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  left: { left: 4, zIndex: 1 },
  right: { right: 4 },
  dimmed: { opacity: 0.2 },
  centre: { flexGrow: 2, flexShrink: 1, alignItems: "center" },
  tabs: { width: "100%" },
});
