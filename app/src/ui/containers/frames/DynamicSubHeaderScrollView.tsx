/*
 * Lays a scrolling page under a header with a back button, a box button and, between them, a step
 * bar that changes into the title. One animated offset, set by each scroll event, drives the
 * header, the round buttons and the middle part. Callers can also move the page by changing a
 * property, which `useLaterChange` turns into a scroll. The content gets a way to show messages
 * through a context tied to the same scroll view.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import type { RouteName } from "@/navigation/routeNames";
import { KeyboardScrollView } from "@/platform/keyboard";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { settings } from "@/settings";
import { ShowMessageContext } from "@/ui/elements/form/showMessage";
import { BoxNav } from "@/ui/elements/navigation/BoxNav";
import { type BackAction, LeftIconActions } from "@/ui/elements/navigation/LeftIconActions";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FootRoom } from "./FootRoom";
import { fade, fadeColor, fadeShadow, HEADER_RULE } from "./headerFade";
import { isPageHidden } from "./isPageHidden";
import { StepIndicatorBar, type Steps } from "./StepIndicatorBar";
import { useFrameSizes } from "./useFrameSizes";
import { useKeyboardScroll } from "./useKeyboardScroll";
import { useShowMessage } from "./useShowMessage";

export type DynamicSubHeaderScrollViewProps = {
  children?: ReactNode;
  pageTitle?: string;
  /**
   * The title then stands in the header from the start without fading, and neither steps nor title
   * image are drawn.
   */
  showStaticPageTitle?: boolean;
  showLeftOption?: boolean;
  showRightOption?: boolean;
  backAction?: BackAction;
  backPath?: RouteName | "";
  /** null leaves only the title in the middle of the header. */
  steps?: Steps | null;
  /** The offset over which the header changes. */
  scrollDistance?: number;
  /** The content starts at the top of the window, under round white buttons. */
  onBackground?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  /**
   * The title is opaque at `scrollDistance` instead of 50 later: at 40 rather than 90 with the
   * default.
   */
  quickAni?: boolean;
  /**
   * 0 counts as not given and becomes 90 below. Use `keyboardOpenNoScroll` to switch the scrolling
   * off.
   */
  keyboardOpenScroll?: number;
  keyboardOpenNoScroll?: boolean;
  /**
   * Removes the header but not the room kept for it: only `onBackground` sets the top padding to
   * 0.
   */
  noHeader?: boolean;
  /** Each new value scrolls the page to its top. */
  scrollItToTop?: unknown;
  /**
   * Compared by identity, so a new object scrolls again even with the same `p`. An object written
   * inline would scroll the page on each render of its parent.
   */
  scrollItToPosition?: { p: number; animated?: boolean };
  /**
   * Shown only when `steps` is null and the title isn't static.
   */
  pageTitleImage?: string;
  /**
   * Called after the header's offset is set, and not for events of a hidden page.
   */
  onScrollListener?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

/**
 * Requests can be of any type. A boolean, a number or undefined has no `animated` field and so
 * makes the page jump instead of glide.
 */
const isAnimated = (request: unknown) => Boolean((request as { animated?: boolean } | undefined)?.animated);

/** The page of a flow or a sub-page: the step bar in its header gives way to the title as it scrolls. */
export const DynamicSubHeaderScrollView = ({
  children,
  pageTitle = "",
  showStaticPageTitle = false,
  showLeftOption = true,
  showRightOption = true,
  backAction = "",
  backPath = "",
  steps = { total: 0, current: 0 },
  scrollDistance = 40,
  onBackground = false,
  customStyles,
  quickAni = false,
  keyboardOpenScroll = 0,
  keyboardOpenNoScroll = false,
  noHeader = false,
  scrollItToTop = false,
  scrollItToPosition,
  pageTitleImage = "",
  onScrollListener,
}: DynamicSubHeaderScrollViewProps) => {
  const { connectionStatus } = useAppStatus();
  const { header, rowPaddingBottom, contentTop } = useFrameSizes();
  const scrollView = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));

  useKeyboardScroll(scrollView, {
    y: keyboardOpenScroll || 90,
    animated: false,
    isOff: keyboardOpenNoScroll,
  });
  const scrollTo = (y: number, request: unknown) =>
    scrollView.current?.scrollTo({ y, animated: isAnimated(request) });
  // If both requests change in one render, this scroll runs first and the one to a position
  // follows, so the position is the last target.
  useLaterChange(scrollItToTop, () => scrollTo(0, scrollItToTop));
  useLaterChange(scrollItToPosition, () => {
    // Changing the request back to undefined counts as a change, but must not move the page.
    if (scrollItToPosition) scrollTo(scrollItToPosition.p, scrollItToPosition);
  });

  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isPageHidden(event)) return;
    offset.setValue(event.nativeEvent.contentOffset.y);
    onScrollListener?.(event);
  };

  const sd = scrollDistance;
  // With the default of 40, the background starts to turn white at 13.3 and the rule shows from
  // 22.2. Both are opaque at 40.
  const headerLook = {
    backgroundColor: fadeColor(offset, ColorPalette.white, [
      [0, 0],
      [sd / 3, 0],
      [sd, 1],
    ]),
    borderColor: fadeColor(offset, HEADER_RULE, [
      [0, 0],
      [sd / 1.8, 0],
      [sd, 1],
    ]),
  };
  // The reverse of the header's fade: border and shadow set the buttons off from the content while
  // the header is transparent, and are gone when it is white. Without `onBackground` this is
  // false, which a style array ignores.
  const circle = onBackground && {
    backgroundColor: ColorPalette.white,
    borderWidth: 1,
    borderColor: fadeColor(offset, HEADER_RULE, [
      [0, 1],
      [sd / 1.8, 1],
      [sd, 0],
    ]),
    boxShadow: fadeShadow(offset, ColorPalette.gray2, [
      [0, 1],
      [sd / 2, 1],
      [sd, 0],
    ]),
  };

  // The header lies over the scroll view. Its middle part takes no presses at all, so they pass
  // through to the content, while the two buttons still work.
  return (
    <View style={styles.page}>
      <KeyboardScrollView
        ref={scrollView}
        scrollIndicatorInsets={{ right: 1 }}
        scrollEventThrottle={16}
        onScroll={handleScroll}
      >
        <View style={[styles.content, { paddingTop: onBackground ? 0 : contentTop }, customStyles]}>
          <ShowMessageContext value={useShowMessage(scrollView)}>{children}</ShowMessageContext>
          <FootRoom />
        </View>
      </KeyboardScrollView>
      {!noHeader && (
        <Animated.View pointerEvents="box-none" style={[styles.header, header, headerLook]}>
          <View pointerEvents="box-none" style={[styles.row, { paddingBottom: rowPaddingBottom }]}>
            {showLeftOption ? (
              <Animated.View style={[styles.holder, styles.left, circle]}>
                <LeftIconActions backAction={backAction} backPath={backPath} />
              </Animated.View>
            ) : (
              <View style={styles.noOption} />
            )}
            <View pointerEvents="none" style={styles.centre}>
              <Centre
                offset={offset}
                sd={sd}
                titleEnd={quickAni ? sd : sd + 50}
                pageTitle={pageTitle}
                pageTitleImage={pageTitleImage}
                isStatic={showStaticPageTitle}
                steps={steps}
              />
            </View>
            {showRightOption ? (
              <Animated.View style={[styles.holder, styles.right, circle]}>
                <BoxNav connectionStatus={connectionStatus} />
              </Animated.View>
            ) : (
              <View style={styles.noOption} />
            )}
          </View>
        </Animated.View>
      )}
    </View>
  );
};

/** Runs the action on every change of the value, not for the first one. */
const useLaterChange = (value: unknown, action: () => void) => {
  // Starts with the first value, so the first run finds no change and does nothing.
  const last = useRef(value);
  // There is no dependency list on purpose: the effect runs after each render and thus holds that
  // render's `action`. The comparison decides whether it acts, and the value is stored before
  // acting, so one change acts once.
  useEffect(() => {
    if (Object.is(last.current, value)) return;
    last.current = value;
    action();
  });
};

type CentreProps = {
  offset: Animated.Value;
  sd: number;
  /**
   * The offset at which the title is fully opaque. It must be greater than `sd / 1.8`, where the
   * fade starts.
   */
  titleEnd: number;
  pageTitle: string;
  pageTitleImage: string;
  isStatic: boolean;
  steps: Steps | null;
};

const Centre = ({ offset, sd, titleEnd, pageTitle, pageTitleImage, isStatic, steps }: CentreProps) => {
  if (isStatic) return <H5 center>{pageTitle}</H5>;

  // With an `sd` of 40 and a `titleEnd` of 90, the title is invisible up to 22.2 and opaque at 90.
  const titleOpacity = fade(offset, [
    [0, 0],
    [sd / 1.8, 0],
    [titleEnd, 1],
  ]);
  // Only null comes here. Leaving `steps` out gives the default object with a total of 0, which is
  // truthy and takes the branch with the step bar.
  if (!steps) {
    return (
      <Animated.View style={[styles.fadingTitle, { opacity: titleOpacity }]}>
        {pageTitleImage ? (
          <SVGImage
            uri={`${settings.staticAssetHost}Readicons/${pageTitleImage}.svg`}
            width="30px"
            height="30px"
          />
        ) : null}
        <Text style={styles.titleText} numberOfLines={1}>
          {pageTitle}
        </Text>
      </Animated.View>
    );
  }
  // The bar moves up as far as the page scrolls and fades over the second half of the way. With an
  // `sd` of 40, at offset 30 it is 30 higher and half transparent.
  const stepsLook = {
    opacity: fade(offset, [
      [0, 1],
      [sd / 2, 1],
      [sd, 0],
    ]),
    transform: [
      {
        translateY: fade(offset, [
          [0, 0],
          [sd, -sd],
        ]),
      },
    ],
  };
  // The title is positioned absolutely, so it shares the middle with the bar instead of pushing it
  // aside.
  return (
    <>
      <Animated.View style={[styles.fadingTitle, { opacity: titleOpacity }]}>
        <Text style={styles.plainTitle} numberOfLines={1}>
          {pageTitle}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.steps, stepsLook]}>
        <StepIndicatorBar steps={steps} />
      </Animated.View>
    </>
  );
};

/**
 * A radius of 22 on a 44 by 44 `holder` makes the buttons round. `noOption` keeps the same width
 * free, so the middle stays centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { width: "100%" },
  header: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 1,
  },
  row: {
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 5,
  },
  holder: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  left: { left: 4 },
  right: { right: 4 },
  noOption: { width: 44 },
  centre: { flexGrow: 2, flexShrink: 1, alignItems: "center", justifyContent: "center" },
  fadingTitle: {
    position: "absolute",
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  plainTitle: { color: ColorPalette.black },
  titleText: {
    flexShrink: 1,
    fontFamily: "FoldGrotesquePro-Medium",
    fontSize: 16,
    lineHeight: 16,
    color: ColorPalette.black,
  },
  steps: { width: "100%", alignItems: "center" },
});
